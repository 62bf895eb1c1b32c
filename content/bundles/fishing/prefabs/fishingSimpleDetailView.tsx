/*
 * Draws a compact detail card for one thing: its icon, name, colour, count and size, a
 * description, a row of attributes and one button. The root is a plain node with its own surface,
 * not a Panel or Screen, so the layout itself brings no title bar or close button.
 */
import { SOFT_INK } from '#content/parts/palette';
import { themed } from '#content/parts/themed';
import { BigButton } from '#parts/Button';
import { Item } from '#parts/Item';
import { Items } from '#parts/List';
import { Picture, Surface } from '#parts/Picture';
import { Card } from '#parts/Pieces';
import { Caption, Text } from '#parts/Text';

/**
 * Three of these with two gaps of 6 take 462 of the row's 480; a fourth would need 618 and
 * overflow.
 */
const lends = (
  <node width={150} height={44}>
    <Picture name="iconSprite" width={36} height={36} x={-54} />
    <Text name="attrName" size={24} align="left" x={-30} width={104} height={34} />
  </node>
);

/**
 * The pill surface comes before lb_name, lb_color and lb_num because it is their backdrop; placed
 * later, it would cover them. btn_left has no text here, so its label has to be set from outside.
 */
export default themed('water', (
  <node name="fishingSimpleDetailView" width={560} height={520}>
    <Surface piece="panel" width={560} height={520} />
    <Item name="base_item" size={130} tappable={false} x={-186} y={152} />
    <Surface piece="pill_dark" width={364} height={86} x={74} y={176} />
    <Caption name="lb_name" size={31} outline={0} align="left" x={-88} y={196} width={324} height={44} />
    <Caption name="lb_color" size={24} outline={0} align="left" x={-88} y={155} width={150} height={34} />
    <Caption name="lb_num" size={24} align="right" x={236} y={155} width={160} height={34} />
    <Caption name="lb_size" size={24} align="left" x={-104} y={116} width={330} height={34} />
    <Card width={500} height={180} y={-14} />
    <Text name="lb_desc" size={24} color={SOFT_INK} y={26} width={450} height={76} />
    <Items name="upLevelAttrList" gap={6} align="center" width={480} height={48} y={-56} item={lends} />
    <BigButton name="btn_left" width={260} y={-176} />
  </node>
));
