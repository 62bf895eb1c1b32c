/*
 * Describes a reward preview with a stretchable window, an animated title, a grid of entries and a
 * closing hint. List, title and hint carry no position, and the list no size, so these have to be
 * set once the number of rewards is known.
 */
import { List } from '#parts/List';
import { RewardEntry } from '#parts/RewardEntry';
import { Caption } from '#parts/Text';

/**
 * Both title effects use this skeleton with different animations, so replacing it must keep both
 * animation names.
 */
const GLITTER = 'resources/spine/new_ui/ui_gongxihuode/ui_gongxihuode';

/** As large as what stands in it. */
export default (
  <node name="commonRewardPreviewView" width={720} height={900}>
    <node name="background" width={640} height={560} GameSprite={{ source: 'resources/new_ui/counter/window', type: 'sliced' }} />
    <node name="gp_title">
      <node name="titleEffect" GameSpine={{ source: GLITTER, defaultAnimation: 'ui_gongxihuode_xingxing' }} />
      <node name="sp_title2" GameSpine={{ source: GLITTER, defaultAnimation: 'ui_jiangliyulan_1_02' }} />
      <Caption name="lb_title" text="奖励预览" size={52} color="#FFE27A" width={300} height={70} />
    </node>
    <List name="list" type="grid" gapX={22} gapY={44} padding={40} item={<RewardEntry size={128} flashes={false} />} emptyText="暂无数据" />
    <Caption name="lb_close" text="点击空白区域关闭" size={22} />
  </node>
);
