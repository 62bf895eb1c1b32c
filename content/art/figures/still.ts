import { group } from '#content/art/draw/shapes';
import type { Face } from '#content/art/figures/Face';
import type { Figure, Joint, Limb } from '#content/art/figures/Figure';

const HANDS: Partial<Record<Joint, Joint>> = { weapon: 'armF', second: 'armB' };

/** A limb in its place; what a hand holds turns with the arm. */
function placed({ bone, x, y, turn, body, ...size }: Limb, limbs: Limb[]): string {
  const arm = limbs.find((limb) => limb.bone === HANDS[bone]);
  const drawn = group(body, size);
  if (!arm) return group(drawn, { x, y, turn });
  return group(group(drawn, { x: x - arm.x, y: y - arm.y, turn }), { x: arm.x, y: arm.y, turn: arm.turn });
}

/** The whole figure as a drawing; 0, 0 is the ground between its feet. */
export function still(figure: Figure, face: Face = figure.face): string {
  const limbs = figure.limbs(face);
  return group(limbs.map((limb) => placed(limb, limbs)).join(''), { scale: figure.size });
}

/** The same with its limbs turned, and with empty hands unless `weapon` says otherwise. */
export function posed({ limbs, ...figure }: Figure, turns: Partial<Record<Joint, number>>, face?: Face, { weapon = false } = {}): string {
  const moved = (look: Face): Limb[] => limbs(look).filter(({ bone }) => weapon || (bone !== 'weapon' && bone !== 'second'))
    .map((limb) => (turns[limb.bone] === undefined ? limb : { ...limb, turn: turns[limb.bone]! }));
  return still({ ...figure, limbs: moved }, face ?? figure.face);
}

/** What a frame shows: the head, or the body of those whose face is in it. */
export function visage(figure: Figure, face: Face = figure.face): string {
  if (figure.portrait) return figure.portrait(face);
  const limbs = figure.limbs(face);
  const hasFace = ({ body }: Limb) => body.includes('class="eyes"');
  const faced = limbs.filter(({ bone }) => bone === 'head').some(hasFace);
  const shown: Joint[] = faced ? ['head'] : ['trunk', 'head', 'top'];
  return limbs
    .filter(({ bone }) => shown.includes(bone))
    .map((limb) => placed(limb, limbs))
    .join('');
}
