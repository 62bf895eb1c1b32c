/*
 * Draws long-shafted weapons and tools as SVG strings, with the shaft running through the grip at
 * 0, 0 and the head high in negative y. The shaft is generally painted before the head, and it
 * ends inside the head so that the joint is covered. As with other held things, a string is built
 * on each call and no state is kept.
 */
import { solid } from '#content/art/draw/finish';
import { across, box, disc, each, group, line, path } from '#content/art/draw/shapes';
import { CREAM, GOLD, RED, STEEL, WOOD } from '#content/art/figures/colors';
import { stick } from '#content/art/figures/pieces';

/**
 * The two blades and their highlights are mirror images with the sign of x flipped. They meet on
 * the centre line between y -66 and -38, and the gold collar, spanning -68 to -36, hides that
 * seam.
 */
const axe = () =>
  solid(
    box(-4, -66, 8, 96, 4, '#8A5634') +
      path('M0 -66C-16 -82 -40 -74 -44 -44C-32 -50 -14 -46 0 -38Z', STEEL) +
      path('M0 -66C16 -82 40 -74 44 -44C32 -50 14 -46 0 -38Z', STEEL),
    line('M-42 -47C-39 -70 -20 -77 -5 -68M42 -47C39 -70 20 -77 5 -68', '#fff', 3) +
      box(-7, -68, 14, 32, 5, GOLD) +
      disc(0, -52, 4.5, '#F2483C') +
      line('M-3 4L3 9M-3 14L3 19', '#5F371C', 2.5),
  );

/**
 * Because axe is listed by shorthand, its value is needed when this object is created, so it
 * stands above.
 */
export const POLEARMS = {
  axe,
  // Scaling about 0, 0 leaves the grip where it is while the rest grows: the blade tips go from x
  // 44 to about 51.
  greataxe: () => group(axe(), { scale: 1.16 }),
  // The stripes end on the cone's edge: at y -60 it is 12 × 68 / 102 = 8 wide on either side,
  // matching the first stripe's end.
  lance: () =>
    solid(
      path('M-12 -26L0 -128L12 -26Z', across('#FFFDF4', '#D9C6F0', '#9A7AC8')) +
        path('M-17 -28H17Q17 -16 0 -13Q-17 -16 -17 -28Z', GOLD) +
        stick(-16, 40, 9, '#7A3FA0'),
      line('M-10 -34L8 -60M-7 -58L5 -84M-4 -84L3 -104', '#7A3FA0', 3.5),
    ),
  // The note's sheet and its markings go through separate groups because solid takes them as two
  // layers. Both groups need the same y and turn, or the markings slide off the paper.
  trident: () =>
    solid(
      stick(-60, 38) +
        path(
          'M-32 -96C-34 -66 -24 -52 -5 -52V-60H5V-52C24 -52 34 -66 32 -96L20 -78C19 -68 14 -64 6 -64V-88L0 -106L-6 -88V-64C-14 -64 -19 -68 -20 -78Z',
          STEEL,
        ),
      box(-6, -58, 12, 9, 3, GOLD),
    ) +
    solid(
      group(box(-13, -9, 26, 18, 2, CREAM), { y: -34, turn: 14 }),
      group(line('M-13 -8L0 2L13 -8', '#C9A878', 2.4) + disc(0, 2, 4, RED), { y: -34, turn: 14 }),
      { border: 1.8 },
    ),
  // The leaves come last and cover the blade's foot at y -58.
  spear: () =>
    solid(
      stick(-62, 34) +
        path('M0 -96L12 -68L4 -58H-4L-12 -68Z', STEEL) +
        path('M-8 -58Q-26 -46 -18 -34Q-6 -38 0 -52Q6 -38 18 -34Q26 -46 8 -58Z', '#5FB04A'),
    ),
  // Made of strokes, not filled shapes: the middle tine ends at y -40, where the shaft begins.
  fork: () => solid(stick(-40, 34) + line('M-12 -66V-50Q-12 -40 0 -40Q12 -40 12 -50V-66M0 -68V-40', '#C8D6EA', 6)),
  // The ice reaches down to y -30, over the shaft's top at -34.
  icicle: () =>
    solid(
      stick(-34, 34, 7, '#6C8FD0') + path('M-14 -40L-8 -72L0 -92L8 -72L14 -40L0 -30Z', ['#FFFFFF', '#9EE0FF', '#4FA0EE']),
      path('M0 -90L8 -72L13 -42L0 -34Z', '#3D7FD9', 'opacity=".35"'),
    ),
  // The collar covers the middle of the head, where the shaft ends.
  pick: () =>
    solid(stick(-66, 40, 9, WOOD)) +
    solid(
      path('M-48 -44C-36 -72 -14 -80 0 -78C14 -80 36 -72 48 -44C32 -58 16 -60 0 -60C-16 -60 -32 -58 -48 -44Z', STEEL) +
        box(-9, -82, 18, 26, 5, '#6B7388'),
    ),
  // The arrow is centred on y -63, halfway down a head that spans -84 to -42.
  sledge: () =>
    solid(stick(-44, 40, 9, WOOD)) +
    solid(
      path('M-40 -84H34L40 -76V-50L34 -42H-40L-44 -50V-76Z', ['#D9DCE6', '#9AA0B4', '#6F7690']),
      path('M-26 -68H4V-78L24 -63L4 -48V-58H-26Z', '#FFD24A'),
    ),
  // The gold band stands out 4 beyond the head above and below.
  hammer: () =>
    solid(
      stick(-50, 32, 9) + box(-34, -84, 68, 38, 8, STEEL) + box(-9, -88, 18, 46, 4, GOLD),
      line('M-24 -76V-54M24 -76V-54', '#8C9FC0', 4),
    ),
  // Each row expands to a triangle: [-10, -70] gives (-15, -66), (-10, -77) and (-5, -66).
  kanabo: () =>
    solid(
      path('M-6 30L-7 -4L-20 -76Q0 -96 20 -76L7 -4L6 30Z', ['#6A6078', '#4A4258', '#33284A']) +
        box(-9, -4, 18, 10, 4, '#FFC02E') +
        disc(0, 32, 8, '#FFC02E'),
      each(
        [
          [-10, -70],
          [10, -70],
          [0, -58],
          [-11, -46],
          [11, -46],
          [0, -34],
          [-7, -20],
          [7, -20],
        ],
        (x, y) => path(`M${x - 5} ${y + 4}L${x} ${y - 7}L${x + 5} ${y + 4}Z`, '#F4F6FF'),
      ),
    ),
} satisfies Record<string, () => string>;
