import { solid } from '#content/art/draw/finish';
import { disc, line } from '#content/art/draw/shapes';
import { type Dress, dress } from '#content/art/figures/body/Dress';
import { leg } from '#content/art/figures/body/legs';
import type { Face } from '#content/art/figures/Face';
import type { Figure, Joint, Limb } from '#content/art/figures/Figure';
import { type Held, HELD } from '#content/art/figures/held/held';
import { still } from '#content/art/figures/still';

type Place = Pick<Limb, 'turn' | 'scale' | 'scaleX'>;

/** A drawing that turns around x, y. */
export const on = (bone: Joint, x: number, y: number, body: string, place: Place = {}): Limb => ({
  bone,
  x,
  y,
  body,
  ...place,
});

/** An arm with something in its hand; the thing leans by `lean` degrees. */
export function holding(thing: Held, arm: Limb, lean = 36): Limb[] {
  const bone = arm.bone.endsWith('B') ? 'second' : 'weapon';
  return [{ bone, x: arm.x, y: arm.y + 25, body: HELD[thing](), turn: lean - (arm.turn ?? 0) }, arm];
}

/** A short arm with a round hand. */
export const stub = (color: string, length = 18, width = 11) =>
  solid(line(`M0 0V${length}`, color, width) + disc(0, length + 3, width * 0.75, color));

export const feet = (x: number, colors: Partial<Dress> = {}, y = -25, scale = 1): Limb[] => {
  const foot = leg(dress({ main: '#7A4A6A', ...colors }));
  return [on('legB', -x, y, foot, { scale }), on('legF', x, y, foot, { scale })];
};

/** Somebody with a body of his own. */
export function creature(
  { face, size = 1, flies = false }: { face: Face } & Partial<Pick<Figure, 'size' | 'flies'>>,
  limbs: Figure['limbs'],
): Figure {
  return { moves: 'body', flies, size, face, limbs };
}

/** For somebody whose head alone says nothing: frames show all of him. */
export const inFull = (figure: Figure): Figure => ({ ...figure, portrait: (face) => still(figure, face) });
