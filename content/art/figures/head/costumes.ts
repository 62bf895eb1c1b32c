/** Worn with special dresses. */
import { INK, solid } from '#content/art/draw/finish';
import { box, disc, line, oval, path, star } from '#content/art/draw/shapes';
import { GOLD, RED, YELLOW } from '#content/art/figures/colors';
import type { Coat } from '#content/art/figures/head/Coat';
import { flower, pair, twinkle } from '#content/art/figures/pieces';

/**
 * Each entry returns markup in the coordinates of the head, ready to be joined to it. The type
 * would let an entry take a Coat, but these take none, so a costume keeps its colours whatever
 * animal wears it. Where an entry has several solids, the later one lies on top.
 */
export const COSTUMES = {
  // The loose ends come first, so that the band covers their knot at the left.
  headband: () =>
    solid(path('M-44 -18L-72 -30L-64 -16L-78 -4L-44 -8Z', RED)) +
    solid(path('M-48 -14Q0 -40 48 -14L47 -4Q0 -29 -47 -4Z', RED), disc(2, -26, 4.5, '#fff')),
  /** Of a general on New Year's Day, with the plume that only he may wear. */
  plumedHelmet: () =>
    solid(
      path('M-4 -50C-32 -72 -26 -102 4 -112C0 -98 8 -94 18 -98C16 -86 20 -74 12 -50Z', RED),
      line('M4 -58Q-8 -82 4 -102', '#FF9A8A', 3),
    ) +
    solid(
      path('M-48 -14C-50 -60 50 -60 48 -14L34 -22L20 -12L0 -24L-20 -12L-34 -22Z', GOLD) + path('M-10 -60L0 -74L10 -60Z', GOLD),
      disc(0, -40, 8, RED) + line('M-36 -28Q-30 -46 -16 -50M36 -28Q30 -46 16 -50', '#B36A0E', 3),
    ),
  // Small pieces get thinner borders, 1.8 and 1.6. The cords end exactly where their beads begin:
  // one stops at y -2, and its bead of radius 4 around y 2 starts there; the other meets its bead
  // at y 4.
  blossomPins: () =>
    solid(flower(-30, -34, 1.8, '#FFD24A', RED) + flower(-14, -44, 1.2, '#FF8AB8'), '', { border: 1.8 }) +
    solid(line('M-34 -22V-2M-26 -22V4', RED, 3.5) + disc(-34, 2, 4, YELLOW) + disc(-26, 8, 4, YELLOW), '', { border: 1.6 }),
  // The dark star has radius 13 inside a pink one of radius 21 around the same centre; the
  // difference is the frame. Both have to be moved together.
  starGlasses: () =>
    solid(
      path(star(-20, 3, 21, 5, 0.6), '#FF6FB5') + path(star(20, 3, 21, 5, 0.6), '#FF6FB5') + line('M-6 0H6', '#FF6FB5', 5),
      path(star(-20, 3, 13, 5, 0.62), '#5A2A8A') +
        path(star(20, 3, 13, 5, 0.62), '#5A2A8A') +
        line('M-27 0L-20 -5M13 0L20 -5', '#fff', 3, 'opacity="0.85"'),
    ),
  // The bridge runs from x -6 to 6 across a gap from -4 to 4, so it overlaps both lenses and joins
  // them into one piece.
  sunglasses: () =>
    solid(
      path('M-38 -9H-4Q-3 16 -21 16Q-38 14 -38 -9ZM4 -9H38Q38 14 21 16Q3 16 4 -9Z', '#2B2344') +
        box(-6, -9, 12, 5, 1, '#2B2344'),
      path('M-32 -5H-21L-29 9ZM10 -5H21L13 9Z', '#FFB04A', 'opacity="0.85"'),
    ),
  // The strap is painted first and runs on beneath the glass, which hides its middle.
  skiGoggles: () =>
    solid(path('M-49 -22Q0 -42 49 -22L48 -10Q0 -30 -48 -10Z', '#E2574A')) +
    solid(
      path('M-34 -32Q0 -46 36 -32Q42 -14 28 -9Q14 -8 2 -14Q-12 -8 -26 -9Q-40 -14 -34 -32Z', ['#FFE27A', '#FF9A3A', '#E5577F']),
      path('M-26 -28L-10 -33L-18 -14L-26 -16Z', '#fff', 'opacity="0.6"'),
    ),
  /** A straw hat with a net against stings; the face looks out of its window. */
  veil: () =>
    path('M-58 -18Q-70 30 -44 50H48Q74 30 62 -18Z', '#FFF8EA', 'opacity="0.34"') +
    line(
      'M-56 -6Q-64 28 -42 48M-34 -10V50M38 -10V50M60 -6Q68 28 46 48M-60 8H64M-60 26H62M-50 44H54',
      '#B9A98A',
      1.4,
      'opacity="0.6"',
    ) +
    solid(
      oval(2, -26, 70, 15, '#F2D488') + path('M-34 -30C-34 -66 38 -66 38 -30Q2 -20 -34 -30Z', '#F2D488'),
      path('M-35 -36Q2 -26 39 -36L38 -27Q2 -17 -34 -27Z', '#E5A823') + line('M-54 -24Q2 -8 58 -24', '#C99A3A', 2.6),
    ),
  // The same curve is drawn twice, 9 wide in ink and then 5 wide in a pale colour, which leaves a
  // dark edge of 2 on each side. Both paths must stay equal. The cups then cover the ends of the
  // band, and the disc at (24, 40) covers the end of the microphone's arm.
  headset: () =>
    line('M-48 6Q-56 -50 2 -50Q58 -50 50 6', INK, 9) +
    line('M-48 6Q-56 -50 2 -50Q58 -50 50 6', '#F4ECFF', 5) +
    pair(solid(box(-8, -12, 17, 26, 8, '#FF6FB5'), ''), 50, 8) +
    line('M50 20Q46 40 26 40', INK, 4) +
    solid(disc(24, 40, 5, '#FF6FB5'), '', { border: 1.8 }) +
    twinkle(-50, -40, 8, '#FFF3A8'),
  // The rim follows the lower edge of the cap: in the middle the cap ends at about y -28, just
  // where the rim begins, so one can't be moved without the other.
  bobble: () =>
    solid(
      path('M-46 -18C-46 -60 46 -62 48 -18Q0 -38 -46 -18Z', ['#E8F4FF', '#8FC8F5']),
      line('M-26 -46Q-32 -36 -30 -28M0 -52V-34M28 -46Q32 -38 30 -28', '#5A9BE0', 4),
    ) +
    solid(path('M-50 -14Q0 -42 50 -14L48 -2Q0 -30 -48 -2Z', '#fff')) +
    solid(disc(2, -60, 12, '#fff')),
} satisfies Record<string, (coat: Coat) => string>;
