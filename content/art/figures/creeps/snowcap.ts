/*
 * Draws a snowman and a mammoth from jointed parts, and a freezing face as a `fighter` with a
 * `ball` head. For the first two, `on` places a drawing around its joint, and the order of the
 * list decides what covers what. The freezing head instead relies on the slots of `ball`: shiver
 * lines behind, frost as marks on the skin, then the face, and finally the cap and icicles over
 * it. Expression reaches the drawings through `look`, while hats, tusks and scarves stay the same
 * in any mood.
 */
import { INK, solid } from '#content/art/draw/finish';
import { box, disc, group, line, oval, path } from '#content/art/draw/shapes';
import { creature, holding, on } from '#content/art/figures/creature';
import { ball, brim } from '#content/art/figures/creeps/shared';
import { fighter } from '#content/art/figures/fighter';
import type { Figure } from '#content/art/figures/Figure';
import { SKULLS } from '#content/art/figures/head/skulls';
import { look } from '#content/art/figures/look';
import { form, spots } from '#content/art/figures/pieces';

/**
 * The snowman's hats are stacked by hand in the head's own coordinates. The dark one rises from y
 * -30 to about -64, the blue one covers -62 to -90, and the band of the green one spans -94 to
 * -84, so each hides the top of the hat below. Change one height and the hats above have to move
 * as well. His scarf is in two parts: the loose end comes before the head, and the wrap comes
 * after it as a second `trunk` part, so that it covers the place where head and body meet.
 */
export const SNOWCAP = {
  /** Who takes his nose loses a hat. He has three by now. */
  snowman: creature({ face: { mood: 'keen', mouth: 'smirk' } }, (face) => [
    on('clawB', -34, -48, solid(line('M0 0L-24 -16M-16 -11L-18 -24M-18 -12L-30 -8', '#8A5634', 5))),
    on(
      'trunk',
      0,
      0,
      form(
        'M0 -62C32 -62 46 -46 46 -30C46 -8 28 -2 0 -2C-28 -2 -46 -8 -46 -30C-46 -46 -32 -62 0 -62Z',
        '#F7FAFF',
        oval(0, 0, 50, 14, '#C4D4F0'),
      ) +
        spots(INK, [
          [8, -40, 4],
          [9, -26, 4],
          [7, -12, 4],
        ]),
    ),
    on('trail', -20, -58, solid(path('M6 -4Q-26 -8 -34 18L-22 22L-18 16L-12 22Q-8 8 10 8Z', '#C8242A'))),
    on(
      'head',
      2,
      -84,
      form(SKULLS.round, '#FFFFFF', oval(0, 38, 50, 14, '#C4D4F0')) +
        look(face, 6, 0, 1.05, { iris: '#3D7FD9' }) +
        solid(path('M8 10Q2 18 10 24L52 22Z', '#FF8A2E'), line('M18 13l2 4M28 22l2 -4', '#D9622A', 2.4)) +
        group(brim(0, -30, 40, 30, '#3A3344', '#E8413C'), { turn: -4 }) +
        group(
          solid(
            path('M-30 -62Q-28 -90 0 -90Q28 -90 30 -62Z', '#3D7FD9') + path('M14 -68Q48 -70 58 -58Q40 -58 10 -62Z', '#2F5FB0'),
          ),
          { turn: 5 },
        ) +
        group(
          solid(
            path('M-22 -88Q-10 -124 28 -122Q16 -108 22 -88Z', '#4FA34B') +
              disc(30, -122, 7, '#fff') +
              box(-26, -94, 52, 10, 5, '#fff'),
          ),
          { turn: 2 },
        ),
      { scale: 0.82 },
    ),
    on(
      'trunk',
      0,
      -54,
      solid(
        path('M-30 -8Q0 6 32 -8Q36 2 28 8Q0 18 -28 8Q-34 2 -30 -8Z', '#E8413C'),
        line('M-16 2V10M0 5V13M16 2V10', '#FFD3C8', 4),
      ),
    ),
    ...holding('blowpipe', on('armF', 34, -44, solid(line('M0 -4L4 22', '#8A5634', 5)), { turn: -46 })),
  ]),
  /** Shivers so hard that they blame every avalanche on him. */
  'cold-face': fighter({
    face: { mood: 'hurt', mouth: 'teeth' },
    trade: 'mage',
    main: '#3D6FC8',
    trim: '#D8F0FF',
    fur: '#7FB4FF',
    weapon: 'icicle',
    head: ball('#7FB4FF', {
      marks: path('M-60 -50H60V-22L48 -6L40 -20L28 0L18 -22L4 -8L-8 -24L-20 -2L-30 -20L-42 -4L-60 -22Z', '#E4F5FF'),
      behind: solid(line('M-58 -22l-10 6l8 6M60 -20l10 6l-8 6', '#E4F5FF', 4), '', { border: 1 }),
      before:
        solid(
          path('M-46 -16Q-46 -58 0 -58Q46 -58 46 -16Q0 -34 -46 -16Z', '#C8453B') +
            disc(0, -62, 13, '#FFF3DF') +
            path('M-52 -12Q0 -38 52 -12L50 -26Q0 -50 -50 -26Z', '#FFF3DF'),
          line('M-24 -52Q-32 -42 -30 -34M0 -56V-42M24 -52Q32 -42 30 -34', '#8C2F39', 4),
        ) + solid(path('M-50 8L-46 34L-40 12ZM-42 20L-37 42L-32 24Z', '#D8F0FF'), '', { border: 1.6 }),
    }),
    // The hanging end belongs to the same shape as the wrap, so they share one outline; the red
    // stripes are details on top, the last one slanted to cross that end.
    before: () =>
      solid(
        path('M-28 -46Q0 -30 28 -46Q32 -32 24 -28Q0 -16 -24 -28Q-32 -32 -28 -46Z', '#F2B134') +
          path('M-22 -32L-14 -4L-2 -8L-8 -28Z', '#F2B134'),
        line('M-14 -34V-24M0 -30V-20M14 -34V-24M-17 -12L-6 -15', '#C8453B', 4),
      ),
  }),
  /** Slept ten thousand years and is still in a mood: a mountain of ice on the back, tusks to the ground. */
  mammoth: creature({ face: { mood: 'fierce', mouth: 'flat' }, size: 1.22 }, (face) => {
    // One leg drawn around its joint, with three pale toes. It reaches 34 above the joint so that
    // the shaggy coat can hide the upper end, and about 22.5 below it.
    const post = (c: string) =>
      solid(path('M-16 -34H16L15 20Q0 25 -15 20Z', c), line('M-8 19v-5M0 20v-6M8 19v-5', '#F3E3CF', 4.5));
    // Two dark legs come first and two lighter ones after, 22 and 24 further right and 2 lower,
    // which reads as a far and a near pair. With the joint at y -22 a near sole ends close to y 0,
    // the ground. `legB` and `legF` are each used twice, once per pair. The ice stands before the
    // trunk because its foot, at y -70, is sunk into a back that rises to -98. The head comes
    // last, and its own trunk and tusks cover the spot where `look` leaves out the mouth.
    return [
      on('tail', -64, -66, solid(line('M0 0Q-16 8 -14 26', '#7A4A36', 7) + disc(-14, 30, 7, '#4A2A24'))),
      on('legB', -44, -24, post('#6E4232')),
      on('legF', 6, -24, post('#6E4232')),
      on('legB', -22, -22, post('#93583F')),
      on('legF', 30, -22, post('#93583F')),
      on(
        'trail',
        -30,
        -88,
        solid(
          path('M-42 18L-32 -20L-20 -12L-4 -58L14 -26L24 -34L40 18Z', ['#FFFFFF', '#A9E2FF', '#5FA8EE']),
          path('M-4 -58L6 18H40L24 -34L14 -26Z', '#3D7FD9', 'opacity=".25"') +
            path('M-16 -22L-4 -58L10 -32L2 -26L-4 -34L-10 -22Z', '#fff'),
        ),
      ),
      on(
        'trunk',
        0,
        0,
        form(
          'M-72 -44Q-74 -96 -20 -98Q44 -100 50 -50Q50 -26 44 -16L34 -30L24 -14L14 -28L4 -14L-6 -28L-16 -14L-26 -28L-36 -14L-46 -28L-58 -18Q-70 -26 -72 -44Z',
          '#A5694F',
          line(
            'M-50 -70Q-56 -58 -50 -46M-26 -76Q-32 -62 -26 -50M-38 -50Q-42 -40 -36 -34M-10 -54Q-14 -44 -8 -38',
            '#7A4A36',
            4,
          ) + oval(-30, -90, 34, 7, '#fff', 'opacity=".22"'),
        ),
      ),
      on(
        'head',
        34,
        -84,
        solid(
          path('M-30 -24Q-66 -34 -70 2Q-66 30 -44 26Q-30 10 -26 -6Z', '#93583F'),
          path('M-36 -12Q-56 -18 -58 4Q-54 18 -44 16Q-36 6 -34 -4Z', '#E0AE98'),
        ) +
          form(
            'M-34 -8Q-40 -40 -18 -54Q-4 -72 18 -64Q44 -50 42 -8Q42 22 26 34Q4 42 -18 34Q-34 20 -34 -8Z',
            '#B87858',
            path('M-50 -80H60V-36L40 -24L34 -38L24 -24L14 -42L4 -26L-6 -42L-16 -24L-24 -38L-50 -16Z', '#6E3F30') +
              line('M-8 -62Q-10 -50 -4 -42M10 -66Q10 -54 16 -46', '#4F2A22', 3),
          ) +
          look(face, 8, -8, 0.94, { mouth: false, iris: '#5FB7E8' }) +
          solid(
            path('M-4 10Q-4 40 8 58Q22 74 44 66Q52 58 44 52Q32 56 26 46Q20 32 22 10Z', '#B87858'),
            line('M0 26Q10 30 20 26M4 40Q14 42 22 36M14 54Q22 52 26 46', '#7A4A36', 3),
          ) +
          solid(
            path('M-20 14Q-30 50 0 70Q36 82 60 42Q38 58 16 50Q-4 42 -4 14Z', '#FFF6E0'),
            path('M-24 40Q0 70 60 44Q38 84 0 70Z', '#C9A77A', 'opacity=".4"'),
          ) +
          solid(path('M24 14Q34 42 58 40Q74 32 74 8Q60 26 52 22Q42 18 40 8Z', '#FFF6E0')),
      ),
    ];
  }),
} satisfies Record<string, Figure>;
