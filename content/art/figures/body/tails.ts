/*
 * Draws tails that start at 0, 0, where they join the body, and reach out to the left. All entries
 * accept a dress, but those with a fixed look, such as `rat`, `shark` or `plumes`, ignore it. Slim
 * tails are a single thick line, full ones a closed path. Patterns that must not leave the outline
 * are cut to it with `within`, which needs the same path data as the outline itself.
 */
import { shade } from '#content/art/draw/color';
import { solid } from '#content/art/draw/finish';
import { disc, each, group, line, oval, path, within } from '#content/art/draw/shapes';
import type { Dress } from '#content/art/figures/body/Dress';
import { YELLOW } from '#content/art/figures/colors';

/**
 * It stands outside the table because `brush` uses it too. The light tip is a patch much larger
 * than the tail, from x -70 to 0, cut to the outline; the two copies of the outline must therefore
 * remain the same.
 */
const fox = (dress: Dress) =>
  solid(
    path('M-6 0C-34 6 -62 -6 -60 -40C-58 -66 -38 -76 -26 -82C-30 -62 -14 -54 -14 -36C-14 -24 -4 -20 6 -16Z', dress.fur),
    within(
      'M-6 0C-34 6 -62 -6 -60 -40C-58 -66 -38 -76 -26 -82C-30 -62 -14 -54 -14 -36C-14 -24 -4 -20 6 -16Z',
      path('M-70 -90H0V-58Q-20 -50 -34 -60Q-44 -46 -70 -52Z', dress.light),
    ),
  );

/** Tails grow out of 0, 0 to the left. */
export const TAILS = {
  fox,
  // The stripes are short lines laid across the tail by hand and aren't cut, so they have to
  // follow its curve if that changes.
  thin: (dress) =>
    solid(
      line('M0 -4C-26 4 -46 -8 -42 -34C-40 -46 -30 -50 -26 -44', dress.fur, 11),
      line('M-38 -12L-30 -20M-47 -30L-36 -32', dress.dark, 5),
    ),
  // The bands run well past both edges and `within` trims them, which makes their ends follow the
  // outline exactly. That holds only while both copies of the path agree.
  ring: (dress) =>
    solid(
      path('M-4 0C-34 4 -56 -8 -52 -44C-46 -66 -24 -60 -26 -40C-26 -26 -10 -22 4 -18Z', dress.fur),
      within(
        'M-4 0C-34 4 -56 -8 -52 -44C-46 -66 -24 -60 -26 -40C-26 -26 -10 -22 4 -18Z',
        line('M-60 -44L-20 -50M-56 -22L-24 -30M-36 4L-14 -26', dress.dark, 9),
      ),
    ),
  ball: (dress) => solid(disc(-28, -6, 11, dress.fur)),
  // The spikes are joined to the tail's shape, the flame at the end is a `solid` of its own and
  // lies over it.
  dragon: (dress) =>
    solid(
      path('M6 8C-30 26 -78 14 -78 -22C-78 -50 -54 -62 -40 -50C-56 -50 -60 -36 -54 -22C-46 -4 -16 -10 4 -22Z', dress.fur) +
        path('M-78 -24L-92 -30L-76 -38ZM-72 -2L-86 2L-64 10ZM-52 12L-58 26L-40 17Z', YELLOW),
      line('M-66 -30C-66 -6 -36 6 -4 -4', shade(dress.light, -0.05), 6),
    ) + solid(path('M-46 -44C-60 -58 -54 -74 -40 -84C-40 -74 -34 -74 -28 -80C-24 -64 -28 -50 -38 -46Z', YELLOW)),
  // Takes the colours of the hair, not of the fur, so that mane and tail match.
  flowing: (dress) =>
    solid(
      path(
        'M2 -18C-20 -38 -52 -34 -64 -8C-72 10 -64 22 -76 34C-54 38 -40 28 -38 10C-34 20 -38 28 -42 34C-20 26 -10 6 4 2Z',
        dress.hair,
      ),
      line('M-6 -14C-30 -26 -50 -14 -54 8', dress.streak, 5),
    ),
  // The middle plume comes last and is the largest, at 1.2, so it lies over the two at the sides.
  // Its colour also differs, and `shade` makes the second tone of each from the colour in the row.
  plumes: () =>
    each(
      [
        [-44, 1, '#D92E3A'],
        [22, 0.95, '#D92E3A'],
        [-12, 1.2, '#FF7A2E'],
      ],
      (turn, s, color) =>
        group(
          solid(
            path(
              'M4 -10C-26 -10 -42 22 -68 14C-80 8 -80 -6 -70 -14C-90 -18 -108 0 -102 20C-94 42 -60 42 -40 30C-20 18 -8 14 6 8Z',
              [shade(color, 0.3), color],
            ),
            oval(-84, 12, 9, 10, '#FFE27A') + oval(-84, 12, 5, 6, '#8F1F3A') + line('M-2 0C-24 6 -42 28 -66 26', '#FFE27A', 3),
          ),
          { turn, scale: s },
        ),
    ),
  // The angles are written as positive numbers and negated on use: 0, -26 and -50 let the feathers
  // sink further to the left. They shrink from 1.1 to 0.85, and the smallest, drawn last, lies on
  // top.
  sickle: (dress) =>
    solid(
      each(
        [
          [0, 1.1],
          [26, 1],
          [50, 0.85],
        ],
        (turn, s) => group(path('M4 6C-18 4 -40 -14 -38 -46C-24 -36 -4 -24 6 -12Z', dress.plume), { turn: -turn, scale: s }),
      ),
    ),
  /** Stands up behind the shoulder, as large as the trunk. */
  paddle: () => {
    // Kept in a name because it serves twice, as the outline and as the edge to which the scales
    // are cut.
    const shape = 'M-7 0C-14 -16 -30 -34 -30 -62C-30 -86 -16 -98 0 -98C16 -98 30 -86 30 -62C30 -34 14 -16 7 0Z';
    // Three slanting lines and the same three with x negated give an even lattice; they overshoot
    // the outline, whose sides are at -30 and 30.
    const scales = 'M-34 -84L34 -40M-34 -64L26 -24M-26 -96L34 -58M34 -84L-34 -40M34 -64L-26 -24M26 -96L-34 -58';
    // Drawn upright and symmetrical, then leaned to the left as a whole, so the lattice turns with
    // the outline.
    return group(solid(path(shape, ['#A8694A', '#7A4A36']), within(shape, line(scales, '#55301F', 3))), { turn: -38 });
  },
  heavy: (dress) =>
    solid(
      path('M10 -18C-16 -20 -30 2 -48 16C-62 26 -78 20 -84 14C-80 32 -54 42 -34 32C-18 24 0 18 10 10Z', dress.fur),
      line('M0 4C-20 10 -34 24 -56 24', dress.light, 4, 'opacity=".6"'),
    ),
  // The open line overlaps itself nowhere; its width of 9 alone makes the body of the tail.
  curl: (dress) => solid(line('M2 -4C-30 12 -58 -8 -52 -34C-48 -54 -24 -50 -28 -34', dress.fur, 9)),
  pig: (dress) => solid(line('M0 -8C-18 -2 -28 -12 -22 -20C-16 -26 -10 -16 -18 -12C-26 -8 -36 -14 -36 -22', dress.fur, 6)),
  string: () => solid(line('M0 -2C-26 14 -42 -8 -60 6C-74 16 -82 4 -78 -10', '#F2A9B4', 5.5)),
  // The dark stripe begins near the root and bends along with the tail up to its tip.
  bushy: (dress) =>
    solid(
      path('M6 4C-36 18 -72 -14 -62 -54C-56 -84 -76 -94 -88 -88C-70 -122 -24 -114 -18 -68C-15 -40 -12 -26 8 -20Z', dress.fur),
      line('M-2 -8C-38 -6 -50 -34 -42 -60C-38 -84 -50 -98 -66 -98', dress.dark, 7),
    ),
  duck: (dress) => solid(path('M4 2C-14 6 -32 -6 -40 -24C-28 -22 -12 -26 4 -18Z', dress.fur)),
  fluke: (dress) =>
    solid(
      path(
        'M6 10C-16 14 -34 4 -42 -12C-56 -10 -70 -18 -74 -32C-60 -32 -50 -30 -44 -24C-44 -34 -38 -44 -26 -50C-24 -34 -28 -24 -34 -16C-24 -8 -10 -12 6 -14Z',
        dress.fur,
      ),
    ),
  otter: (dress) =>
    solid(path('M8 -16C-14 -14 -34 4 -60 4C-72 4 -78 -6 -76 -14C-86 4 -74 22 -54 22C-26 22 -6 16 8 8Z', dress.fur)),
  // The tuft is painted after the line and hides its end at -50, -32. It has the colour of the
  // hair, the line that of the fur.
  tuftend: (dress) =>
    solid(
      line('M0 -4C-28 4 -48 -10 -50 -32', dress.fur, 8) +
        path('M-58 -28C-66 -44 -56 -54 -48 -62C-42 -50 -38 -38 -44 -28Z', dress.hair),
    ),
  stub: (dress) => solid(path('M0 0C-16 2 -28 -8 -28 -22C-18 -22 -6 -20 4 -14Z', dress.fur)),
  // The whole fox tail grows about its root at 0, 0, so it stays attached: the tip at -26, -82
  // moves to about -34, -107.
  brush: (dress) => group(fox(dress), { scale: 1.3 }),
  rat: () => solid(line('M0 6C-30 22 -62 14 -60 -8C-58 -20 -74 -22 -80 -14', '#F2A3B3', 7)),
  stump: () =>
    solid(
      path('M4 -10Q-14 -12 -26 -18L-34 2Q-16 10 4 10Z', '#18C070') + path('M-20 -20L-36 -22Q-44 -8 -38 4L-24 6Z', '#FFF8EA'),
      line('M-40 -14L-22 -10M-40 -4L-24 0', '#D9C9B0', 2.5),
    ),
  shark: () =>
    solid(path('M6 -12Q-26 -12 -42 -2Q-50 -34 -76 -38Q-66 -12 -68 2Q-74 20 -66 36Q-48 26 -42 12Q-16 16 6 8Z', '#7C8CA8')),
  imp: () =>
    solid(
      line('M0 0C-30 14 -50 -2 -44 -24C-40 -38 -52 -44 -58 -40', '#A35CD6', 7) + path('M-52 -50L-80 -46L-62 -26Z', '#E5577F'),
    ),
} satisfies Record<string, (dress: Dress) => string>;
