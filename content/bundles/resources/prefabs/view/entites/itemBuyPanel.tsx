/*
 * Describes the exchange panel: facts and description of the item, what it contains, time and
 * limit lines, then the number chooser with the cost button.
 */
import { SOFT_INK } from '#content/parts/palette';
import { CostButton } from '#parts/Button';
import { Facts } from '#parts/Facts';
import { Item } from '#parts/Item';
import { Items } from '#parts/List';
import { NumberChooser } from '#parts/NumberChooser';
import { StackedPanel } from '#parts/Panel';
import { Picture } from '#parts/Picture';
import { Text } from '#parts/Text';

/**
 * `gp_oper` has no layout, so its children stand where their coordinates say: the chooser at y 64,
 * the cost label and button near -45. Its height of 200 is fixed, and hiding one child does not
 * close the gap.
 */
export default (
  <StackedPanel name="itemBuyPanel" title="兑 换" width={640} above={<Picture source="resources/new_ui/counter/awning" width={640} height={104} />}>
    <Facts width={520} />
    <Text name="lb_desc" size={24} align="left" anchorX={0.5} width={520} />
    <Items name="gp_reward" scrolls align="center" width={520} height={150} gap={14} item={<Item size={104} />} itemComponent="BaseItem" />
    <Text name="lb_dt" size={24} color={SOFT_INK} width={520} />
    <Text name="lb_limit" size={24} color={SOFT_INK} width={520} />
    <node name="gp_oper" width={560} height={200}>
      <NumberChooser name="mult_opt_group" y={64} />
      <Text name="lb_tips" text="兑换消耗" size={24} color={SOFT_INK} x={-170} y={-44} />
      <CostButton name="btn_ope" text="兑 换" x={80} y={-46} />
    </node>
  </StackedPanel>
);
