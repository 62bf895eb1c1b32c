/*
 * Assembles a whole head from an animal's description and the face it is making. The look picks a
 * skull, ears, markings, muzzle and worn things from lookup tables, and its coat gives them their
 * colours. The parts are joined as one SVG string, so their order is their depth: things behind,
 * mane and ears, then the skull with its markings, the eyes and mouth, and last what is worn in
 * front and on top.
 */
import { shade } from '#content/art/draw/color';
import { solid } from '#content/art/draw/finish';
import { disc, each, group, line, oval, path, svg, within } from '#content/art/draw/shapes';
import { DARK } from '#content/art/figures/colors';
import { acting, type Face } from '#content/art/figures/Face';
import type { Animal } from '#content/art/figures/head/Animal';
import { coat, type Coat } from '#content/art/figures/head/Coat';
import { type Ear, EARS } from '#content/art/figures/head/ears';
import { eyes } from '#content/art/figures/head/eyes';
import { MARKS } from '#content/art/figures/head/marks';
import { mouthOf } from '#content/art/figures/head/mouths';
import { MUZZLES } from '#content/art/figures/head/muzzles';
import { SKULLS } from '#content/art/figures/head/skulls';
import { type Worn, WORN } from '#content/art/figures/head/worn';

/** The face lies a little to the right of the skull, which makes the head look that way. */
export const ASIDE = 5;

/** An animal's head, its middle at 0, 0. Where there is little room, what it wears can be smaller than the rest. */
export function head(look: Animal, face: Face, worn = 1): string {
  const colors = coat(look);
  const skull = SKULLS[look.skull ?? 'round'];
  const light = oval(-16, -31, 25, 8, '#fff', 'opacity="0.22" transform="rotate(-12 -16 -31)"');
  // The clip uses the same path as the skull, so markings may run past its rim. They shift by 4,
  // one less than the face.
  const marks = within(skull, light + group(MARKS[look.marks ?? 'bare'](colors), { x: ASIDE - 1 }));
  // Used only without a muzzle. A muzzle replaces both mouth and nose, so it has to draw its own.
  const nose = look.marks === 'koala' ? BROAD_NOSE : smallNose(colors.nose);
  const mouth = look.muzzle ? MUZZLES[look.muzzle](colors, face.mouth) : mouthOf(face.mouth) + nose;
  const asides = { x: ASIDE };
  return (
    group(wear(look.behind, colors), { scale: worn }) +
    (look.mane ? mane(look.mane) : '') +
    ear(look, colors, -1) +
    ear(look, colors, 1) +
    solid(path(skull, colors.fur), marks, { light: 'litHead', border: 2.8 }) +
    acting('eyes', group(eyes(face.mood, look), asides)) +
    acting('mouth', group(mouth, asides)) +
    group(wear(look.front, colors), asides) +
    group(wear(look.hat, colors), { x: 2, y: HAT * (1 - worn), scale: worn })
  );
}

/** Where hats sit. */
const HAT = -26;

const wear = (names: readonly Worn[] = [], coat: Coat) => names.map((name) => WORN[name](coat)).join('');

/**
 * The right ear's shape is mirrored for the left. `scaleX` is -1.06 on the left and 0.94 on the
 * right, and both sit 2 further left: an offset of 30 gives -32 and 28.
 */
function ear({ ears = 'none', tip: tipColor }: Animal, { earFur, inner: lining }: Coat, side: number): string {
  const { at, shape, inner, tip }: Ear = EARS[ears];
  const dark = tipColor && tip ? within(shape, path(tip, tipColor)) : '';
  return group(solid(path(shape, earFur), (inner ? path(inner, lining) : '') + dark), {
    x: side * at[0] - 2,
    y: at[1],
    turn: side * at[2],
    scaleX: side * (1 - side * 0.06),
  });
}

const BROAD_NOSE = path('M-9 0Q0 -8 9 0Q13 18 0 22Q-13 18 -9 0Z', DARK) + oval(-3, 3, 3, 2, '#fff', 'opacity="0.7"');
const smallNose = (color: string) =>
  path('M-7 13Q0 9.5 7 13Q8 17 0 21Q-8 17 -7 13Z', color) + oval(-2, 13.6, 2.4, 1.3, '#fff', 'opacity="0.8"');

/**
 * Twelve tufts stand 30 degrees apart on an ellipse, turned by 0.26 radians, about half a step.
 * The large oval fills the middle, and each strand runs from 0.8 to 1.08 of its tuft's distance.
 */
function mane(color: string): string {
  const tufts = Array.from({ length: 12 }, (_, i): [number, number] => {
    const angle = (i / 12) * Math.PI * 2 + 0.26;
    return [Math.cos(angle) * 53, Math.sin(angle) * 46 + 2];
  });
  return solid(
    each(tufts, (x, y) => disc(x, y, 17, color)) + oval(0, 4, 54, 46, color),
    each(tufts, (x, y) => line(svg`M${x * 0.8} ${y * 0.8}L${x * 1.08} ${y * 1.08}`, shade(color, -0.25), 2.4)),
  );
}
