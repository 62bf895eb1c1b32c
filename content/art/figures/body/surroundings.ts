/*
 * Draws large scenery that stands behind a figure, measured from its shoulders. Every function
 * takes no argument and returns finished markup with fixed colours. Repeated parts come from lists
 * of positions, run through `each` or `map`, where a row holds the place and whatever differs,
 * such as turn, size or colour. Since later markup covers earlier, the order in a list or a sum is
 * also the order in depth.
 */
import { solid } from '#content/art/draw/finish';
import { box, disc, each, group, line, oval, path, ring, star } from '#content/art/draw/shapes';
import { BLUE, CREAM, GOLD, RED, WOOD, YELLOW } from '#content/art/figures/colors';
import { cloudlet } from '#content/art/figures/pieces';

/** What stands or floats behind a figure; its shoulders lie at 0, 0. */
export const SURROUNDINGS = {
  /** A pole of lanterns, as carried through the streets. */
  lanterns: () =>
    solid(line('M-16 34L-40 -84Q-62 -108 -104 -84', WOOD, 6)) +
    each(
      [
        [-50, -58, '#FF6A4A'],
        [-76, -68, '#FFB02E'],
        [-102, -50, '#FF6FB5'],
      ],
      (x, y, color) =>
        line(`M${x} ${y - 18}V${y}`, '#FFF3D9', 2.4) +
        solid(
          oval(x, y + 14, 15, 17, color) + box(x - 8, y - 6, 16, 5, 2, GOLD) + box(x - 8, y + 29, 16, 5, 2, GOLD),
          oval(x, y + 14, 7, 15, '#FFE9A0') + line(`M${x} ${y + 34}v9`, YELLOW, 3),
        ),
    ),
  /** The clouds on which her concert takes place. */
  stage: () =>
    solid(cloudlet(-48, 28, 1.4, '#FFF6FF') + cloudlet(48, 30, 1.3, '#FFF6FF'), '') +
    each(
      [
        [-66, -52, 1],
        [62, -66, 1.2],
      ],
      (x, y, scale) =>
        group(solid(oval(0, 0, 7, 5.5, YELLOW) + line('M6 -1L7 -24C10 -18 16 -18 15 -10', YELLOW, 3.6), '', { border: 2 }), {
          x,
          y,
          scale,
        }),
    ),
  // The outer flag of each side comes first, so the inner one overlaps it. `flag` is declared
  // further down as a `const`; that works because it is read only when this function is called,
  // not while the table is built.
  flags: () => flag(-46, '#2FA37A') + flag(-20, '#E8B02E') + flag(46, '#2FA37A') + flag(20, '#E8B02E'),
  // Shelves are 24 high and 26 apart, which leaves a gap of 2. The cakes' rows are the shelves'
  // middles: -58 + 12 = -46, then -20 and 6. Whoever moves a shelf has to move its row as well.
  cakes: () =>
    solid(
      line('M-22 -74V24M-66 -74V24', WOOD, 5) +
        each(
          [
            [-58, CREAM],
            [-32, '#F2789F'],
            [-6, CREAM],
          ],
          (y, color) => box(-74, y, 60, 24, 6, color),
        ) +
        path('M-82 -56L-44 -84L-6 -56Z', '#B3344A'),
      [-46, -20, 6]
        .map(
          (y) =>
            disc(-60, y, 6.5, '#FFC86A') +
            disc(-60, y, 3, '#D98A3A') +
            disc(-42, y, 6.5, '#FFC86A') +
            disc(-42, y, 3, '#D98A3A'),
        )
        .join('') + line('M-64 -60L-44 -75L-24 -60', '#F2789F', 3),
    ),
  // Nine notches, 40 degrees apart, go once round; 360 is left out as it would repeat 0. Each is
  // drawn from 54 to 62 above the hub and turned about it, so it crosses the rim at radius 58.
  wheel: () =>
    solid(
      ring(-14, -14, 58, '#B9C3D6', 9) +
        line('M-14 -14L-14 -70M-14 -14L38 8M-14 -14L-66 8M-14 -14L34 -44M-14 -14L-62 -44', '#8E9AB4', 4.5),
      [0, 40, 80, 120, 160, 200, 240, 280, 320]
        .map((turn) => group(line('M0 -62V-54', '#6F7690', 3.5), { x: -14, y: -14, turn }))
        .join(''),
    ),
  // The same five places are listed twice, as the red tubes belong to the shapes and the yellow
  // bands to the details. Both lists must stay equal, or the bands no longer sit on their tubes. A
  // row's turn lets the pair, one tube on each side of the cord, follow the cord's bend.
  crackers: () =>
    line('M-16 -40C-44 -44 -60 -20 -64 16', '#8A5634', 4) +
    solid(
      each(
        [
          [-28, -40, 20],
          [-42, -32, 40],
          [-52, -18, 60],
          [-60, -2, 76],
          [-64, 16, 86],
        ],
        (x, y, turn) => group(box(-11, -5, 9, 16, 2.5, RED) + box(2, -5, 9, 16, 2.5, RED), { x, y, turn }),
      ),
      each(
        [
          [-28, -40, 20],
          [-42, -32, 40],
          [-52, -18, 60],
          [-60, -2, 76],
          [-64, 16, 86],
        ],
        (x, y, turn) => group(line('M-10 -1H-3M3 -1H10', YELLOW, 2.6), { x, y, turn }),
      ),
    ),
  // The bright lines start near the middle and run towards the tips of the larger spikes, which
  // makes these look like ridges; a moved tip needs its line moved too.
  ice: () =>
    solid(
      path('M-26 10L-92 -14L-58 -24L-86 -62L-46 -48L-52 -92L-16 -60L6 -30L30 -60L62 -88L56 -46L88 -50L58 -18L40 10Z', [
        '#FFFFFF',
        '#A9DDFF',
        '#5A9BE8',
      ]),
      line('M-20 -4L-76 -14M-18 -14L-76 -54M-10 -20L-46 -78M24 -16L54 -76M30 -8L76 -44', '#5A9BE8', 3),
    ),
  // Each sheet is centred on 0, 0, from -17 to 17 and from -21 to 21, and so turns about its own
  // middle. The last value of a row colours only the tick.
  exams: () =>
    each(
      [
        [-56, -10, -24, RED],
        [-66, -58, 14, '#3E9E5A'],
        [-30, -98, -10, RED],
        [44, -104, 16, BLUE],
      ],
      (x, y, turn, color) =>
        group(
          solid(
            box(-17, -21, 34, 42, 2, '#FFFBEF'),
            line('M-10 -12H10M-10 -4H10M-10 4H2', '#B9C3D6', 3) + line('M2 12L6 16L14 4', color, 4),
            { border: 2 },
          ),
          { x, y, turn },
        ),
    ),
  // Three layers, from back to front: the water, the foam and the loose drops. The first disc of
  // foam has its centre at 34, -66, the tip of the crest, and so covers the sharp point there. The
  // drops go through `solid` one by one, to have a thinner border than the rest.
  wave: () =>
    solid(
      path('M30 60H-84C-112 6 -98 -84 -34 -100C0 -108 30 -92 34 -66C20 -80 2 -78 -8 -66C-30 -40 8 10 30 20Z', [
        '#8FE6F5',
        '#2FA8D9',
        '#1F78C4',
      ]),
      line('M-84 50C-104 0 -86 -66 -44 -84M-66 52C-82 12 -70 -44 -34 -66M-46 54C-58 22 -52 -16 -30 -38', '#D9F8FF', 4),
    ) +
    solid(
      disc(34, -66, 8, '#fff') +
        disc(24, -78, 10, '#fff') +
        disc(8, -88, 10, '#fff') +
        disc(-10, -96, 9, '#fff') +
        disc(-28, -98, 7, '#fff') +
        disc(26, -62, 5, '#fff'),
    ) +
    each(
      [
        [48, -84, 4],
        [54, -66, 3],
        [40, -98, 3],
      ],
      (x, y, r) => solid(disc(x, y, r, '#D9F8FF'), '', { border: 1.6 }),
    ),
  // Nine feathers from -84 to 84 degrees, 21 apart, all turned about the shoulders. The eyes are a
  // pass of their own with the same angles: neighbouring feathers overlap, and an eye drawn with
  // its feather could be covered by the next one. Change both lists of angles together.
  tailfan: () =>
    solid(
      [-84, -63, -42, -21, 0, 21, 42, 63, 84]
        .map((turn) =>
          group(
            path('M-5 0C-12 -50 -22 -84 -17 -104C-10 -120 10 -120 17 -104C22 -84 12 -50 5 0Z', [
              '#3FD98A',
              '#0FA58C',
              '#0C6A78',
            ]),
            { turn },
          ),
        )
        .join(''),
      [-84, -63, -42, -21, 0, 21, 42, 63, 84]
        .map((turn) =>
          group(
            line('M0 -30V-84', '#8FF0A8', 2.6) +
              oval(0, -98, 12, 14, '#FFC83A') +
              oval(0, -97, 8, 10, '#22C7D9') +
              disc(0, -95, 5.5, '#2D2F90') +
              disc(-2, -98, 1.8, '#fff'),
            { turn },
          ),
        )
        .join(''),
    ),
} satisfies Record<string, () => string>;

/**
 * The cloth is drawn to the right of its pole. A negative turn also mirrors it, so that on either
 * side it blows away from the figure; a turn of 0 counts as right.
 */
const flag = (turn: number, color: string) =>
  group(
    solid(
      line('M0 0V-104', '#D98A12', 4) +
        path('M2 -104C20 -112 30 -96 50 -104L46 -84L52 -66C32 -58 20 -74 2 -66Z', color) +
        path(star(0, -108, 7, 4, 0.5), GOLD),
      disc(24, -85, 8, '#FFD76A'),
    ),
    { turn, scaleX: turn < 0 ? -1 : 1 },
  );
