/*
 * Stacks the parts of an exchange dialog: the item with its discount, the name, a number chooser,
 * a count tip and the buy button. The stacked children carry no y of their own; the panel's gap of
 * 20 separates them. The buy button sits in a plain node of fixed height, so its shift of -10 is
 * relative to that node and leaves the stacking alone.
 */
import { SOFT_INK } from '#content/parts/palette';
import { CostButton } from '#parts/Button';
import { Item } from '#parts/Item';
import { NumberChooser } from '#parts/NumberChooser';
import { StackedPanel } from '#parts/Panel';
import { Picture } from '#parts/Picture';
import { Caption, Text } from '#parts/Text';

/**
 * Folder prefix for the dealer and sticker pictures.
 */
const SHOP = 'shop/new_ui';

/** He leans over the rim while the customer makes up his mind. */
export default (
  <StackedPanel
    name="ShopBuyNumSkin"
    title="兑 换"
    closeName="closeBtn"
    width={640}
    gap={20}
    above={<Picture source={`${SHOP}/dealer_keen`} width={270} height={290} />}
  >
    <node name="gp_counter" width={540} height={150} ShopUIItem2={{}}>
      <Item name="gp_baseitem" size={132} />
      <node name="gp_discount" x={-70} y={52} angle={10}>
        <Picture name="img_discount" source={`${SHOP}/sticker`} />
        <Caption name="blb_discount" size={24} color="#FFF3A0" outlineColor="#7A0E22" width={72} height={34} />
        <Picture name="img_zhe" source="shuzhi/item_scissors" width={40} height={40} x={36} y={-30} />
      </node>
    </node>
    <Text name="lb_name" size={30} width={540} height={42} />
    <NumberChooser name="mult_opt_group" />
    <Text name="lb_buyCountTip" size={24} color={SOFT_INK} width={540} />
    <node width={540} height={104}>
      <CostButton name="btn_buy" text="购 买" y={-10} />
    </node>
  </StackedPanel>
);
