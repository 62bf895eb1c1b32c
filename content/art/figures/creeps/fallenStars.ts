/*
 * Draws a pixel monster, an alien and a flying saucer as SVG markup. The monster's body, legs and
 * gun are small text grids that pixels turns into squares, so their shape is edited by changing
 * letters. The alien is a fighter whose big eyes are a constant made when the module loads, while
 * its mouth still comes from look. The saucer is a creature made of parts on named bones, with a
 * scaled-down pilot drawn inside the dome's group of shapes.
 */
import { INK, solid } from '#content/art/draw/finish';
import { box, disc, group, line, oval, path } from '#content/art/draw/shapes';
import { creature, on } from '#content/art/figures/creature';
import { acting, type Face } from '#content/art/figures/Face';
import { fighter } from '#content/art/figures/fighter';
import type { Figure } from '#content/art/figures/Figure';
import { isOpen } from '#content/art/figures/head/eyes';
import { SKULLS } from '#content/art/figures/head/skulls';
import { look } from '#content/art/figures/look';
import { form } from '#content/art/figures/pieces';

/**
 * Turns rows of letters into squares. The origin ends up at the bottom centre of the grid, so a
 * piece stands on the point where it is mounted.
 */
const pixels = (rows: string[], colors: Record<string, string>, size: number) => {
  // A letter without a colour gives an empty string. That is how the dots make holes, but a
  // mistyped letter vanishes just as silently. The extra 0.4 makes neighbours overlap, so no
  // hairline shows between them.
  const pixel = (key: string, x: number, y: number) =>
    colors[key] ? box(x * size, y * size, size + 0.4, size + 0.4, 0, colors[key]) : '';
  // Each row is centred by its own length, so rows of unequal length would slip sideways against
  // each other. With three rows of three at size 8, columns start at -12, -4 and 4, and rows at
  // -24, -16 and -8.
  return rows.map((row, y) => [...row].map((key, x) => pixel(key, x - row.length / 2, y - rows.length)).join('')).join('');
};

/**
 * Takes no face, so it can't blink or change. The alien's head uses it only for moods that isOpen
 * accepts and otherwise falls back to the eyes of look. The shift of 5 matches the one given to
 * look there.
 */
const HUGE_EYES = group(
  [-1, 1]
    .map((side) => {
      const eye = oval(0, 0, 14, 18, '#2A1F4A') + disc(-4, -7, 4.6, '#fff') + disc(4, 7, 2.4, '#8F7BE8');
      // side mirrors position and tilt. The brow stays outside the turned group, so its points are
      // in head coordinates: the outer end at -26 is higher than the inner one at -18, which makes
      // a frown.
      return group(eye, { x: side * 22, turn: side * -26 }) + line(`M${side * 34} -26L${side * 10} -18`, INK, 4.4);
    })
    .join(''),
  { x: 5 },
);

/** Came to ask the way, but the tone! */
const alien = (face: Face) =>
  solid(
    line('M-20 -38Q-30 -62 -42 -60M22 -38Q34 -64 46 -62', '#6DBE2B', 5) +
      disc(-44, -60, 7, '#F2789F') +
      disc(48, -62, 7, '#F2789F'),
  ) +
  form(
    'M0 -50C44 -50 58 -24 50 2C42 30 22 48 0 48C-22 48 -42 30 -50 2C-58 -24 -44 -50 0 -50Z',
    '#9AE03E',
    oval(-18, -38, 24, 8, '#fff', 'opacity=".45"') + oval(0, 46, 30, 10, '#6DBE2B'),
  ) +
  acting('eyes', isOpen(face.mood) ? HUGE_EYES : look(face, 5, 0, 1.1, { mouth: false, still: true })) +
  look(face, 5, 4, 0.86, { eyes: false, blush: false });

export const FALLEN_STARS = {
  /** Walks left, walks right, then one step forward. */
  'alien-monster': creature({ face: { mood: 'keen', mouth: 'teeth' } }, (face) => {
    const c = { o: '#7A68D0', d: '#5C4E99', l: '#A79BF0' };
    // The leg grids end at y 0, so the shift of 22 hangs them below their joint. Mounted at -24
    // they reach from -26 to -2, and their tops overlap the body, which ends at -22.
    return [
      on('legB', -20, -24, group(solid(pixels(['ood', 'oo.', 'dd.'], c, 8)), { y: 22 })),
      on('legF', 20, -24, group(solid(pixels(['ood', '.oo', '.dd'], c, 8)), { y: 22 })),
      on(
        'trunk',
        0,
        -22,
        solid(
          pixels(
            [
              '..o.......o..',
              '...o.....o...',
              '..loooooooo..',
              '.loooooooood.',
              'loooooooooood',
              'loooooooooood',
              'loooooooooood',
              'o.ooooooooo.d',
              'o.odddddddo.d',
            ],
            c,
            9,
          ),
          '',
          { light: 'litHead' },
        ) + look(face, 6, -42, 1.02, { iris: '#7CFF6A', blush: false }),
      ),
      on(
        'trunk',
        66,
        -50,
        solid(pixels(['y..', 'yyy', 'y..'], { y: '#7CFF6A' }, 6), '', { border: 2 }) +
          box(24, -11, 9, 5, 0, '#7CFF6A') +
          box(38, -11, 5, 5, 0, '#7CFF6A'),
      ),
    ];
  }),
  alien: fighter({
    face: { mood: 'fierce', mouth: 'wave' },
    trade: 'mage',
    main: '#5A4E9A',
    trim: '#C8D6EA',
    fur: '#9AE03E',
    weapon: 'dish',
    head: alien,
    before: () => solid(path('M-26 -40Q0 -26 26 -40L22 -50Q0 -40 -22 -50Z', '#C8D6EA')),
  }),
  /** Two thousand years of parking fines, and no intention to pay. */
  'flying-saucer': creature({ face: { mood: 'fierce', mouth: 'smirk' }, flies: true, size: 1.26 }, (face) => [
    // On a leg's bone, which makes up for the lean: the beam always falls straight down.
    on(
      'ground',
      0,
      -44,
      path('M-26 0H26L52 46Q0 58 -52 46Z', ['#B8FF7A/.85', '#E9FFB8/.25']) + oval(0, 46, 50, 8, '#E9FFB8', 'opacity=".5"'),
    ),
    on(
      'top',
      0,
      -80,
      solid(path('M-42 2Q-44 -52 0 -54Q44 -52 42 2Z', '#A8E4FF')) +
        group(
          form(SKULLS.round, '#9AE03E', oval(-16, -31, 22, 7, '#fff', 'opacity=".4"')) +
            look(face, 5, 2, 1.1, { iris: '#5A4E9A' }),
          { x: 2, y: -18, scale: 0.66 },
        ) +
        path('M-36 -4Q-36 -42 -6 -46Q-24 -32 -24 -4Z', '#fff', 'opacity=".55"'),
    ),
    on(
      'trunk',
      0,
      -64,
      solid(path('M-36 18Q-30 34 0 34Q30 34 36 18Z', '#6A6588')) +
        form(
          'M-82 4Q-60 -20 0 -22Q60 -20 82 4Q60 26 0 28Q-60 26 -82 4Z',
          ['#F4F2FF', '#B9B3D6', '#7F78A8'],
          path('M-90 6Q0 26 90 6V40H-90Z', '#6A6588', 'opacity=".5"'),
        ) +
        (
          [
            [-60, 2],
            [-32, 8],
            [0, 10],
            [32, 8],
            [60, 2],
          ] as const
        )
          .map(([x, y], i) =>
            solid(disc(x, y, 6.5, ['#FFD23E', '#F2789F', '#7CFF6A'][i % 3]!), disc(x - 2, y - 2, 2, '#fff'), { border: 1.8 }),
          )
          .join('') +
        solid(
          box(-72, -34, 18, 22, 2, '#FFF8EA', 'transform="rotate(-14 -62 -22)"') +
            box(-54, -38, 18, 22, 2, '#FFE98A', 'transform="rotate(6 -46 -26)"'),
          line('M-68 -28l10 -3M-66 -22l8 -2M-50 -31h10M-50 -25h8', '#E8413C', 2.4),
          { border: 1.8 },
        ),
    ),
    on(
      'clawF',
      44,
      -40,
      solid(
        disc(0, 0, 13, '#8F8AA6') + path('M2 -8L40 -2V14L2 10Z', '#6A6588') + box(36, -6, 10, 24, 4, '#F2483C'),
        disc(-3, -4, 4, '#fff', 'opacity=".5"'),
      ),
      { turn: -6 },
    ),
  ]),
} satisfies Record<string, Figure>;
