/*
 * Shows the travelling companions in a grid under a hint that choosing one hands his level and
 * equipment to another and sends him home.
 */
import { SOFT_INK } from '#content/parts/palette';
import { List } from '#parts/List';
import { Panel } from '#parts/Panel';
import { Text } from '#parts/Text';
import { Traveller } from '#parts/Travellers';

export default (
  <Panel name="canyonHeroBagView" title="同行的伙伴" width={680} height={480} guest="hero_5">
    <Text text="点一位，把他的等级和装备交给别人，他先回家。" size={23} color={SOFT_INK} y={156} width={580} height={36} />
    <List name="list" type="grid" item={<Traveller />} gap={8} padding={6} width={636} height={320} y={-36} emptyText="没有人同行" />
  </Panel>
);
