/*
 * Two blocks that describe a toy, a row with icon, name and value and a larger one with a skill
 * icon and its text, both measured from their left edge so that they follow the given width.
 */
import { INK, SOFT_INK } from '#content/parts/palette';
import { SkillIcon } from '#parts/Growth';
import { Picture } from '#parts/Picture';
import { Text } from '#parts/Text';
import type { NodeProperties } from '#prefab/vocabulary';

/** What a toy gives, in one line. */
export function ToyRow({ width = 480, height = 28, size = 22, color = INK, ...place }: NodeProperties & { size?: number; color?: string }) {
  // At a width of 480 the name runs from -202 to 86 and the value from 86.4 to 240. Below a width
  // of 475 the two boxes overlap, as the 38 for the icon doesn't shrink.
  const left = 38 - width / 2;
  return (
    <node width={width} height={height} {...place} ToyRowItem={{}}>
      <Picture name="img_icon" width={28} height={28} x={14 - width / 2} />
      <Text name="lb_name" size={size} color={color} align="left" x={left} width={width * 0.6} height={height + 4} />
      <Text name="lb_value" size={size} color={color} align="right" x={width / 2} width={width * 0.32} height={height + 4} />
    </node>
  );
}

/** The skill that a toy teaches. */
export function ToySkill({ width = 480, color = SOFT_INK, ...place }: NodeProperties & { color?: string }) {
  // Leaves 14 after the icon: at 480 it ends at -150 and the text starts at -136.
  const left = 104 - width / 2;
  return (
    <node name="gp_skill" width={width} height={150} {...place}>
      <SkillIcon size={88} x={46 - width / 2} badge={false} />
      <Text name="lb_skill" size={24} color={color} align="left" x={left} y={58} width={width - 108} height={32} />
      <Text name="lb_skill_desc" size={22} color={color} align="left" x={left} y={-17} width={width - 108} height={114} />
    </node>
  );
}
