/*
 * Shows two balances of the same currency in matching cells, with a note on which is spent first.
 */
import { SOFT_INK } from '#content/parts/palette';
import { Item } from '#parts/Item';
import { StackedPanel } from '#parts/Panel';
import { Surface } from '#parts/Picture';
import { Caption, Text } from '#parts/Text';

/**
 * Inner names repeat in both cells, so a lookup has to start from base_item1 or base_item2, not
 * from the panel.
 */
const Cell = ({ name }: { name: string }) => (
  <Surface name={name} piece="card" width={520} height={118}>
    <Item name="item" size={90} x={-196} showNum={false} />
    <Caption name="lb_name" size={26} align="left" x={-134} width={200} height={40} />
    <Text name="lb_num" size={34} align="right" x={236} width={170} height={46} />
  </Surface>
);

export default (
  <StackedPanel name="RechargeDetailView" title="点券详情" closeName="closeBtn">
    <Cell name="base_item1" />
    <Cell name="base_item2" />
    <Text text="优先消耗绑定点券" size={24} color={SOFT_INK} width={500} />
  </StackedPanel>
);
