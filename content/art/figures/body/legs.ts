/*
 * Draws one leg for each call, in the local space of the hip, with the ground at y 25 for those
 * that stand. `LEGS` gathers the kinds under one signature. The second argument matters only to
 * `sole` and `bloom`, which multiply offsets and turns by it to mirror themselves; the others
 * ignore it and are the same left and right.
 */
import { shade } from '#content/art/draw/color';
import { solid } from '#content/art/draw/finish';
import { box, disc, each, group, line, oval, path } from '#content/art/draw/shapes';
import type { Dress } from '#content/art/figures/body/Dress';
import { STEEL } from '#content/art/figures/colors';
import { flower, leaf } from '#content/art/figures/pieces';

/** A leg in a boot; the joint is the hip, the toes point to the right. */
export function leg({ trade, pants, boot }: Dress): string {
  // Only the tank's leg ignores `pants`: it is plated, and the rim of the boot turns to steel with
  // it. The boot itself keeps the dress's colour.
  const armed = trade === 'tank';
  return solid(
    line('M0 2V12', armed ? '#B9C8DE' : pants, 16) + path('M-10 8H9V13Q19 14 19 22V25H-10Z', boot),
    box(-10, 21, 29, 4, 1.5, '#4A2818') + box(-11, 7, 21, 5, 2.5, armed ? STEEL : '#C98A52'),
  );
}

/** `side`: -1 left, 1 right. */
export const LEGS = {
  boot: leg,
  claw: ({ claws }) =>
    solid(
      line('M0 0V16', claws, 8) + path('M-8 25Q-6 14 2 15Q18 16 20 25Z', claws),
      line('M4 20L7 25M11 19L14 25', '#B3621A', 2),
    ),
  // The toe lines are shaded from the fur, so they remain visible whatever colour the fur has.
  foot: ({ fur }) =>
    solid(
      line('M0 0V14', fur, 17) + path('M-11 25Q-12 11 4 12Q26 13 26 25Z', fur),
      line('M14 19V24M20 20V24', shade(fur, -0.35), 2.2),
    ),
  /** Seen from below, as of those who sit. */
  sole: ({ fur, pad }, side) =>
    group(
      solid(
        oval(0, 8, 17, 19, fur),
        oval(0, 13, 8.5, 7, pad) +
          each(
            [
              [-9, 1],
              [0, -3],
              [9, 1],
            ],
            (x, y) => disc(x, y, 3.6, pad),
          ),
      ),
      { x: side * 13, y: -2, turn: side * 16 },
    ),
  /** Flowers grow where it treads. */
  bloom: ({ fur }, side) =>
    solid(line('M0 0V14', fur, 13) + path('M-9 12H9L12 25H-12Z', '#6B4436')) +
    group(
      solid(
        leaf(0, 4, side * 62, 0.6) + leaf(0, 4, side * 20, 0.5) + flower(side * 4, -1, 1.35, side < 0 ? '#FFB0C4' : '#FFF6D9'),
        '',
        { border: 1.8 },
      ),
      { x: side * 24, y: 20 },
    ),
} satisfies Record<string, (dress: Dress, side: number) => string>;
