/*
 * Two layouts for toys: a row for what one step changes, and a card for choosing a toy. Both
 * spread the caller's `place` after their own size and before their component, so a caller can
 * move or resize them but can't replace the component.
 */
import { KIT, SOFT_INK } from '#content/parts/palette';
import { Item } from '#parts/Item';
import { Picture, Surface } from '#parts/Picture';
import { Caption, Text } from '#parts/Text';
import type { NodeProperties } from '#prefab/vocabulary';

/** What a step of a toy changes: a value before and after it, or a new skill. */
export function ToyStep({ width = 600, ...place }: NodeProperties) {
  // `attrNode` and `attrSkillNode` lie over one another on the same card, and neither starts
  // inactive, so whatever fills the row has to hide one. Names and the help button follow the
  // edges of the row, while the numbers and the arrow keep their distance from its middle; the
  // next value gets what remains, 170 at a width of 600, and nothing at 260.
  return (
    <node width={width} height={44} {...place} ToyTransformViewAttrItem={{}}>
      <Surface piece="card" width={width} height={42} />
      <node name="attrNode">
        <Text name="attrName" size={24} color={SOFT_INK} align="left" x={20 - width / 2} width={190} height={32} />
        <Text name="attrCurNum" size={25} align="right" x={50} width={150} height={34} />
        <Picture source={`${KIT}/arrow_right`} width={26} height={26} x={86} />
        <Text name="attrNextNum" size={25} color="#2F8F22" align="left" x={120} width={width / 2 - 130} height={34} />
      </node>
      <node name="attrSkillNode">
        <Text text="新技能" size={24} color={SOFT_INK} align="left" x={20 - width / 2} width={190} height={32} />
        <node name="btnSkillName" width={260} height={44} x={60} GameButton={{}}>
          <Text name="attrSkillName" size={25} color="#8A4AC8" width={250} height={34} />
        </node>
        <node name="btnSkillTip" width={80} height={44} x={width / 2 - 44} GameButton={{}}>
          <Picture source={`${KIT}/icon_help`} width={34} height={34} />
        </node>
      </node>
    </node>
  );
}

/** A toy to choose, in its place on the shelf. */
export function ToyCard(place: NodeProperties) {
  // The level and the worn mark are children of their plates, so hiding a plate hides its text
  // too. The check mark comes last because it overlaps the worn plate. The places inside are fixed
  // numbers made for 146 × 190 and don't follow another size.
  return (
    <node width={146} height={190} {...place} ToyTransformSelectViewItem={{}}>
      <Picture source="toyTransform/new_ui/shelf" />
      <Item name="item" size={118} y={23} tappable={false} />
      <Caption name="itemName" size={22} y={-68} width={136} height={46} />
      <Surface name="levelFrame" piece="btn_small_blue" width={66} height={36} x={42} y={74}>
        <Caption name="levelLabel" size={22} y={2} width={60} height={28} />
      </Surface>
      <Surface name="onPosImg" piece="btn_small_green" width={90} height={38} y={4}>
        <Caption text="已佩戴" size={22} y={2} width={82} height={30} />
      </Surface>
      <Picture name="selectImg" source={`${KIT}/check_on`} width={50} height={50} x={46} y={-28} />
    </node>
  );
}
