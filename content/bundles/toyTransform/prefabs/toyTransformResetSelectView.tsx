/*
 * Shows a panel with a scrolling grid of toy cards to pick from, closed by its own btnClose on the
 * upper right corner.
 */
import { List } from '#parts/List';
import { CloseButton, Panel } from '#parts/Panel';
import { ToyCard } from '#parts/Toys';

export default (
  <Panel name="toyTransformResetSelectView" title="拆 哪 一 个" closable={false} width={660} height={840}>
    <List name="ScrollView" type="grid" gap={8} padding={6} width={616} height={720} y={-16} item={<ToyCard />} />
    <CloseButton name="btnClose" x={308} y={404} />
  </Panel>
);
