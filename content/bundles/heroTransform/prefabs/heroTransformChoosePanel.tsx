/*
 * Lets the player choose a pet from a grid, with a tab bar above it that narrows the choice.
 */
import { SOFT_INK } from '#content/parts/palette';
import { Item } from '#parts/Item';
import { List } from '#parts/List';
import { Panel } from '#parts/Panel';
import { Surface } from '#parts/Picture';
import { Tab, TabBar } from '#parts/TabBar';
import { Text } from '#parts/Text';

/**
 * The item's own tap and count are switched off, so it serves as a picture inside the card.
 */
const hero = (
  <node width={190} height={236}>
    <Surface piece="card" width={190} height={236} />
    <Item name="heroItem" size={140} y={28} tappable={false} showNum={false} />
    <Text name="heroName" size={26} y={-68} width={174} height={34} />
    <Text name="heroStage" size={22} color={SOFT_INK} y={-97} width={178} height={30} />
  </node>
);

/**
 * Seven tabs of 82 with gaps of 6 take 610 of the 620, so an eighth would need narrower ones.
 */
export default (
  <Panel name="heroTransformChoosePanel" title="谁 来 洗 澡" width={660} height={1000}>
    <TabBar name="tabbar" width={620} height={76} gap={6} y={404} tab={<Tab width={82} height={76} />} />
    <List name="heroes" type="grid" gap={14} padding={8} width={602} height={790} y={-54} item={hero} emptyText="这一行还没有宠物" />
  </Panel>
);
