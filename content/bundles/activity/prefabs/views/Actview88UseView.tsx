/*
 * Asks how many times to exchange: the rewards, a number chooser and the button with the cost,
 * stacked in this order.
 */
import { themed } from '#content/parts/themed';
import { CostButton } from '#parts/Button';
import { Item } from '#parts/Item';
import { Items } from '#parts/List';
import { NumberChooser } from '#parts/NumberChooser';
import { StackedPanel } from '#parts/Panel';

/**
 * The button sits in a node of fixed size, so it can be lowered by 10 without shifting its
 * neighbours in the stack.
 */
export default themed('festival', (
  <StackedPanel name="Actview88UseView" title="兑 换" width={640} gap={24}>
    <Items name="list_rewards" width={560} height={120} gap={14} align="center" item={<Item size={112} />} />
    <NumberChooser name="mult_opt_group" />
    <node width={540} height={104}>
      <CostButton name="btn_buy" text="兑 换" y={-10} />
    </node>
  </StackedPanel>
));
