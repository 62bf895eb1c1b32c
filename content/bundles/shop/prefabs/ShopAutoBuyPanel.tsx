/*
 * Lists goods that can be ticked for automatic buying, under four column headings and above a
 * confirm button. Headings and row cells take their x from the same column constants, so moving a
 * column shifts both together.
 */
import { KIT, SOFT_INK } from '#content/parts/palette';
import { BigButton } from '#parts/Button';
import { Item } from '#parts/Item';
import { List } from '#parts/List';
import { CloseButton, Panel } from '#parts/Panel';
import { Picture, Surface } from '#parts/Picture';
import { Caption, Text } from '#parts/Text';

const SHOP = 'shop/new_ui';
/** Where the columns stand. */
const [ICON, NAME, PRICE, TICK] = [-232, -74, 110, 236];

/**
 * The discount sticker is tied to the icon column, 40 to its left, and is declared after the item
 * so that it overlaps the corner. The cost bar keeps an inactive btn_add, so no add button shows
 * here.
 */
const row = (
  <node width={586} height={104} ShopAutoBuyItem={{}}>
    <Surface piece="card" width={586} height={104} />
    <Item name="scaleItem" size={80} x={ICON} />
    <node name="gp_discount" x={ICON - 40} y={28} angle={10} scale={0.7}>
      <Picture source={`${SHOP}/sticker`} />
      <Caption name="blb_discount" size={26} color="#FFF3A0" outlineColor="#7A0E22" width={72} height={34} />
    </node>
    <Text name="item_name" size={26} x={NAME} width={206} height={60} />
    <node name="costBar" x={PRICE} width={140} height={40} ResourceBarItemComponent={{}}>
      <Picture name="img_icon" width={36} height={36} x={-46} />
      <Text name="lb_num" size={26} align="left" x={-22} />
      <node name="btn_add" active={false} GameButton={{}} />
    </node>
    <node name="check_autoBuy" width={80} height={80} x={TICK} Toggle={{}}>
      <Picture name="off" source={`${KIT}/check_off`} />
      <Picture name="on" source={`${KIT}/check_on`} />
    </node>
  </node>
);

/**
 * Headings are children of the panel, not of the list, so they stay put while rows scroll. At y
 * 380 they clear the list, whose top edge is at 354.
 */
const Head = ({ text, x }: { text: string; x: number }) => <Text text={text} size={22} color={SOFT_INK} x={x} y={380} width={130} height={30} />;

/**
 * The panel's closable option is off and a separate close button is placed in the corner under the
 * name back_btn.
 */
export default (
  <Panel name="ShopAutoBuyPanel" title="自动购买列表" closable={false} width={660} height={960}>
    <Head text="道具图标" x={ICON} />
    <Head text="道具名称" x={NAME} />
    <Head text="价格" x={PRICE} />
    <Head text="自动购买" x={TICK} />
    <List name="autoBuyList" height={660} y={24} gap={10} item={row} />
    <Text text="勾选道具会在下次刷新时自动消耗资源购买" size={23} color={SOFT_INK} y={-332} width={580} height={32} />
    <BigButton name="sure_btn" text="确 定" y={-398} />
    <CloseButton name="back_btn" x={308} y={464} />
  </Panel>
);
