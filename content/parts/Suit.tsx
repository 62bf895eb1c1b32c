import { INK, OUTLINE, SOFT_INK } from '#content/parts/palette';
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
      <Text name="suitName" size={26} color={INK} align="left" x={left} y={70} width={width - 130} height={36} />
      <Text name="suitDesc" size={22} color={SOFT_INK} align="left" x={left} y={18} width={width - 130} height={62} />
      <Items name="suitAttrs" gap={12} align="center" width={width} height={44} y={-56} item={<AttrLine width={(width - 12) / 2} height={44} />} />
    </node>
  );
}

/** The same in a narrow place. */
export function TallSuit({ name = 'suit', width = 310, ...place }: NodeProperties) {
  return (
    <node name={name} width={width} height={240} {...place} SuitComponent={{}}>
      <SkillIcon name="suitSkill" size={74} badge={false} x={37 - width / 2} y={84} />
      <Text name="suitName" size={25} color={INK} align="left" x={88 - width / 2} y={84} width={width - 92} height={68} />
      <Text name="suitDesc" size={22} color={SOFT_INK} align="left" x={-width / 2} y={4} width={width} height={86} />
      <Items name="suitAttrs" type="column" gap={4} width={width} height={68} y={-78} item={<AttrLine width={width} height={32} />} />
    </node>
  );
}
