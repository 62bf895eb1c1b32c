/*
 * Draws a hero's portrait card with frame, head, stars, profession and level for a list to choose
 * from.
 */
import { Picture } from '#parts/Picture';
import { Stars } from '#parts/Stars';
import { Caption } from '#parts/Text';

/** A hero who may be chosen; who is chosen already bears the mark. */
export function HeroPhoto({ mark }: { mark: string }) {
  // Stars and mark share the height -46 on the foot, and the mark is drawn later, so it covers the
  // stars where both are shown.
  return (
    <node width={120} height={143}>
      <Picture name="card" width={120} height={143} />
      <Picture name="head" width={124} height={124} y={20} />
      <Picture name="foot" width={120} height={36} y={-47} />
      <Stars name="stars" size={24} y={-46} />
      <Caption name="placed" text={mark} size={24} y={-46} outlineColor="#1C5A1C" />
      <Picture name="profession" width={42} height={42} x={-40} y={56} />
      <Caption name="level" size={24} outline={3} align="right" x={52} y={56} />
    </node>
  );
}
