/*
 * Lists what the cans may hold, one row for each prize with its item, name and number, in a tall
 * panel.
 */
import { themed } from '#content/parts/themed';
import { Item } from '#parts/Item';
import { List } from '#parts/List';
import { Panel } from '#parts/Panel';
import { Surface } from '#parts/Picture';
import { Caption } from '#parts/Text';

/**
 * The name ends at -164 + 250 = 86 and the number, set from the right, begins at 254 - 130 = 124,
 * so neither runs into the other.
 */
const row = (
  <node width={560} height={104} ActView340RewardPanelComponent={{}}>
    <Surface piece="card_dark" width={560} height={100} />
    <Item name="item" size={80} x={-222} />
    <Caption name="lb_name" size={27} align="left" x={-164} width={250} height={40} />
    <Caption name="lb_num" size={30} outline={4} align="right" x={254} width={130} height={42} />
  </node>
);

export default themed('festival', (
  <Panel name="ActView340RewardPanel" title="罐子里有什么" guest="hero_36" width={640} height={900}>
    <List name="itemList" width={580} height={760} y={-20} item={row} />
  </Panel>
));
