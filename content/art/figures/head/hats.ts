/*
 * Holds headgear as functions that return SVG text, looked up by name and called with the coat.
 * Most shapes are drawn where they sit on a head whose middle is 0, 0, so y is negative above it;
 * a few are drawn around their own origin and then moved and tilted. Hats made of several `solid`
 * pieces rely on paint order: a later piece covers the edge of an earlier one.
 */
import { shade } from '#content/art/draw/color';
import { solid } from '#content/art/draw/finish';
import { box, disc, each, group, line, path } from '#content/art/draw/shapes';
import { CREAM, RED, YELLOW } from '#content/art/figures/colors';
import type { Coat } from '#content/art/figures/head/Coat';

export const HATS = {
  // Drawn upright with the brim near y 2, then tilted and lifted by 46. To seat it higher or
  // lower, change the group's y rather than the paths, so crown, brim and band stay together.
  tophat: () =>
    group(
      solid(
        path('M-17 -38L-20 4H20L17 -38Q0 -44 -17 -38Z', '#3A2A5A') +
          path('M-32 2Q0 -8 32 2Q34 11 0 12Q-34 11 -32 2Z', '#3A2A5A'),
        path('M-19 -8Q0 -14 19 -8L20 0Q0 -6 -20 0Z', '#E5A823'),
      ),
      { x: -2, y: -46, turn: -8 },
    ),
  bowler: () =>
    group(
      solid(
        path('M-24 0C-26 -34 26 -34 24 0Z', '#4A3B3B') + path('M-37 -2Q0 -10 37 -2Q38 8 0 8Q-38 8 -37 -2Z', '#4A3B3B'),
        path('M-25 -10Q0 -16 25 -10V-2Q0 -8 -25 -2Z', '#E5A823'),
      ),
      { x: -4, y: -38, turn: -8 },
    ),
  // Cap, board and tassel are painted in that order. The cord starts at 2, -47, on the button of
  // the board, and drops at x 44 to -22, where it overlaps the top of the tuft at -24.
  scholar: () =>
    solid(path('M-30 -34Q0 -46 30 -34V-20Q0 -32 -30 -20Z', '#2C3F78')) +
    solid(path('M0 -66L58 -46L0 -28L-58 -46Z', '#3E5FA8'), disc(0, -47, 3.5, YELLOW)) +
    solid(line('M2 -47L44 -40V-22', YELLOW, 3) + path('M39 -24H49L51 -8H37Z', YELLOW), '', { border: 1.8 }),
  // The bag narrows to a tip at 70, -14 and the bobble is centred at 70, -8 with radius 10, so it
  // hides that tip. The rolled rim comes after the bag to cover its lower edge.
  nightcap: () =>
    solid(
      path(
        'M-46 -20C-44 -56 -6 -78 36 -66C62 -58 74 -34 70 -14C62 -32 50 -38 38 -34C42 -28 44 -24 44 -18Q0 -40 -46 -20Z',
        '#6FBF73',
      ),
      each(
        [
          [-18, -46],
          [8, -54],
          [36, -50],
          [56, -38],
          [-2, -38],
        ],
        (x, y) => disc(x, y, 4, CREAM),
      ),
    ) +
    solid(path('M-50 -16Q0 -44 50 -16Q52 -6 46 -4Q0 -30 -46 -4Q-52 -6 -50 -16Z', CREAM)) +
    solid(disc(70, -8, 10, CREAM)),
  // Crown, band and peak are separate pieces so that each gets its own outline; the peak is last
  // because it laps over the band and crown.
  postcap: () =>
    solid(path('M-44 -26C-48 -56 -20 -66 2 -66C30 -66 50 -52 44 -26Q0 -44 -44 -26Z', '#3561A8')) +
    solid(
      path('M-45 -28Q0 -50 45 -28L44 -18Q0 -40 -44 -18Z', '#23407A'),
      box(-9, -45, 18, 11, 2, CREAM) + line('M-9 -45L0 -38L9 -45', RED, 2),
    ) +
    solid(path('M-2 -36Q36 -38 52 -18Q30 -26 0 -27Z', '#23407A')),
  // The highlight is a stroke only: the fill is `none`, and colour and width come in through the
  // extra attributes.
  beret: () =>
    solid(
      path('M-56 -22C-66 -50 -26 -70 8 -62C34 -58 44 -44 38 -34C14 -44 -24 -40 -56 -22Z', '#C8364F'),
      path('M-46 -30C-46 -46 -20 -56 0 -54', 'none', 'stroke="#FF8FA0" stroke-width="4" stroke-linecap="round"'),
    ) + solid(line('M-12 -62L-8 -72', '#C8364F', 6)),
  chef: () =>
    solid(
      path('M-30 -34V-52C-52 -56 -46 -84 -24 -80C-18 -98 18 -98 22 -80C46 -84 52 -56 32 -52V-34Q0 -46 -30 -34Z', '#fff'),
      line('M-12 -46V-58M2 -48V-62M16 -46V-58', '#C9D2E4', 3),
    ) + solid(path('M-31 -42Q0 -54 32 -42V-28Q0 -40 -31 -28Z', '#E6ECF6')),
  miner: () =>
    solid(
      path('M-48 -20C-46 -62 46 -62 48 -20Q0 -42 -48 -20Z', ['#FFD24A', '#E8962A']) +
        path('M-54 -20Q0 -48 54 -20L52 -10Q0 -36 -52 -10Z', '#E8962A'),
    ) + solid(box(-8, -58, 22, 20, 6, '#6B7388') + disc(3, -48, 10, '#FFF8C8'), disc(0, -51, 3.5, '#fff')),
  // Crown and peak both derive from `coat.cap`, so a new cap colour changes them together. The
  // lower edge is a curve whose control point is at -40: from -22 and -20 at the ends it rises to
  // -30.5 in the middle, which keeps the forehead clear.
  cap: (coat) =>
    solid(
      path('M-44 -20C-46 -58 42 -62 44 -22Q0 -40 -44 -20Z', coat.cap),
      line('M2 -48V-34', '#fff', 3) + disc(0, -50, 3.4, '#fff'),
    ) + solid(path('M4 -36Q52 -42 66 -18Q38 -26 6 -25Z', shade(coat.cap, -0.2))),
  hardhat: () =>
    solid(
      path('M-46 -18C-46 -58 46 -58 46 -18Q0 -38 -46 -18Z', ['#FFE07A', '#F2A52E']) +
        path('M-52 -16Q0 -44 56 -18L54 -9Q0 -32 -50 -7Z', '#F2A52E'),
      path('M-7 -48Q0 -51 7 -48V-30Q0 -33 -7 -30Z', '#FFF1B8'),
    ),
  // The feather has to come first, as the crown and brim painted after it hide its root.
  cavalier: () =>
    solid(
      path(
        'M-18 -46C-34 -92 -78 -96 -104 -74C-92 -72 -90 -66 -96 -58C-84 -62 -78 -58 -78 -50C-62 -60 -40 -54 -18 -42Z',
        '#F23A5E',
      ),
      line('M-22 -46C-42 -72 -66 -78 -90 -72', '#FFA0B4', 3),
    ) +
    solid(
      path('M-26 -32C-28 -64 16 -70 22 -42Z', '#3A2A5A') +
        path('M-48 -22C-44 -40 -4 -52 40 -44C54 -40 52 -30 44 -28C14 -38 -14 -32 -34 -18C-44 -14 -50 -16 -48 -22Z', '#3A2A5A'),
      line('M-27 -36Q-4 -50 22 -46', '#FFD24A', 5),
    ),
  straw: () =>
    solid(
      path('M-76 -14Q-20 -30 -12 -62Q0 -72 12 -62Q20 -30 76 -14Q40 -4 0 -24Q-40 -4 -76 -14Z', ['#F2D488', '#D9A650']),
      line('M-54 -15Q-14 -28 -4 -60M54 -15Q14 -28 4 -60M0 -62V-30', '#B37F34', 2.6),
    ),
  // Each pair is the middle of a small notch. For -24, -36 the line starts at -30, -36, dips to
  // -24, -31 and ends at -18, -36, because the lower-case `l` steps are relative.
  acorn: () =>
    solid(
      path('M-44 -20C-44 -50 -20 -58 0 -58C22 -58 46 -50 46 -20Q0 -42 -44 -20Z', '#9A6238'),
      each(
        [
          [-24, -36],
          [-8, -44],
          [10, -45],
          [26, -37],
          [0, -33],
        ],
        (x, y) => line(`M${x - 6} ${y}l6 5l6 -5`, '#6B3F22', 2.6),
      ),
    ) + solid(line('M2 -56C2 -66 8 -70 12 -72', '#6B3F22', 7)),
  // The lower edge zigzags between about -12 and -25 to look broken. The third number of each
  // speck is its radius.
  eggshell: () =>
    solid(
      path(
        'M-47 -12C-50 -48 -24 -68 0 -68C26 -68 50 -48 47 -12L34 -24L22 -12L10 -25L-3 -12L-16 -25L-28 -12L-38 -23Z',
        '#FFF6E4',
      ),
      each(
        [
          [-24, -44, 5],
          [16, -54, 4],
          [28, -36, 5],
        ],
        (x, y, r) => disc(x, y, r, '#E9D3B0'),
      ),
    ),
} satisfies Record<string, (coat: Coat) => string>;
