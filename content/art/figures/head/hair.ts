/*
 * Holds hair, whiskers and beards as functions that return SVG text, looked up by name and called
 * with the coat of the animal. The shapes are drawn straight in head coordinates, with 0, 0 at the
 * middle of the head, so they need no placing of their own. Each goes through `solid`, which takes
 * the body first, then the strands on it, then options. `satisfies` checks the signature but keeps
 * the exact names as keys.
 */
import { solid } from '#content/art/draw/finish';
import { line, path } from '#content/art/draw/shapes';
import type { Coat } from '#content/art/figures/head/Coat';
import { pair } from '#content/art/figures/pieces';

export const HAIR = {
  /** Whiskers that feel every ripple. */
  bristles: () =>
    solid(
      line(
        'M-40 14Q-62 6 -78 8M-42 22Q-64 22 -80 28M-40 30Q-58 36 -70 46M40 14Q62 6 78 8M42 22Q64 22 80 28M40 30Q58 36 70 46',
        '#FFF6E4',
        4,
      ),
      '',
      {
        border: 1.6,
      },
    ),
  // Mane and forelock of the unicorn, in strands of three colours.
  locks: () =>
    solid(
      path(
        'M20 -48C-20 -66 -62 -48 -66 -8C-68 18 -84 26 -96 22C-90 40 -74 44 -62 38C-66 54 -78 62 -90 60C-74 76 -40 70 -30 44L20 20Z',
        '#B48CF0',
      ),
      line('M-10 -52C-46 -46 -54 -18 -54 8C-56 30 -70 40 -84 36', '#FF9ED0', 8) +
        line('M-30 -40C-44 -20 -40 20 -50 40C-56 56 -68 62 -78 62', '#8FD8FF', 6),
    ),
  // The two halves part at x 4 and 0 near y -44 and use two of the colours of `locks`, so a change
  // of colour there belongs here too.
  forelock: () =>
    solid(
      path('M4 -44C-14 -54 -42 -42 -48 -10C-34 -24 -20 -22 -6 -30Z', '#B48CF0') +
        path('M0 -44C20 -52 40 -40 46 -16C32 -28 18 -24 6 -32Z', '#FF9ED0'),
    ),
  // The one entry that reads the coat; the others have fixed colours and ignore the argument.
  hairBack: (coat) =>
    solid(path('M24 -46C-10 -66 -52 -50 -58 -14C-72 -8 -74 8 -66 18C-76 26 -70 42 -58 46C-40 52 -24 44 -20 20Z', coat.hair)),
  // The barber's own mane: everything combed back, held by pomade.
  slick: () =>
    solid(
      path(
        'M46 14C62 -16 52 -56 16 -66C-24 -84 -64 -70 -84 -42C-92 -30 -104 -28 -112 -32C-108 -16 -98 -8 -88 -8C-92 6 -102 14 -112 14C-104 28 -88 30 -78 24C-78 40 -84 50 -94 54C-76 64 -56 58 -46 46C-30 62 30 64 42 44Z',
        ['#E8702A', '#B3401E', '#7F2A22'],
      ),
      line('M6 -56C-36 -64 -66 -44 -90 -20M-10 -44C-44 -46 -70 -16 -92 4M-30 -30C-56 -14 -62 20 -80 42', '#6A1F1A', 3.4) +
        line('M26 -54C-10 -68 -44 -60 -62 -44', '#FFC48A', 5, 'opacity=".75"'),
    ),
  quiff: () =>
    solid(
      path('M-44 -20C-50 -52 -16 -70 16 -66C44 -64 58 -44 46 -24C36 -38 2 -44 -44 -20Z', ['#F28A3A', '#C44A20']),
      line('M-34 -34C-16 -52 14 -56 36 -44M-24 -42C-6 -56 14 -60 30 -54', '#8F2F1C', 2.6) +
        line('M-22 -52C-8 -62 6 -62 16 -60', '#FFE0B0', 4),
    ),
  // The upper edge sags from 32 at the sides to 39.5 in the middle, which leaves room for a mouth
  // such as `grin`, whose lowest point is 37.
  beard: () =>
    solid(
      path('M-26 32C-30 60 -8 70 0 88C10 70 30 60 26 32C14 42 -14 42 -26 32Z', '#FFFDF8'),
      line('M-10 46Q-8 58 -2 66M10 46Q10 56 4 66', '#CFCBDD', 2.4),
    ),
  // One brow is drawn around 0, 0 and doubled by `pair`. The 20 matches the distance of the eyes
  // from the middle, so both numbers should move together. The empty string stands for no details,
  // since the options come third.
  brows: () => pair(solid(path('M-10 2C-6 -9 10 -9 17 6C10 2 0 1 -10 2Z', '#FFFDF8'), '', { border: 1.8 }), 20, -17),
  goatee: () => solid(path('M-11 46C-10 60 -2 64 -4 76C10 70 14 56 11 46Z', '#FFFBEF')),
} satisfies Record<string, (coat: Coat) => string>;
