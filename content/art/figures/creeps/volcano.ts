/*
 * Draws the volcano creeps, creatures of flame and rock and one ball-headed fighter. The flame and
 * the panting mouth are made here because the shared pieces are combined with them in unusual
 * ways: the flame is stacked in three sizes to form a whole body, and the mouth takes the place of
 * the one look would draw. Bodies that are all trunk carry their face in the same limb, painted
 * after the body so that it stays visible. Limbs and shapes are listed from back to front.
 */
import { solid } from '#content/art/draw/finish';
import { disc, each, type Fill, group, line, oval, path } from '#content/art/draw/shapes';
import { creature, feet, on } from '#content/art/figures/creature';
import { ball } from '#content/art/figures/creeps/shared';
import { acting } from '#content/art/figures/Face';
import { fighter } from '#content/art/figures/fighter';
import type { Figure } from '#content/art/figures/Figure';
import { ASIDE } from '#content/art/figures/head/head';
import { look } from '#content/art/figures/look';
import { form, pair, spots } from '#content/art/figures/pieces';

/**
 * A closed flame standing on y -4 with its highest tip at -128 when s is 1 and y is 0. s acts on
 * the heights and on the 54 and 48 of the flanks, while the x of the tongues is fixed; y shifts
 * everything up or down. The smaller inner flames are therefore shrunk by the group around them,
 * which scales the outline evenly: 0.78 brings the tip to about -100.
 */
const flame = (s: number, c: Fill, y = 0) =>
  path(
    `M0 ${-128 * s + y}Q18 ${-104 * s + y} 22 ${-92 * s + y}Q34 ${-98 * s + y} 34 ${-112 * s + y}Q60 ${-78 * s + y} ${54 * s} ${-40 * s + y}Q${48 * s} ${-4 * s + y} 0 ${-4 * s + y}Q${-48 * s} ${-4 * s + y} ${-54 * s} ${-40 * s + y}Q-58 ${-72 * s + y} -34 ${-98 * s + y}Q-32 ${-84 * s + y} -22 ${-80 * s + y}Q-22 ${-106 * s + y} 0 ${-128 * s + y}Z`,
    c,
  );

/**
 * An open mouth with the tongue hanging down to y 72, far below the lip at 42. It depends on no
 * face, so it is built once. The coordinates are already those of the head, and it is used without
 * any shift.
 */
const PANTING =
  path('M-26 14Q6 6 38 14Q36 42 6 42Q-24 42 -26 14Z', '#5A1028') +
  solid(path('M-10 22Q6 16 22 22L24 56Q22 72 6 72Q-10 72 -12 56Z', '#FF8FB0'), line('M6 28V56', '#D9476A', 3.4));

/**
 * The fire's three layers go from red to pale yellow, each smaller than the last, so the outer
 * colours remain as a rim. In the volcano smoke and flames come before the trunk, and the crater
 * covers their lower ends. Its legs come from a pair of x values whose index picks the bone: 0
 * counts as false and gives legB at -26, 1 gives legF at 26. The green spots follow the face and
 * tint it at 60 percent.
 */
export const VOLCANO = {
  /** Warm-hearted. Too warm. */
  fire: creature({ face: { mood: 'happy', mouth: 'shout' } }, (face) => [
    on('clawB', -42, -44, solid(path('M8 10Q-22 6 -34 -22Q-22 -18 -20 -20Q-22 -30 -18 -38Q-2 -22 10 -10Z', '#FF7A1F'))),
    on('clawF', 42, -44, solid(path('M-8 10Q22 6 34 -22Q22 -18 20 -20Q22 -30 18 -38Q2 -22 -10 -10Z', '#FF9A2B'))),
    ...feet(13, { boot: '#8C2F39', pants: '#FF9A2B' }, -18, 0.75),
    on(
      'trunk',
      0,
      -4,
      solid(
        flame(1, ['#F2303A', '#FF6A1F', '#FF9A2B']),
        group(flame(1, '#FFC02E'), { y: -2, scale: 0.78 }) + group(flame(1, '#FFF0A0'), { y: -4, scale: 0.52 }),
        { light: 'litHead', border: 2.8 },
      ) + look(face, 6, -48, 1.08, { iris: '#E8413C' }),
    ),
  ]),
  /** Please hand him a glass of water, from a distance. */
  'hot-face': fighter({
    face: { mood: 'hurt', mouth: 'tongue' },
    trade: 'warrior',
    main: '#FFC02E',
    trim: '#fff',
    fur: '#FF7A4A',
    pants: '#3D9FC8',
    boot: '#F2B134',
    weapon: 'chili',
    head: ball(['#E8203A', '#FF4A3A', '#FFA04A'], {
      // It comes out of his ears.
      behind: pair(
        solid(
          path('M0 -5L32 -17V17L0 5Z', '#E4F2FF') +
            disc(38, -15, 13, '#fff') +
            disc(53, -2, 14, '#fff') +
            disc(38, 13, 12, '#fff') +
            disc(66, -20, 7, '#fff'),
          line('M6 0H26M34 4q8 8 16 0', '#9CC7E8', 4),
        ),
        38,
        -20,
        -48,
      ),
      // Mouth and eyes are drawn in two steps so that the mouth alone can be swapped. With the
      // resting tongue the panting mouth goes in, wrapped as the mouth part like any other; with a
      // shout, say, look draws its usual mouth with the eyes left out. The second call adds the
      // eyes and leaves out the mouth, or it would appear twice. Both calls need the same place
      // and the same 1.15, or eyes and mouth would no longer fit together.
      face: (now) =>
        (now.mouth === 'tongue' ? acting('mouth', PANTING) : look(now, ASIDE, -6, 1.15, { eyes: false })) +
        look(now, ASIDE, -6, 1.15, { mouth: false }),
    }),
  }),
  /** Ate something bad, and the whole mountain knows. */
  volcano: creature({ face: { mood: 'hurt', mouth: 'ow' }, size: 1.26 }, (face) => [
    on(
      'trail',
      4,
      -106,
      solid(
        each(
          [
            [-14, -30, 15],
            [12, -38, 19],
            [30, -22, 12],
            [-2, -16, 14],
          ],
          (x, y, r) => disc(x, y, r, '#8A6A8A'),
        ),
      ) +
        solid(
          path('M-22 6Q-30 -22 -38 -14Q-36 -36 -20 -26Q-8 -58 4 -28Q18 -52 24 -22Q40 -32 36 -8Q28 -14 24 6Z', [
            '#FFE98A',
            '#FF9A2B',
            '#F2303A',
          ]),
        ) +
        each(
          [
            [-52, -30, 7],
            [56, -40, 8],
            [40, -66, 5],
          ],
          (x, y, r) => solid(disc(x, y, r, '#5A3A4A'), disc(x - 1, y + 1, r * 0.5, '#FF8A1F')),
        ),
    ),
    on(
      'armB',
      -50,
      -42,
      solid(disc(-6, 6, 13, '#4E384F') + disc(-16, 22, 16, '#5F465F'), line('M-20 16l6 8l8 -2', '#FF8A1F', 3.4)),
      { turn: 6 },
    ),
    ...[-26, 26].map((x, i) =>
      on(i ? 'legF' : 'legB', x, -12, solid(path('M-18 -8H18L22 12H-20Z', '#3E2A3F'), line('M-6 -6l4 8l-4 8', '#FF8A1F', 3))),
    ),
    on(
      'trunk',
      0,
      0,
      form(
        'M-30 -108Q0 -98 34 -108Q42 -66 68 -16Q40 -2 0 -4Q-42 -2 -66 -16Q-40 -66 -30 -108Z',
        ['#7A5670', '#5A4058', '#3E2A3F'],
        path('M-40 -112H44L38 -88Q34 -66 28 -84Q22 -94 18 -80Q14 -56 6 -76Q0 -92 -8 -82Q-16 -66 -22 -86Q-28 -96 -34 -84Z', [
          '#FFE98A',
          '#FF8A1F',
        ]) +
          oval(6, -22, 40, 26, '#8A6A80') +
          line('M-50 -24l12 -10l6 10l12 -8M34 -24l8 -10l10 6', '#FF8A1F', 3.6),
      ) +
        look(face, 6, -62, 1.3, { iris: '#FF8A1F', lines: '#FFC04A', blush: false }) +
        spots(
          '#9EDB5A',
          [
            [-28, -38, 9, 6],
            [42, -40, 8, 6],
          ],
          'opacity=".6"',
        ),
    ),
    on(
      'armF',
      50,
      -42,
      solid(disc(6, 6, 13, '#5A4058') + disc(12, 22, 17, '#6E5268'), line('M6 14l6 8l10 -4', '#FF8A1F', 3.4)),
    ),
  ]),
} satisfies Record<string, Figure>;
