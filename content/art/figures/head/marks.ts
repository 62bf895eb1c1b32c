/*
 * Holds the fur markings of a face as functions that return SVG text, looked up by name and called
 * with the coat. They have no outline of their own: the head shifts them a little sideways and
 * cuts them off at the skull, then paints eyes, mouth or muzzle over them. That is why many paths
 * run out to 70 at the sides or 60 below. Their outer edges have to stay beyond the rim of the
 * widest skull even after the shift, or a gap would show.
 */
import { shade } from '#content/art/draw/color';
import { disc, each, group, line, oval, path, ring } from '#content/art/draw/shapes';
import type { Coat } from '#content/art/figures/head/Coat';

/**
 * Also used as the base of `kitty`, which paints its patches on top, so a change here shows in
 * both.
 */
const cat = (coat: Coat) => oval(-9, 25, 12, 9, coat.light) + oval(9, 25, 12, 9, coat.light);
/**
 * Two discs around the eyes and a wide oval below merge into one light face. `stripes` and `brow`
 * build on it as well.
 */
const plate = (coat: Coat) => disc(-17, 1, 21, coat.light) + disc(17, 1, 21, coat.light) + oval(0, 24, 33, 22, coat.light);

/** What lies on the skull below the face, cut off at its rim. */
export const MARKS = {
  fox: (coat) =>
    path('M-70 6C-52 14 -38 2 -24 6C-12 10 -5 16 0 22C5 16 12 10 24 6C38 2 52 14 70 6V60H-70Z', coat.light) +
    path('M-9 -46Q0 -30 9 -46Z', shade(coat.fur, 0.25)),
  // Light pads come first and the dark stripes last, so the stripes stay whole where they meet.
  // The small ovals at y -12 lie above the eyes.
  tiger: (coat) =>
    oval(-13, 24, 17, 13, coat.light) +
    oval(13, 24, 17, 13, coat.light) +
    oval(0, 34, 16, 12, coat.light) +
    oval(-20, -12, 10, 6, coat.light, 'opacity=".85"') +
    oval(20, -12, 10, 6, coat.light, 'opacity=".85"') +
    [
      'M-5 -46Q0 -20 5 -46Z',
      'M-19 -46Q-11 -24 -8 -42Z',
      'M19 -46Q11 -24 8 -42Z',
      'M-64 -4Q-38 -2 -32 4Q-44 6 -64 8Z',
      'M-64 14Q-42 14 -34 18Q-46 22 -64 24Z',
      'M64 -4Q38 -2 32 4Q44 6 64 8Z',
      'M64 14Q42 14 34 18Q46 22 64 24Z',
    ]
      .map((d) => path(d, '#3B2030'))
      .join(''),
  wolf: (coat) =>
    path('M-70 12C-52 18 -40 -2 -26 -4C-14 -6 -6 4 0 10C6 4 14 -6 26 -4C40 -2 52 18 70 12V60H-70Z', coat.light) +
    path('M-7 -46L0 -14L7 -46Z', shade(coat.fur, -0.16)),
  cat,
  bear: (coat) => oval(0, 23, 20, 15, coat.light),
  // The patches sit at 21, close to the eyes at 20, and measure 15 by 18 against a ball of 8.2 by
  // 10.6, so a dark ring stays visible. Opposite turns make them droop outwards on both sides.
  panda: (coat) =>
    group(oval(0, 0, 15, 18, coat.dark), { x: -21, y: 3, turn: 24 }) +
    group(oval(0, 0, 15, 18, coat.dark), { x: 21, y: 3, turn: -24 }),
  // The mask is one shape across both eyes; the muzzle goes over its lower edge, and the stripe
  // down the forehead joins it from above.
  raccoon: (coat) =>
    path('M-70 -10Q-30 -22 -8 -6Q0 2 8 -6Q30 -22 70 -10V14Q34 24 18 16Q8 10 0 12Q-8 10 -18 16Q-34 24 -70 14Z', coat.dark) +
    oval(0, 26, 17, 12, coat.light) +
    path('M-4 -46L-3 4H3L4 -46Z', coat.dark),
  rabbit: (coat) => oval(-8, 25, 11, 9, coat.light) + oval(8, 25, 11, 9, coat.light),
  dog: (coat) => oval(0, 25, 21, 16, coat.light) + path('M-60 -60H-6Q-4 -20 -14 -2Q-30 14 -60 6Z', coat.dark, 'opacity=".9"'),
  // Draws nothing, but the name matters: the head compares it to choose the broad nose, so the key
  // cannot be dropped in favour of `bare`.
  koala: () => '',
  plate,
  discs: (coat) => disc(-20, 2, 23, coat.light) + disc(20, 2, 23, coat.light) + path('M-12 -46L0 -12L12 -46Z', coat.dark),
  chin: (coat) => path('M-70 12Q-34 20 -20 10Q0 4 20 10Q34 20 70 12V60H-70Z', coat.light),
  blaze: (coat) => path('M-8 -50L-5 -6Q-12 20 0 30Q12 20 5 -6L8 -50Z', coat.light),
  // The third number is the radius of a ring. The rings keep to the forehead and the sides, clear
  // of the eyes and the pads.
  spots: (coat) =>
    oval(-11, 25, 14, 11, coat.light) +
    oval(11, 25, 14, 11, coat.light) +
    each(
      [
        [-30, -22, 6],
        [-13, -33, 5],
        [8, -30, 6],
        [28, -24, 5],
        [-44, -4, 5],
        [44, -4, 5],
        [-42, 18, 4.5],
        [42, 18, 4.5],
      ],
      (x, y, r) => ring(x, y, r, coat.dark, 4),
    ),
  tabby: (coat) =>
    oval(-11, 25, 15, 11, coat.light) +
    oval(11, 25, 15, 11, coat.light) +
    ['M0 -46V-26M-13 -44L-10 -28M13 -44L10 -28', 'M-64 2L-40 6M-64 14L-42 15M64 2L40 6M64 14L42 15']
      .map((d) => line(d, coat.dark, 5))
      .join(''),
  // The light cheeks are painted after the dark bands and cover their lower ends.
  badger: (coat) =>
    path('M-36 -50Q-12 -30 -11 4Q-14 28 -30 34L-50 20L-46 -30Z', coat.dark) +
    path('M36 -50Q12 -30 11 4Q14 28 30 34L50 20L46 -30Z', coat.dark) +
    path('M-60 20Q-34 16 -18 34L0 60L18 34Q34 16 60 20V60H-60Z', coat.light),
  // Lies on the left half only, ending at x -4, so the face is uneven on purpose of its shape.
  patch: (coat) => path('M-64 -60H-4Q-6 -32 -12 -16Q-12 12 -30 18Q-52 20 -64 6Z', coat.dark),
  stripes: (coat) => plate(coat) + line('M0 -46V-14', coat.dark, 7) + line('M-17 -46L-14 -20M17 -46L14 -20', coat.dark, 5),
  brow: (coat) => plate(coat) + path('M-40 -22Q-20 -32 0 -20Q20 -32 40 -22L36 -10Q18 -18 0 -8Q-18 -18 -36 -10Z', coat.dark),
  cheek: (coat) => path('M-70 -4Q-40 -14 -22 8Q-14 26 0 32Q14 26 22 8Q40 -14 70 -4V60H-70Z', coat.light),
  bare: () => '',
  // The craters are flattened to 0.8 of their width: a radius of 8 gives a height of 6.4. The
  // translucent white and violet let the fur colour through.
  moon: () =>
    oval(0, -30, 44, 22, '#fff', 'opacity=".2"') +
    each(
      [
        [-34, -34, 7],
        [-14, -48, 8],
        [12, -48, 8],
        [34, -34, 7],
        [-54, -8, 5],
        [54, -8, 5],
      ],
      (x, y, r) => oval(x, y, r, r * 0.8, '#CFE6FF', 'opacity=".75"'),
    ) +
    path('M-80 26Q0 44 80 26V60H-80Z', '#B48CF5', 'opacity=".7"'),
  whiskers: (coat) =>
    path('M-70 10Q-36 6 -18 12Q0 6 18 12Q36 6 70 10V60H-70Z', coat.light) +
    each(
      [
        [-22, 24],
        [-29, 20],
        [-29, 28],
        [22, 24],
        [29, 20],
        [29, 28],
      ],
      (x, y) => disc(x, y, 1.6, shade(coat.fur, -0.2)),
    ),
  rat: (coat) => oval(0, 28, 24, 18, coat.light) + path('M-10 -50Q0 -14 10 -50Z', '#5E5E6A'),
  // The lighter oval is smaller and one unit higher than the darker one, which leaves a rim of 1
  // at the top and 3 at the bottom, like a shadow under the snout. All colours are fixed, so the
  // coat has no effect.
  pig: () =>
    oval(0, 12, 19, 12, '#F0708C') +
    oval(0, 11, 17, 10, '#FF9DB0') +
    oval(-9, 11, 3, 4.4, '#B8405F') +
    oval(9, 11, 3, 4.4, '#B8405F'),
  kitty: (coat) =>
    cat(coat) +
    path(
      'M-5 -46L-2 -20H2L5 -46ZM-22 -46L-14 -24L-10 -26L-12 -46ZM22 -46L14 -24L10 -26L12 -46ZM-60 8L-38 10L-60 18ZM60 8L38 10L60 18Z',
      '#D9702A',
    ),
} satisfies Record<string, (coat: Coat) => string>;
