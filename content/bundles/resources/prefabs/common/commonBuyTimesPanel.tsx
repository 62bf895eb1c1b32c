/*
 * Describes a purchase panel that stacks, under an awning, a ticket with the item and its name, a
 * number chooser, a hint line and the buy button. The item here neither shows a count nor takes
 * taps, so the quantity comes from the chooser alone. The ticket and button sit in plain nodes of
 * fixed size, inside which children keep their own coordinates.
 */
import { SOFT_INK } from '#content/parts/palette';
import { CostButton } from '#parts/Button';
import { Item } from '#parts/Item';
import { NumberChooser } from '#parts/NumberChooser';
import { StackedPanel } from '#parts/Panel';
import { Picture } from '#parts/Picture';
import { Text } from '#parts/Text';

const stub = 'resources/new_ui/counter';

/** A ticket window: what is bought stands on the ticket. */
export default (
  <StackedPanel
    name="commonBuyTimesPanel"
    title="购 买"
    closeName="closeBtn"
    width={640}
    gap={22}
    above={<Picture source={`${stub}/awning`} width={640} height={104} />}
  >
    <node width={540} height={170}>
      <Picture source={`${stub}/ticket`} />
      <Item name="base_item" size={112} x={-170} showNum={false} tappable={false} />
      <Text name="lb_name" size={32} align="left" x={-90} width={260} height={44} />
    </node>
    <NumberChooser name="mult_opt_group" />
    <Text name="lb_buyCountTip" size={24} color={SOFT_INK} width={540} />
    <node width={540} height={104}>
      <CostButton name="btn_buy" text="购 买" y={-10} />
    </node>
  </StackedPanel>
);
