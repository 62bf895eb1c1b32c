import { List } from '#parts/List';
import { Surface } from '#parts/Picture';
import { RewardEntry } from '#parts/RewardEntry';
import { Caption } from '#parts/Text';

const GLITTER = 'resources/spine/new_ui/ui_gongxihuode/ui_gongxihuode';

export default (
  <node name="commonRewardPreviewView" width={720} height={760}>
    <Surface name="background" piece="card_dark" width={760} height={560} opacity={200} />
    <node name="titleEffect" y={310} GameSpine={{ source: GLITTER, defaultAnimation: 'ui_gongxihuode_xingxing' }} />
    <node name="sp_title2" y={310} GameSpine={{ source: GLITTER, defaultAnimation: 'ui_jiangliyulan_1_02' }} />
    <Caption name="lb_title" text="奖励预览" size={52} color="#FFE27A" y={310} />
    <List name="list" type="grid" width={640} height={510} gapX={26} gapY={44} padding={14} item={<RewardEntry size={140} flashes={false} />} emptyText="暂无数据" />
    <Caption text="点击空白区域关闭" size={22} y={-330} />
  </node>
);
