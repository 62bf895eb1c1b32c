/*
 * Puts together the popup that shows a toy's breakthrough: the toy on a lit bed, an old and a new
 * value with an arrow between them, a column of attribute rows and one button. The tree is static;
 * the named nodes toyItem, lbBefore, lbAfter and listAttr are the places to fill.
 */
import { KIT, SOFT_INK } from '#content/parts/palette';
import { BigButton } from '#parts/Button';
import { Item } from '#parts/Item';
import { Items } from '#parts/List';
import { StackedPanel } from '#parts/Panel';
import { Picture } from '#parts/Picture';
import { Text } from '#parts/Text';
import { ToyStep } from '#parts/Toys';

/**
 * The panel is built with closable off, so btnSure is the one button here. Both texts keep 40 from
 * the middle, which leaves room for the arrow of 36.
 */
export default (
  <StackedPanel name="toyTransformBreakView" title="突 破 成 功" closable={false} gap={20}>
    <node width={540} height={290}>
      <Picture source="toyTransform/new_ui/bed" width={540} height={290} />
      <Picture source="toyTransform/new_ui/shine" y={24} />
      <Item name="toyItem" size={150} y={22} tappable={false} showNum={false} />
    </node>
    <node width={520} height={44}>
      <Text name="lbBefore" size={28} color={SOFT_INK} align="right" x={-40} width={220} height={40} />
      <Picture source={`${KIT}/arrow_right`} width={36} height={36} />
      <Text name="lbAfter" size={28} align="left" x={40} width={220} height={40} />
    </node>
    <Items name="listAttr" type="column" gap={4} width={540} fit item={<ToyStep width={540} />} />
    <BigButton name="btnSure" text="好 的" />
  </StackedPanel>
);
