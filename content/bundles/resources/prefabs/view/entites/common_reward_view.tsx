import { Item } from '#parts/Item';
import { List } from '#parts/List';
import { Surface } from '#parts/Picture';
import { Caption } from '#parts/Text';

export default (
  <node name="common_reward_view" width={720} height={760}>
    <Surface name="background" piece="card_dark" width={760} height={560} opacity={200} />
    <node name="titleEffect" y={310} GameSpine={{ source: 'resources/spine/new_ui/ui_gongxihuode/ui_gongxihuode' }} />
    <Caption name="lb_title" text="恭喜获得" size={52} color="#FFE27A" y={310} />
    <List name="list" type="grid" width={480} height={510} gapX={20} gapY={34} padding={12} item={<Item size={130} showName />} itemComponent="BaseItem" />
    <Caption text="点击任意空白地方关闭" size={22} y={-330} />
  </node>
);
