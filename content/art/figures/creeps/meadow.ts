/*
 * Draws a mushroom, a many-footed bug and a pumpkin-headed warrior. The first two are lists of
 * parts for `creature`, where `on` ties a drawing to a named joint at a position; the parts are
 * listed from back to front. The pumpkin is a head function given to `fighter`, which gets the
 * rest of the figure as settings. In that head the stalk comes first, then the ribbed shell, a
 * glow that fades to nothing, and last the carved face, so the light seems to come from inside.
 */
import { solid } from '#content/art/draw/finish';
import { disc, line, oval, path, radiant, star } from '#content/art/draw/shapes';
import { dress } from '#content/art/figures/body/Dress';
import { leg } from '#content/art/figures/body/legs';
import { GOLD, STEEL } from '#content/art/figures/colors';
import { creature, feet, holding, on, stub } from '#content/art/figures/creature';
import type { Face } from '#content/art/figures/Face';
import { fighter } from '#content/art/figures/fighter';
import type { Figure } from '#content/art/figures/Figure';
import { SKULLS } from '#content/art/figures/head/skulls';
import { carved, look } from '#content/art/figures/look';
import { form, spots } from '#content/art/figures/pieces';

/**
 * The lower edge of the cap hangs to y -48 in the middle, while the stem ends at -66, so the cap
 * hides the top of the stem by 18. Raise one and the other has to follow, or a gap opens between
 * them.
 */
const CAP = 'M-62 -58Q-66 -124 0 -128Q66 -124 62 -58Q40 -48 0 -48Q-40 -48 -62 -58Z';

/**
 * Mirrored about x 0, with lobes that meet at x -22 and 22. The darker lines in the head start at
 * -26 and 26, close to those dents, so moving the dents means moving the lines too.
 */
const RIBS =
  'M-66 4C-68 -34 -40 -44 -22 -36C-10 -46 10 -46 22 -36C40 -44 68 -34 66 4C64 38 40 46 22 40C8 46 -8 46 -22 40C-40 46 -64 38 -66 4Z';

/** Nobody voted for him; the sash he sewed himself. */
const pumpkin = (face: Face) =>
  solid(
    path('M-6 -38Q-14 -60 -30 -66Q-8 -76 10 -58L10 -38Z', '#3F7A34') + path('M10 -44Q34 -72 54 -56Q44 -36 10 -40Z', '#5FB04A'),
  ) +
  form(
    RIBS,
    '#F5862A',
    line('M-26 -36Q-42 2 -26 42M26 -36Q42 2 26 42', '#C8541A', 5, 'opacity=".7"') +
      line('M-46 -34Q-62 2 -44 40M46 -34Q62 2 44 40', '#C8541A', 4, 'opacity=".55"') +
      oval(-30, -26, 18, 7, '#fff', 'opacity=".35"'),
  ) +
  disc(6, 12, 46, radiant('#FFE98A/.55', '#FFB02E/0')) +
  carved(face, 6, 0, 1.16, ['#FFF9C8', '#FFC02E'], { gap: 22, edge: '#7A1B1B' });

/**
 * The bug's tail is computed from rows of x, radius and colour. A segment's centre sits 0.9 of its
 * radius above y -16, so radius 13 reaches down to -14.7 and radius 21 to -13.9: nearly one ground
 * line. The rows go from small to large so that the bigger segment overlaps the one behind it. `i`
 * alternates `legB` and `legF` and also picks the boot colour, so a fourth row needs a fourth
 * boot.
 */
export const MEADOW = {
  /** Grows where others want to sit, and keeps the stool. */
  mushroom: creature({ face: { mood: 'wink', mouth: 'grin' } }, (face) => [
    on('armB', -32, -40, stub('#FFE9CE'), { turn: 40 }),
    ...feet(14, { boot: '#8C2F39' }, -20, 0.85),
    on(
      'trunk',
      0,
      0,
      form(
        'M-28 -66Q-46 -34 -36 -18Q0 -4 36 -18Q46 -34 28 -66Z',
        '#FFE9CE',
        path('M-50 -62H50V-50Q0 -40 -50 -50Z', '#D9A98A', 'opacity=".6"'),
      ) + look(face, 6, -38, 0.78, { iris: '#A8242A' }),
    ),
    on(
      'top',
      0,
      0,
      form(
        CAP,
        '#F0413D',
        spots('#FFF3DF', [
          [-34, -78, 13, 15],
          [4, -104, 17, 13],
          [44, -76, 10, 14],
          [8, -66, 9, 7],
          [-14, -130, 10],
        ]) + oval(-28, -112, 22, 7, '#fff', 'opacity=".3" transform="rotate(-28 -28 -112)"'),
      ),
    ),
    ...holding('stool', on('armF', 32, -40, stub('#FFE9CE'), { turn: -50 })),
  ]),
  /** So many feet that it arrives last, each in a boot of its own. */
  bug: creature({ face: { mood: 'closed', mouth: 'smile' } }, (face) => [
    ...(
      [
        [-66, 13, '#0C9C53'],
        [-46, 17, '#12C46B'],
        [-20, 21, '#0C9C53'],
      ] as const
    ).flatMap(([x, r, c], i) => [
      on(i % 2 ? 'legF' : 'legB', x - 4, -16, leg(dress({ main: c, boot: ['#F2B134', '#E5577F', '#3D7FD9'][i] })), {
        scale: 0.62,
      }),
      on(
        'tail',
        x,
        -16 - r * 0.9,
        solid(disc(0, 0, r, c), oval(-r * 0.2, -r * 0.5, r * 0.5, r * 0.25, '#fff', 'opacity=".35"')),
      ),
    ]),
    on('legB', 2, -18, leg(dress({ main: '#12C46B', boot: '#F2B134' })), { scale: 0.72 }),
    on('legF', 20, -18, leg(dress({ main: '#12C46B', boot: '#E5577F' })), { scale: 0.72 }),
    on('trunk', 8, -36, solid(oval(0, 0, 24, 25, '#12C46B'), oval(4, 6, 13, 15, '#B8F2C8'))),
    on(
      'head',
      12,
      -78,
      solid(
        line('M-14 -30Q-22 -56 -36 -52M16 -30Q24 -58 40 -54', '#0A7A44', 5) +
          disc(-37, -52, 6, '#FFC02E') +
          disc(41, -54, 6, '#FFC02E'),
      ) +
        form(SKULLS.round, '#12C46B', oval(0, 26, 40, 20, '#B8F2C8')) +
        look(face, 5, 2, 1, { iris: '#0A7A44' }) +
        solid(
          path('M-47 -8Q-50 -48 0 -50Q50 -48 47 -8Q0 -22 -47 -8Z', STEEL) + line('M48 -18L74 -24', '#6B3B22', 9),
          line('M-40 -20Q0 -32 40 -20', '#8C9FC0', 3) + disc(0, -34, 5, '#8C9FC0'),
        ),
      { scale: 0.82, turn: -4 },
    ),
    on(
      'clawF',
      30,
      -42,
      solid(
        path('M-6 26Q-32 -4 4 -34Q38 -6 10 26Q2 32 -6 26Z', '#7ED957'),
        line('M3 -26V26M3 -8L18 -16M3 -8L-12 -14M3 8L18 0M3 8L-12 2', '#2F9A3B', 3),
      ),
      { turn: 4 },
    ),
  ]),
  'jack-o-lantern': fighter({
    face: { mood: 'fierce', mouth: 'grin' },
    size: 1.24,
    trade: 'warrior',
    main: '#4A3B6B',
    trim: '#F2B134',
    fur: '#5FB04A',
    pants: '#33284E',
    boot: '#2A1F3A',
    cape: '#7A2A5A',
    trail: 'cape',
    weapon: 'candle',
    girth: 1.12,
    head: pumpkin,
    headSize: 1.06,
    // The sash runs down from left to right, and the rosette is pinned to its middle: at x 14 the
    // sash spans about y -22 to -3, hence the centre at -12. The ribbon tails precede the gold
    // disc so that it covers their upper ends.
    before: () =>
      solid(path('M-24 -42L-12 -47L28 -8L20 3Z', '#E8413C')) +
      solid(path('M8 -12L2 8L12 4L20 10L22 -8Z', '#FFC02E') + disc(14, -12, 9, GOLD), path(star(14, -12, 6, 5, 0.5), '#fff')),
  }),
} satisfies Record<string, Figure>;
