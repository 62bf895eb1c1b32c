/*
 * Shows what a star changes, with the present state on the left, an arrow and the next state on
 * the right. `StarProperty` and `FeltPatch` are two looks for the same `ToyUpStarPropertyComp`, so
 * a name it relies on has to stay alike in both.
 */
import { KIT } from '#content/parts/palette';
import { SkillIcon } from '#parts/Growth';
import { Picture, Surface } from '#parts/Picture';
import { Stars } from '#parts/Stars';
import { Caption, Text } from '#parts/Text';
import type { NodeProperties } from '#prefab/vocabulary';

/**
 * One node object shared by both rows below; changing it in place would change it in both.
 */
const arrow = <Picture source={`${KIT}/arrow_right`} width={38} height={38} />;

/** What a toy gives now, and after its next star. */
export function StarProperty({ width = 540, height = 50, ...place }: NodeProperties) {
  // Values and arrow keep their places whatever the width, and the last number takes the rest: 140
  // at 540, but a mere 20 at 300.
  return (
    <node width={width} height={height} {...place} ToyUpStarPropertyComp={{}}>
      <Surface name="bg" piece="card_dark" width={width} height={height - 4} />
      <Picture name="icon" width={30} height={30} x={24 - width / 2} />
      <Caption name="lbName" size={24} align="left" x={20 - width / 2} width={190} height={34} />
      <Text name="lbCurNum" size={25} align="right" x={46} width={130} height={34} color="#FFFFFF" />
      <Picture name="arrow" source={`${KIT}/arrow_right`} width={26} height={26} x={84} />
      <Text name="lbUpNum" size={25} color="#B8FF8A" align="left" x={118} width={width / 2 - 130} height={34} />
    </node>
  );
}

/** The same as a patch of felt. Names are written in light colours, so they get a dark rim. */
export function FeltPatch({ width = 312, height = 104, ...place }: NodeProperties) {
  // Left parts count from the left edge and the new value from the right one, but the arrow stays
  // at 32, so a narrow patch pushes them together.
  return (
    <node width={width} height={height} {...place} ToyUpStarPropertyComp={{}}>
      <node name="bg" width={width} height={height} GameSprite={{ source: 'toyMain/new_ui/tailor/felt_red', type: 'sliced' }} />
      <Picture name="icon" />
      <Picture name="sign" width={58} height={58} x={48 - width / 2} y={3} />
      <Caption name="lbName" size={25} outline={4} align="left" x={84 - width / 2} y={23} width={width - 106} height={36} />
      <Text name="lbCurNum" size={27} align="left" x={86 - width / 2} y={-17} width={86} height={36} />
      <Picture name="arrow" source={`${KIT}/arrow_right`} width={26} height={26} x={32} y={-16} />
      <Caption name="lbUpNum" size={35} outline={4} align="right" x={width / 2 - 20} y={-15} width={112} height={44} color="#FFF6B8" />
    </node>
  );
}

export function StarsBeforeAndAfter({ name, ...place }: NodeProperties) {
  // Five stars of 38 side by side take 190, so around -140 they reach from -235 to -45 and stay
  // clear of the arrow, which ends at -19.
  return (
    <node name={name} width={520} height={50} {...place}>
      <Stars name="starBefore" x={-140} size={38} />
      {arrow}
      <Stars name="starAfter" x={140} size={38} />
    </node>
  );
}

export function SkillsBeforeAndAfter(place: NodeProperties) {
  // `name` follows the spread so that it replaces the icon's own; put before it, it could be
  // overwritten and the two icons would not be told apart.
  return (
    <node name="skillView" width={520} height={105} {...place}>
      {{ ...<SkillIcon size={88} badge={false} x={-120} />, name: 'skillBefore' }}
      {arrow}
      {{ ...<SkillIcon size={88} badge={false} x={120} />, name: 'skillAfter' }}
    </node>
  );
}
