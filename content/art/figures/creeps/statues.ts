/*
 * Draws a stone head, a boulder and a long-necked dinosaur as lists of parts for `creature`. A
 * list is made anew from the face it is given and runs from back to front, so moving an entry
 * changes what hides what. Parts at joint 0, 0 are drawn in the figure's own coordinates; the
 * others are drawn around their joint, as with the boulder, whose outline is centred on y -58.
 * Eyes come from `look`, but the stone head and the dinosaur switch its mouth off and draw their
 * own.
 */
import { INK, solid } from '#content/art/draw/finish';
import { disc, group, line, oval, path, star } from '#content/art/draw/shapes';
import { GOLD } from '#content/art/figures/colors';
import { creature, feet, on } from '#content/art/figures/creature';
import { acting } from '#content/art/figures/Face';
import type { Figure } from '#content/art/figures/Figure';
import { mouthOf } from '#content/art/figures/head/mouths';
import { look } from '#content/art/figures/look';
import { form, inked, spots } from '#content/art/figures/pieces';

/**
 * The moai's flat mouth is a carved slab made for him; any other mouth comes from `mouthOf`, moved
 * to 7, -60. Both sit inside `acting` under the name `mouth`, so the choice stays within one part,
 * and `look` must keep `mouth: false` or he would have two. On the rock, the goggles are pushed
 * up: their centres lie at y -30 while the face is placed at y 2, and they follow the strap so
 * that the lenses lie on it. The glints are reckoned from `x`, which keeps them in place on either
 * lens.
 */
export const STATUES = {
  /** Tell him a joke and one of you turns to stone. */
  moai: creature({ face: { mood: 'keen', mouth: 'flat' } }, (face) => [
    ...feet(16, { boot: '#8A5A3E', pants: '#C99A6A' }, -16, 0.75),
    on('clawB', -36, -34, solid(disc(0, 8, 12, '#C08A5A'))),
    on(
      'trunk',
      0,
      0,
      // Long ears hear every joke.
      solid(
        path('M-40 -96Q-58 -98 -58 -78L-54 -42Q-48 -34 -42 -42ZM42 -96Q60 -98 60 -78L56 -42Q50 -34 44 -42Z', '#D9A66E'),
        line('M-50 -82L-47 -54M52 -82L49 -54', '#A06A40', 3.4),
      ) +
        form(
          'M-36 -112Q0 -126 38 -112Q44 -92 42 -74L50 -46Q48 -12 0 -10Q-46 -12 -46 -40L-42 -74Q-44 -96 -36 -112Z',
          ['#FFE9BC', '#EFC488', '#C98F5A'],
          path('M-50 -34Q-30 -48 -18 -12H-50Z', '#5FB04A') +
            path('M54 -20Q40 -34 30 -10H54Z', '#5FB04A') +
            line('M28 -112L22 -100L30 -92M-36 -60L-27 -54', '#A06A40', 3),
        ) +
        path('M-38 -94Q4 -106 44 -94L42 -76Q4 -88 -36 -76Z', '#A8704A') +
        solid(path('M0 -88L-10 -50Q4 -40 23 -50L15 -88Z', ['#FFE3B0', '#E0AC70']), line('M-4 -52Q4 -46 16 -51', '#A06A40', 3)) +
        look(face, 7, -73, 1, { iris: '#2FA3C8', mouth: false, blush: false }) +
        acting(
          'mouth',
          face.mouth === 'flat'
            ? path('M-18 -34Q6 -43 32 -34Q30 -24 6 -24Q-16 -24 -18 -34Z', '#A8704A') + inked('M-19 -31Q6 -36 33 -31', 3.4)
            : group(mouthOf(face.mouth), { x: 7, y: -60 }),
        ),
    ),
    on(
      'top',
      2,
      -112,
      solid(
        path('M-34 4Q-40 -24 -28 -34Q2 -42 32 -34Q42 -24 36 4Q2 -6 -34 4Z', ['#D9694A', '#A8442F']),
        line('M-30 -14Q2 -24 34 -14', '#7F2F22', 3),
      ) +
        solid(
          oval(8, -46, 15, 11, '#5FB7E8') +
            disc(20, -56, 9, '#5FB7E8') +
            path('M28 -58L39 -54L28 -51Z', '#FFC02E') +
            path('M-4 -48L-22 -58L-14 -42Z', '#3D8FC8'),
          disc(22, -57, 2, INK),
        ),
    ),
    on('clawF', 44, -34, solid(disc(0, 8, 13, '#E8C08A'))),
  ]),
  /** Gathers no moss and looks at no road. */
  rock: creature({ face: { mood: 'fierce', mouth: 'teeth' } }, (face) => [
    on(
      'trail',
      -40,
      -70,
      solid(
        path('M8 -12C-20 -24 -36 -6 -60 -18C-56 -8 -62 0 -70 4C-48 12 -26 4 6 10Z', '#E2574A'),
        line('M0 -4C-20 -10 -34 2 -52 -4', '#A8303A', 3),
      ),
    ),
    on('clawB', -46, -44, solid(disc(-6, 6, 10, '#85858F') + disc(-14, 18, 14, '#9B9BA6'))),
    ...feet(18, { boot: '#3A3F5E', pants: '#85858F' }, -18, 0.85),
    on(
      'trunk',
      0,
      -58,
      form(
        'M-24 -48L22 -50L52 -28L60 10L36 44L-10 50L-48 34L-58 -6Z',
        '#B4AEBC',
        path('M-24 -48L22 -50L12 -32L-20 -28Z', '#DAD5E2') +
          path('M22 -50L52 -28L36 -18L12 -32Z', '#C8C2D2') +
          path('M-62 0L-42 10L-32 36L-48 40ZM60 10L44 16L28 46L44 42Z', '#8C8598') +
          line('M-36 -34L-28 -20L-38 -10M40 22L30 30L34 40', '#6E687C', 3.4),
      ) +
        look(face, 6, 2, 1.08, { iris: '#E8762B', blush: false }) +
        solid(path('M-57 -18Q4 -44 58 -18L59 -6Q4 -32 -58 -6Z', '#8A5634')) +
        [-16, 24]
          .map((x) =>
            solid(
              disc(x, -30, 16, GOLD),
              disc(x, -30, 11, '#8FE0FF') +
                path(`M${x - 8} -30L${x + 1} -39L${x + 5} -37L${x - 5} -25Z`, '#fff', 'opacity="0.8"'),
            ),
          )
          .join(''),
    ),
    on('clawF', 52, -46, solid(disc(4, 6, 10, '#9B9BA6') + disc(14, 16, 15, '#B4B4C0'))),
  ]),
  /** Needs three minutes to look down at you. */
  sauropod: creature({ face: { mood: 'closed', mouth: 'smile' }, size: 1.2 }, (face) => {
    // One leg around its joint, with three pale toes. It starts 30 above the joint, where the body
    // covers it, and its sole reaches about 23 below, so a joint at y -20 puts the foot at about y
    // 3.
    const post = (c: string) =>
      solid(path('M-14 -30H14L16 20Q0 26 -15 20Z', c), line('M-8 20v-5M1 21v-6M10 20v-5', '#FFF3DF', 4.5));
    // The head part includes the whole neck, and its joint at 20, -54 is the neck's base, so
    // turning it swings the neck too. It precedes the trunk, which hides that base. The blanket on
    // `trail` comes after the trunk to lie over the back. The glasses are two circles of radius 11
    // centred on x 5 and 34; their middle, 19.5, matches the 20 given to `look`, so move them
    // together. The beard is painted over the jaw, and the ink mouth has to follow it or it would
    // vanish beneath.
    return [
      on('tail', -44, -44, solid(path('M10 -22Q-30 -16 -50 10Q-60 24 -78 18Q-66 40 -42 30Q-14 22 12 18Z', '#17B868'))),
      on('legB', -36, -22, post('#0E8F4E')),
      on('legF', 20, -22, post('#0E8F4E')),
      on('legB', -16, -20, post('#17B868')),
      on('legF', 38, -20, post('#17B868')),
      on(
        'head',
        20,
        -54,
        form(
          'M-24 12Q-22 -30 -16 -64Q-20 -108 18 -110Q40 -110 58 -92Q66 -76 52 -68Q30 -62 18 -64Q16 -36 30 8Q0 26 -24 12Z',
          '#1FC774',
          path('M10 -66Q16 -30 30 10H14Q4 -30 10 -66Z', '#C5F5A8') +
            spots('#0F9A55', [
              [-12, -44, 5, 7],
              [-14, -22, 6, 8],
              [-6, -66, 4, 6],
            ]) +
            path('M20 -74Q44 -62 70 -80V-50H10Z', '#C5F5A8'),
        ) +
          look(face, 20, -88, 0.72, { iris: '#8A5634', big: 0.9, mouth: false, blush: false }) +
          line('M-6 -88a11 11 0 1 0 22 0a11 11 0 1 0 -22 0M23 -88a11 11 0 1 0 22 0a11 11 0 1 0 -22 0M16 -90H23', '#FFC02E', 3) +
          solid(path('M-8 -100Q2 -116 16 -104Q4 -104 -2 -96ZM24 -104Q36 -116 48 -98Q38 -104 28 -100Z', '#fff'), '', {
            border: 1.4,
          }) +
          disc(54, -86, 2, INK) +
          solid(
            path('M20 -70Q34 -62 54 -70Q64 -44 50 -20Q46 -28 42 -22Q38 -10 32 -12Q32 -24 26 -24Q16 -44 20 -70Z', '#fff'),
            line('M32 -58Q32 -42 36 -26M46 -60Q48 -46 46 -34', '#C9D4E8', 3),
          ) +
          line('M30 -70Q42 -66 54 -75', INK, 3),
      ),
      on(
        'trunk',
        0,
        0,
        form(
          'M-58 -40Q-58 -78 -4 -78Q50 -76 54 -42Q50 -22 -2 -22Q-56 -22 -58 -40Z',
          '#1FC774',
          oval(0, -18, 50, 14, '#C5F5A8') +
            spots('#0F9A55', [
              [-30, -60, 8, 6],
              [-10, -68, 7, 5],
              [-42, -46, 5],
            ]),
        ),
      ),
      on(
        'trail',
        -6,
        -70,
        solid(
          path('M-40 -4Q-6 -22 34 -2L30 24Q16 32 8 24Q-6 36 -20 25Q-32 32 -40 22Z', '#A8442A'),
          line('M-38 8Q-6 -6 32 10', '#FFC02E', 5) + path(star(-4, 16, 6, 5, 0.5), '#FFC02E'),
        ),
      ),
    ];
  }),
} satisfies Record<string, Figure>;
