import { OUTLINE, SOFT_INK } from '#content/parts/palette';
import { AttrLine, SkillIcon } from '#parts/Growth';
import { Items } from '#parts/List';
import { Text } from '#parts/Text';
import type { NodeProperties } from '#prefab/vocabulary';

/** Rises from a piece that has just become better. */
export function Gain(place: NodeProperties) {
  const look = { fontSize: 24, color: '#D6FF9A', bold: true, outlineWidth: 3, outlineColor: OUTLINE };
  return <node name="gain" {...place} GameLabel={look} AttributeGain={{}} />;
}

/** What four pieces of equipment give together; the screen gives it the pieces as `data`. */
export function Suit({ name = 'suit', width = 600, ...place }: NodeProperties) {
  const left = 120 - width / 2;
  return (
    <node name={name} width={width} height={190} {...place} SuitComponent={{}}>
      <SkillIcon name="suitSkill" size={92} badge={false} x={52 - width / 2} y={36} />
      <Text name="suitName" size={26} align="left" x={left} y={70} width={width - 130} height={36} />
      <Text name="suitDesc" size={22} color={SOFT_INK} align="left" x={left} y={18} width={width - 130} height={62} />
      <Items name="suitAttrs" gap={12} align="center" width={width} height={44} y={-56} item={<AttrLine width={(width - 12) / 2} height={44} />} />
    </node>
  );
}

/** The same in a compartment of the wardrobe; a tap on the skill tells what it does. */
export function SuitCell({ name = 'suit', width = 152, ...place }: NodeProperties) {
  return (
    <node name={name} width={width} height={250} {...place} SuitComponent={{}}>
      <SkillIcon name="suitSkill" size={84} badge={false} y={78} />
      <Text name="suitName" size={22} y={10} width={width} height={40} />
      <Items name="suitAttrs" type="column" gap={2} width={width} height={90} y={-64} item={narrowLine(width)} />
    </node>
  );
}

const narrowLine = (width: number) => (
  <node width={width} height={44} HeroAttrItemComponent={{}}>
    <Text name="attrName" size={20} color={SOFT_INK} y={10} width={width} height={24} />
    <Text name="attrValue" size={22} y={-12} width={width} height={26} />
  </node>
);
