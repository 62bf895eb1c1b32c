/*
 * Lets the player pick the best prize of a level: tabs on top, the chosen item with its name and
 * details in the middle, the choices in a row and two buttons to cancel or confirm.
 */
import { INK } from '#content/parts/palette';
import { themed } from '#content/parts/themed';
import { BigButton, SmallButton } from '#parts/Button';
import { Item } from '#parts/Item';
import { Items } from '#parts/List';
import { Panel } from '#parts/Panel';
import { Picture } from '#parts/Picture';
import { TabBar } from '#parts/TabBar';
import { Text } from '#parts/Text';

/**
 * The frame is 130 and the item 104, so a rim of 13 shows around it when chosen. The item takes no
 * taps, leaving them to the choice.
 */
const choice = (
  <node width={130} height={130} ActView340ChoseItemCom={{}}>
    <Picture name="img_chosen" source="resources/ui/kit/card_active" width={130} height={130} />
    <Item name="item" size={104} tappable={false} />
  </node>
);

/**
 * Places count from the panel's middle, so they depend on its height of 700.
 */
export default themed('festival', (
  <Panel name="ActView340Chose" title="本层大奖" guest="hero_36" width={620} height={700}>
    <TabBar name="_tabBar" y={238} />
    <Item name="_base_item" size={150} y={100} />
    <Text name="lb_name" size={28} color={INK} y={0} width={420} height={40} />
    <SmallButton name="_btn_detail" text="详情" color="quiet" x={190} y={100} />
    <Items name="list_choices" width={560} height={140} y={-110} gap={16} align="center" item={choice} />
    <BigButton name="_btn_cancel" text="取 消" color="blue" width={220} x={-130} y={-264} />
    <BigButton name="_btn_sure" text="就要它" width={250} x={124} y={-264} />
  </Panel>
));
