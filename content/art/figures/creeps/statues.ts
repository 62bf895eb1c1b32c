import { INK, solid } from '#content/art/draw/finish';
import { box, disc, group, line, oval, path, star } from '#content/art/draw/shapes';
import { creature, feet, on } from '#content/art/figures/creature';
import { acting } from '#content/art/figures/Face';
import type { Figure } from '#content/art/figures/Figure';
import { mouthOf } from '#content/art/figures/head/mouths';
import { look } from '#content/art/figures/look';
import { form, inked, spots } from '#content/art/figures/pieces';

export const STATUES = {
  /** Tell him a joke and one of you turns to stone. */
  moai: creature({ face: { mood: 'closed', mouth: 'flat' } }, (face) => [
    ...feet(16, { boot: '#6A6A78', pants: '#8C8C94' }, -16, 0.75),
    on('clawB', -36, -34, solid(disc(0, 8, 12, '#83838F'))),
    on(
      'trunk',
      0,
      0,
      form(
        'M-34 -112Q0 -128 36 -112Q42 -92 40 -74L48 -46Q46 -12 0 -10Q-44 -12 -44 -40L-40 -74Q-42 -96 -34 -112Z',
        ['#B9BBC9', '#9496A6', '#777A8E'],
        path('M-50 -30Q-30 -44 -20 -12H-50Z', '#7FB24A', 'opacity=".85"') +
          line('M28 -112L22 -98L30 -90M-34 -60L-26 -54', '#6A6C80', 3),
      ) +
        path('M-36 -92Q4 -102 42 -92L40 -76Q4 -86 -34 -76Z', '#7A7C90') +
        solid(path('M0 -84L-7 -50Q4 -42 20 -50L14 -84Z', '#A6A8B8')) +
        look(face, 7, -72, 0.95, { iris: '#5F6A8A', big: 0.9, mouth: false, blush: false }) +
        acting(
          'mouth',
          face.mouth === 'flat'
            ? path('M-16 -34Q6 -42 30 -34Q28 -26 6 -26Q-14 -26 -16 -34Z', '#7A7C90') + inked('M-17 -32Q6 -36 31 -32', 3)
            : group(mouthOf(face.mouth), { x: 7, y: -60 }),
        ),
    ),
    on(
      'trail',
      10,
      -120,
      solid(
        oval(0, -10, 15, 11, '#5FB7E8') +
          disc(12, -20, 9, '#5FB7E8') +
          path('M20 -22L30 -18L20 -15Z', '#FFC02E') +
          path('M-12 -12L-28 -20L-22 -6Z', '#3D8FC8'),
        disc(14, -21, 2, INK),
      ),
    ),
    on('clawF', 42, -34, solid(disc(0, 8, 13, '#A6A8B8'))),
  ]),
  /** Gathers no moss and looks at no road. */
  rock: creature({ face: { mood: 'fierce', mouth: 'teeth' } }, (face) => [
    on('clawB', -46, -50, solid(disc(-6, 6, 10, '#85858F') + disc(-14, 18, 14, '#9B9BA6'))),
    ...feet(18, { boot: '#5A5A68', pants: '#85858F' }, -18, 0.8),
    on(
      'trunk',
      0,
      -56,
      form(
        'M-22 -48L20 -50L50 -26L56 10L34 42L-10 48L-46 32L-56 -6Z',
        '#A9A9B6',
        path('M-22 -48L20 -50L10 -34L-18 -30Z', '#CFCFDA') +
          path('M20 -50L50 -26L34 -18L10 -34Z', '#BDBDCA') +
          path('M-60 0L-40 10L-30 36L-46 40ZM56 10L40 16L26 44L40 46Z', '#85858F') +
          line('M-34 -34L-26 -20L-34 -12', '#74748A', 3),
      ) +
        look(face, 5, -4, 1.08, { iris: '#E8762B' }) +
        group(
          solid(box(-15, -6, 30, 12, 5, '#FFE3C2') + box(-6, -15, 12, 30, 5, '#FFE3C2'), disc(0, 0, 1.6, '#D9A278'), {
            border: 1.6,
          }),
          { x: 38, y: -30, turn: 24, scale: 0.8 },
        ),
    ),
    on('trunk', -56, -20, line('M0 0H-18M-4 -20H-28M0 -42H-16', '#fff', 5, 'opacity=".75"')),
    on('clawF', 50, -50, solid(disc(4, 6, 10, '#9B9BA6') + disc(14, 16, 15, '#B4B4C0'))),
  ]),
  /** Needs three minutes to look down at you. */
  sauropod: creature({ face: { mood: 'closed', mouth: 'smile' }, size: 1.2 }, (face) => {
    const post = (c: string) =>
      solid(path('M-14 -30H14L16 20Q0 26 -15 20Z', c), line('M-8 20v-5M1 21v-6M10 20v-5', '#FFF3DF', 4.5));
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
