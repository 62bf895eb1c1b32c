/*
 * Draws three figures as SVG text. Two are built limb by limb through creature, and the third is a
 * set of options for fighter with its own head and back piece. The limb lists are functions of the
 * face, so the expression is chosen when a figure is drawn, and look is what turns it into eyes
 * and mouth. Limb shapes are measured from the limb's own x, y. Inside one body string later
 * shapes cover earlier ones, so the order of the pieces matters.
 */
import { solid } from '#content/art/draw/finish';
import { box, disc, line, oval, path, svg } from '#content/art/draw/shapes';
import { creature, holding, on } from '#content/art/figures/creature';
import { skull } from '#content/art/figures/creeps/shared';
import type { Face } from '#content/art/figures/Face';
import { fighter } from '#content/art/figures/fighter';
import type { Figure } from '#content/art/figures/Figure';
import { look } from '#content/art/figures/look';
import { form, spots } from '#content/art/figures/pieces';

/** The ship has been down for a hundred years, his watch isn't over. */
const bones = (x1: number, y1: number, x2: number, y2: number, w = 11) =>
  line(`M${x1} ${y1}L${x2} ${y2}`, '#F3ECDC', w) +
  (
    [
      [x1, y1],
      [x2, y2],
    ] as const
  )
    .map(([x, y], i) => disc(x + (i ? 5 : -5), y - 5, w * 0.72, '#F3ECDC') + disc(x + (i ? 4 : -4), y + 6, w * 0.72, '#F3ECDC'))
    .join('');

/**
 * The satisfies check at the end tests each entry as a Figure yet keeps the exact keys for
 * callers. The squid's pen goes through holding, which returns two limbs and so needs the spread.
 * Its arm is armF at y -50 turned by -30, so the pen lands on the weapon bone at y -25 with a turn
 * of 36 + 30 = 66 degrees.
 */
export const BAY = {
  /** Sulks for three days over nothing; a blow makes it bigger. */
  blowfish: creature({ face: { mood: 'fierce', mouth: 'puff' }, flies: true }, (face) => [
    on(
      'tail',
      -48,
      -60,
      solid(
        path('M6 -8Q-20 -34 -34 -24Q-26 0 -34 22Q-18 30 6 10Z', '#E88A3A'),
        line('M-4 0H-24M-6 -8L-24 -16M-6 8L-24 14', '#B3612F', 2.6),
      ),
    ),
    on(
      'trunk',
      0,
      -62,
      solid(
        Array.from({ length: 16 }, (_, i) => {
          // Sixteen spikes stand 22.5 degrees apart. SVG y grows downwards, so i = 0 points right
          // and i = 4 points straight down.
          const a = (i / 16) * Math.PI * 2,
            x = Math.cos(a),
            y = Math.sin(a);
          // The base sits 7 to each side of the ray and the tip lies further out on it. For i = 0
          // this gives 48,7 to 68,0 to 48,-7. The body outline reaches about 54 by 50 and is added
          // after the spikes, so it hides their bases.
          return path(
            svg`M${x * 48 - y * 7} ${y * 46 + x * 7}L${x * 68} ${y * 65}L${x * 48 + y * 7} ${y * 46 - x * 7}Z`,
            '#FFE3B0',
          );
        }).join(''),
      ) +
        form(
          'M0 -50C34 -50 54 -28 54 2C54 34 32 50 0 50C-32 50 -54 34 -54 2C-54 -28 -34 -50 0 -50Z',
          '#F9A85A',
          path('M-60 10Q0 26 60 10V60H-60Z', '#FFF3DF') +
            spots('#E07F2E', [
              [-30, -28, 8, 5],
              [-10, -40, 6, 4],
              [26, -36, 7, 4],
              [-42, -8, 5],
            ]) +
            oval(-20, -38, 20, 7, '#fff', 'opacity=".35"'),
        ) +
        look(face, 8, -8, 1.05, { iris: '#2F9FB5' }),
    ),
    on(
      'clawF',
      30,
      -44,
      solid(path('M-4 -8Q14 -10 26 6Q18 18 4 16Q-8 8 -4 -8Z', '#E88A3A'), line('M4 0L16 8M2 6L10 13', '#B3612F', 2.4)),
      { turn: 10 },
    ),
  ]),
  /** Steals, and blots the account book afterwards. */
  squid: creature({ face: { mood: 'wink', mouth: 'smirk' } }, (face) => [
    ...(
      [
        [-28, 'tail', 24],
        [-12, 'legB', 8],
        [6, 'legF', -8],
        [24, 'tail', -26],
      ] as const
    ).map(([x, bone, rest], i) =>
      on(bone, x, -38, solid(line('M0 0Q-8 16 0 26Q6 34 -2 38', i % 2 ? '#E8409A' : '#C8307F', 13)), { turn: rest }),
    ),
    on(
      'clawB',
      -34,
      -50,
      solid(line('M0 0Q-16 8 -20 24', '#C8307F', 11)) +
        solid(
          box(-40, 20, 32, 38, 3, '#8A5634') + box(-36, 23, 26, 32, 2, '#FFF3DF'),
          line('M-32 31H-16M-32 38H-18', '#B9A080', 2.5) +
            path('M-28 40Q-12 34 -12 46Q-14 56 -24 50Q-34 52 -28 40Z', '#2B2344'),
          { border: 2 },
        ),
    ),
    on(
      'top',
      0,
      -70,
      solid(path('M-34 -44Q-66 -40 -62 -14Q-44 -10 -26 -22ZM34 -44Q66 -40 62 -14Q44 -10 26 -22Z', '#E8409A')) +
        form(
          'M-42 22Q-54 -24 -34 -44Q-10 -86 2 -86Q12 -86 36 -44Q54 -24 44 22Q0 42 -42 22Z',
          '#FF5FB0',
          spots('#FFB0D8', [
            [-12, -56, 7, 5],
            [12, -46, 5, 4],
            [-4, -36, 4, 3],
          ]) + path('M-60 -12Q-20 -24 0 -10Q20 -24 60 -12V12Q20 22 2 8Q-20 22 -60 12Z', '#2B2344'),
        ) +
        disc(-12, -1, 13, '#fff') +
        disc(28, -1, 13, '#fff') +
        look(face, 8, -3, 0.98, { iris: '#C8307F' }),
    ),
    ...holding('pen', on('armF', 34, -50, solid(line('M0 0Q14 6 10 22', '#E8409A', 11)), { turn: -30 })),
  ]),
  'skull-and-crossbones': fighter({
    face: { mood: 'fierce', mouth: 'grin' },
    size: 1.22,
    trade: 'warrior',
    main: '#7A1F3A',
    trim: '#FFC02E',
    fur: '#F3ECDC',
    pants: '#2F2A3A',
    boot: '#3A2430',
    cape: '#2F2A4A',
    trail: 'cape',
    weapon: 'flag',
    girth: 1.15,
    low: -6,
    // The two bones are mirror images that cross at 2,-63. The width of 15 replaces the default 11
    // and also sets the knobs, which get a radius of 15 * 0.72 = 10.8.
    behind: () => solid(bones(-58, -112, 62, -14, 15) + bones(62, -112, -58, -14, 15)),
    // Only the skull gets the face. The hat, its badge and the feather are the same for every
    // expression, and they come after the skull so that they cover its top.
    head: (face: Face) =>
      skull(face) +
      solid(
        path('M-60 -22Q-56 -60 -30 -60Q0 -88 32 -60Q58 -60 64 -20Q44 -36 2 -36Q-40 -36 -60 -22Z', '#33264A') +
          path('M-62 -18Q-40 -38 2 -38Q44 -38 66 -16L62 -26Q40 -46 2 -46Q-38 -46 -60 -28Z', '#FFC02E'),
        disc(2, -60, 8, '#F7F2E6') +
          disc(-1, -60, 2.2, '#33264A') +
          disc(5, -60, 2.2, '#33264A') +
          line('M-8 -50L12 -46M12 -50L-8 -46', '#F7F2E6', 2.6),
      ) +
      solid(path('M30 -62Q56 -96 76 -72Q60 -72 54 -62Q44 -50 36 -52Z', '#E8413C')),
  }),
} satisfies Record<string, Figure>;
