/*
 * Draws what hangs or is strapped on the front of the trunk, one function for each key. Each
 * passes its large shapes to `solid` first and the finer lines after them, with an optional
 * thinner border for small pieces. Only `pouch` reads the dress; the others have fixed colours and
 * look the same on everybody.
 */
import { shade } from '#content/art/draw/color';
import { solid } from '#content/art/draw/finish';
import { box, disc, line, path, star } from '#content/art/draw/shapes';
import type { Dress } from '#content/art/figures/body/Dress';
import { BLUE, GOLD, RED } from '#content/art/figures/colors';

/** Worn on the trunk, below the arms. */
export const CHESTS = {
  /** The lower half of an egg, worn as armour. */
  shell: () =>
    solid(
      path('M-33 -24L-24 -33L-15 -23L-6 -33L3 -23L12 -33L21 -23L33 -31C40 -4 24 14 0 14C-24 14 -40 -4 -33 -24Z', '#FFF6E4'),
      disc(-16, -4, 4.5, '#E9D3B0') +
        disc(12, 2, 5.5, '#E9D3B0') +
        disc(20, -14, 3.5, '#E9D3B0') +
        line('M-2 -12L4 -4L-2 2', '#D9BE94', 2.4),
    ),
  // The star's centre at y -4.5 is the middle of the plate, which runs from -14 to 5.
  champion: () => solid(box(-17, -14, 34, 19, 8, GOLD), path(star(0, -4.5, 8, 5, 0.5), RED), { border: 2 }),
  towel: () =>
    solid(
      path('M-22 -46Q0 -34 22 -46L26 -8H13L14 -32Q0 -26 -14 -32L-13 -8H-26Z', '#fff'),
      line('M-25 -14H-13M13 -14H25', BLUE, 4),
    ),
  // The snowballs are finished before the pouch is, so that its upper edge covers their lower
  // halves and they seem to lie in it.
  pouch: (dress) =>
    solid(
      disc(-10, -20, 9.5, '#fff') + disc(10, -21, 9.5, '#fff') + disc(0, -27, 9.5, '#fff'),
      line('M-15 -24Q-10 -20 -13 -14M15 -25Q10 -21 13 -15M-4 -33Q0 -28 5 -33', RED, 2.2),
      { border: 2 },
    ) +
    solid(
      path('M-23 -18Q0 -8 23 -18Q28 10 0 12Q-28 10 -23 -18Z', dress.light),
      line('M-20 -12Q0 -3 20 -12', shade(dress.light, -0.3), 2.6),
      { border: 2.2 },
    ),
  // Seven overlapping discs stand 8 apart, and the outer ones sit a little higher: at x 24 the
  // centre is at -43 - 1.92 = -44.92. The six creases lie halfway between neighbours, so both
  // lists have to change together.
  ruff: () =>
    solid(
      [-24, -16, -8, 0, 8, 16, 24].map((x) => disc(x, -43 + Math.abs(x) * -0.08, 7.5, '#fff')).join(''),
      [-20, -12, -4, 4, 12, 20].map((x) => line(`M${x} -46V-40`, '#C9C3DA', 2)).join(''),
    ),
  coin: () =>
    solid(line('M-17 -46Q0 -30 17 -46', RED, 4) + disc(0, -31, 9, GOLD), box(-3, -34, 6, 6, 0.5, '#9A5F12'), { border: 2 }),
  // The numeral 2 is drawn as a stroke, not as text, and so doesn't depend on a font.
  second: () =>
    solid(
      line('M-14 -48L0 -26L14 -48', BLUE, 5) + disc(0, -20, 10, '#D9E2F0'),
      line('M-3.5 -23Q0 -27 3 -23Q3 -20 -4 -15H4', '#6F7690', 2.6),
      { border: 2 },
    ),
  nutbag: () =>
    solid(
      line('M-20 -44L18 -10', '#8A5634', 5) + path('M6 -12H26Q32 8 16 10Q0 8 6 -12Z', '#A8683A'),
      path('M4 -13H28L24 -4H8Z', '#8A5634'),
      { border: 2 },
    ),
  // All parts are in the first argument, as the tools must be painted after the belt and the
  // pocket; the detail stays empty only to reach the options.
  tools: () =>
    solid(
      path('M-28 -12Q0 -4 28 -12V-2Q0 7 -28 -2Z', '#8A5634') +
        box(-22, -6, 12, 16, 3, '#A8683A') +
        line('M-18 -6V-16M-13 -6L-12 -14', '#C8D6EA', 3.6),
      '',
      { border: 1.8 },
    ),
} satisfies Record<string, (dress: Dress) => string>;
