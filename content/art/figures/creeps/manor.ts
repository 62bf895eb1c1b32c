/*
 * Draws a ghost, a spider and a vampire as SVG markup. The ghost and the spider are creatures
 * whose callbacks return parts on named bones; the vampire is a fighter with its own head function
 * and with cloak and neckcloth supplied as behind and before. Repeated things, such as flowers,
 * pegs and legs, are mapped from short lists of numbers, so adding one means adding an entry.
 * Details that sit on a face use the same offset as look: the vampire's nose is shifted by 5, and
 * the spider's glasses by 8 and 2. Change one and the other has to follow.
 */
import { INK, solid } from '#content/art/draw/finish';
import { box, disc, group, line, oval, path } from '#content/art/draw/shapes';
import { creature, holding, on, stub } from '#content/art/figures/creature';
import type { Face } from '#content/art/figures/Face';
import { fighter } from '#content/art/figures/fighter';
import type { Figure } from '#content/art/figures/Figure';
import { SKULLS } from '#content/art/figures/head/skulls';
import { look } from '#content/art/figures/look';
import { form, spots } from '#content/art/figures/pieces';

/** Drinks tomato juice only, and would die of shame if that came out. */
const count = (face: Face) =>
  solid(path('M-46 0L-74 -10L-50 20ZM46 0L72 -12L50 20Z', '#E4D9F0')) +
  form(
    'M0 -44C34 -44 50 -24 48 2C46 26 20 48 2 48C-18 48 -46 26 -48 2C-50 -24 -32 -44 0 -44Z',
    '#F0E6F7',
    path('M-60 -60H60V-8Q48 -26 30 -26L4 -6L-24 -26Q-44 -26 -60 -8Z', '#2B2038') +
      line('M-30 -46Q-10 -38 2 -14M34 -46Q14 -38 6 -14', '#5A4A78', 3),
  ) +
  look(face, 5, 4, 1, { iris: '#D1203F', blush: false }) +
  group(path('M-5 14Q0 9 5 14L3 18H-3Z', '#C9B0D9'), { x: 5 });

/**
 * Each flower on the ghost's hem is four petals and a centre. SVG applies the rightmost transform
 * first, so a petal is turned around 0 0 and only then moved to its flower: for x = 18 and 90
 * degrees its middle goes from 0 -4 to 4 0 and lands at 22 -8. With the two swapped, the flowers
 * would swing away around the origin. The four centres are 24 apart. The pegs are separate trunk
 * parts at -110, the height where the sheet's top edge lies, so they look clipped onto it.
 */
export const MANOR = {
  /** Fears nothing but washing day. */
  ghost: creature({ face: { mood: 'happy', mouth: 'ow' }, flies: true }, (face) => [
    on('trail', 0, -112, solid(line('M-62 -14Q0 16 66 -18', '#8A6A4A', 3.5), '', { border: 1.4 })),
    on('clawB', -36, -60, form('M6 -12Q-30 -10 -34 12Q-26 22 -14 14Q-4 22 8 12Z', '#E4E6F6'), { turn: 10 }),
    on('clawF', 40, -58, form('M-8 -12Q28 -12 34 8Q26 20 14 14Q2 22 -8 12Z', '#E4E6F6'), { turn: -20 }),
    on(
      'trunk',
      0,
      -6,
      form(
        'M-44 -6Q-50 -108 2 -110Q52 -108 48 -10Q54 2 62 4Q46 16 34 4Q22 18 10 5Q-4 18 -16 4Q-30 16 -44 4Q-56 12 -66 2Q-50 4 -44 -6Z',
        '#FBFBFF',
        path('M-70 -22Q0 -8 70 -22V30H-70Z', '#C9D4F5') +
          [-30, -6, 18, 42]
            .map(
              (x) =>
                [0, 90, 180, 270]
                  .map((a) => oval(0, -4, 2.6, 4, '#FF8FB0', `transform="translate(${x} -8) rotate(${a})"`))
                  .join('') + disc(x, -8, 2, '#FFC02E'),
            )
            .join('') +
          oval(-18, -96, 20, 7, '#fff'),
      ) +
        group(
          box(-11, -11, 22, 22, 3, '#7FB7E8') +
            line('M-11 -4H11M-11 4H11M-4 -11V11M4 -11V11', '#4F86C0', 1.6) +
            line('M-14 -8h5M-14 6h5M9 -8h5M9 6h5', INK, 2),
          { x: -28, y: -36, turn: -12 },
        ) +
        look(face, 10, -74, 1.1, { iris: '#7C5BD6' }),
    ),
    ...(
      [
        [-26, -16],
        [32, -18],
      ] as const
    ).map(([x, turn]) =>
      on('trunk', x, -110, solid(box(-4, -14, 8, 24, 3, '#E8B05A'), line('M0 0V9M-4 -4H4', '#8A5634', 2)), { turn: turn }),
    ),
  ]),
  /** Her pullovers are lovely. One just never gets out of them. */
  spider: creature({ face: { mood: 'calm', mouth: 'smile' } }, (face) => {
    // Draws one leg from the hip at 0 0 over a knee to the foot. The sign of reach picks the side,
    // and high sets the bend, with the knee at half of it: reach -44 and high 44 put the knee at
    // -44 -22 and the foot near -54.6 38. The foot's 38 is fixed, so legs mounted at the same
    // height stand on the same ground whatever their bend.
    const shank = (reach: number, high: number) =>
      solid(line(`M0 0Q${reach * 0.5} ${-high} ${reach} ${-high * 0.5}Q${reach * 1.16} 10 ${reach * 1.24} 38`, '#4A3F80', 6.5));
    // All legs are mounted at -40, which puts the feet at -2. The outer leg on one side shares its
    // bone with the inner leg on the other, so the legs move in crossed pairs. The loose thread of
    // the wool ends at 30 -37, close to the front arm's joint at 32 -34, so the ball and that arm
    // belong together when either is moved.
    return [
      ...(
        [
          [-44, 44, 'legB'],
          [-32, 24, 'legF'],
          [48, 44, 'legF'],
          [34, 22, 'legB'],
        ] as const
      ).map(([reach, high, bone]) => on(bone /*k0.3*/, reach < 0 ? -10 : 14, -40, shank(reach, high))),
      on(
        'tail',
        -18,
        -56,
        solid(
          disc(-10, -4, 33, '#5E5399'),
          path('M-22 -22Q-10 -34 2 -22L-6 -6L2 10Q-10 20 -22 10L-14 -6Z', '#F2789F') +
            oval(-26, -20, 7, 10, '#fff', 'opacity=".25" transform="rotate(40 -26 -20)"'),
        ),
      ),
      on('armB', -8, -38, stub('#4A3F80', 12, 8), { turn: -60 }),
      on(
        'trunk',
        8,
        -32,
        form(
          'M-26 -20Q0 -30 26 -20Q30 16 0 20Q-30 16 -26 -20Z',
          '#F2789F',
          line('M-30 -8L-20 -2L-10 -8L0 -2L10 -8L20 -2L30 -8M-30 4L-20 10L-10 4L0 10L10 4L20 10L30 4', '#FFF3DF', 4),
        ),
      ),
      on(
        'head',
        10,
        -82,
        solid(disc(-6, -50, 17, '#E4E1F2'), line('M-16 -52Q-6 -40 6 -54M-14 -60Q-4 -50 4 -62', '#A9A2CC', 2.6)) +
          form(
            SKULLS.round,
            '#7568B5',
            path('M-60 -50H60V-22Q36 -8 8 -28Q-20 -4 -60 -10Z', '#E4E1F2') + oval(4, 30, 28, 14, '#A79BDD'),
          ) +
          look(face, 8, 2, 1, { iris: '#5E5399' }) +
          group(
            line(
              'M-34 2a14 14 0 1 0 28 0a14 14 0 1 0 -28 0M6 2a14 14 0 1 0 28 0a14 14 0 1 0 -28 0M-6 0Q0 -5 6 0M34 -2L42 -8M-34 -2L-46 -8',
              '#FFC02E',
              3.4,
            ),
            { x: 8, y: 2 },
          ) +
          spots('#33264A', [
            [-18, -24, 3.4],
            [-8, -29, 2.6],
            [24, -27, 2.6],
            [34, -21, 3.4],
          ]),
        { scale: 0.82 },
      ),
      on(
        'trunk',
        50,
        -13,
        solid(disc(0, 0, 14, '#F2789F'), line('M-12 -6Q0 -12 10 -10M-14 2Q0 -6 14 -2M-10 10Q2 2 13 6', '#C8507F', 2.6)) +
          line('M-12 -8Q-24 -16 -20 -24', '#F2789F', 3),
      ),
      ...holding('needles', on('armF', 32, -34, stub('#4A3F80', 12, 8), { turn: -80 })),
    ];
  }),
  'man-vampire': fighter({
    face: { mood: 'keen', mouth: 'fangs' },
    size: 1.24,
    trade: 'assassin',
    main: '#5A1230',
    trim: '#FFC02E',
    fur: '#F0E6F7',
    sleeve: '#2B2038',
    pants: '#2B2038',
    boot: '#1F1830',
    weapon: 'juice',
    girth: 1.05,
    head: count,
    low: -2,
    // Both halves are written out by hand as mirror images around x 0, so a change to a point on
    // the left needs its twin on the right. The ribs end just inside the points of the hem: 58 8
    // against 58 10, and 90 -20 against 92 -18. Reshaping the hem means moving them as well.
    behind: () =>
      solid(
        path(
          'M-10 -54L-44 -86Q-50 -62 -44 -42Q-86 -58 -92 -18Q-76 -24 -68 -12Q-58 -8 -58 10Q-44 2 -34 14Q-14 2 0 16Q14 2 34 14Q44 2 58 10Q58 -8 68 -12Q76 -24 92 -18Q86 -58 44 -42Q50 -62 44 -86L10 -54Z',
          '#2B2038',
        ),
        path('M-12 -50L-38 -74Q-42 -54 -34 -36Q-16 -30 0 -36Q16 -30 34 -36Q42 -54 38 -74L12 -50Z', '#C81E4A') +
          line('M-44 -40Q-58 -26 -58 8M44 -40Q58 -26 58 8M-44 -40Q-74 -34 -90 -20M44 -40Q74 -34 90 -20', '#5A4A78', 3),
      ),
    // The red disc is added after the cloth and covers its upper middle, from -44.5 to -35.5,
    // where the folds meet.
    before: () => solid(path('M-9 -46H9L6 -30L10 -14L0 -20L-10 -14L-6 -30Z', '#fff')) + disc(0, -40, 4.5, '#E8322F'),
  }),
} satisfies Record<string, Figure>;
