/*
 * Makes fighters out of three emoji faces: an entry gives `fighter` its colours, trade and weapon,
 * plus a `head` function that returns the drawing for the face it is handed. Two heads go through
 * `ball`, which supplies the skull and takes a face and a hat of their own; the clown draws his
 * skull himself. Drawings are strings joined with plus, so what stands later in a sum is painted
 * over what stands before it.
 */
import { INK, solid } from '#content/art/draw/finish';
import { box, disc, each, group, line, oval, path } from '#content/art/draw/shapes';
import { GOLD } from '#content/art/figures/colors';
import { ball, brim } from '#content/art/figures/creeps/shared';
import { acting, type Face } from '#content/art/figures/Face';
import { fighter } from '#content/art/figures/fighter';
import type { Figure } from '#content/art/figures/Figure';
import { SKULLS } from '#content/art/figures/head/skulls';
import { look } from '#content/art/figures/look';
import { form, spots } from '#content/art/figures/pieces';

/** His jokes are so cold that one freezes. */
const clown = (face: Face) => {
  // `x` is a side, -1 or 1, not a distance: it puts the tuft at -52 or 52 and, as `scaleX`,
  // mirrors it. The skull follows the tufts in the sum below and covers their inner edges.
  const tuft = (x: number) =>
    group(
      solid(
        each(
          [
            [0, 0, 22],
            [-14, 14, 17],
            [-12, -16, 16],
            [2, 22, 14],
          ],
          (a, b, r) => disc(a, b, r, '#5FB7E8'),
        ),
        spots('#BDE6FF', [
          [-6, -8, 6],
          [-16, 8, 5],
          [2, 12, 4],
        ]),
      ) + solid(path('M-22 24L-18 48L-12 28ZM-6 34L-2 60L6 32Z', '#D8F3FF'), '', { border: 1.8 }),
      { x: x * 52, y: -4, scaleX: x },
    );
  return (
    tuft(-1) +
    tuft(1) +
    form(
      SKULLS.round,
      '#FFFDFA',
      oval(-21, 2, 13, 22, '#5FB7E8') + oval(25, 2, 13, 22, '#5FB7E8') + oval(4, 30, 30, 14, '#F2483C'),
    ) +
    look(face, 5, 0, 1.02, { iris: '#3D7FD9', blush: false }) +
    solid(disc(5, 13, 9, '#F2483C'), disc(5 - 3, 10, 3, '#fff', 'opacity=".8"')) +
    solid(
      path('M-22 -36L8 -92L30 -34Q4 -46 -22 -36Z', '#8C44B8') + disc(9, -92, 9, '#FFC02E'),
      spots('#FFC02E', [
        [2, -56, 5],
        [14, -46, 4],
        [-6, -44, 3],
      ]),
    )
  );
};

/**
 * `satisfies` checks the entries against `Figure` yet keeps the exact keys in the type, which an
 * annotation as a record would lose.
 */
export const MARKET = {
  /** Understands only what jingles. */
  'money-mouth-face': fighter({
    face: { mood: 'happy', mouth: 'tongue' },
    trade: 'helper',
    main: '#3B8C4A',
    trim: '#FFD76A',
    fur: '#FFC53A',
    weapon: 'purse',
    head: ball('#FFC53A', {
      face: (face: Face) => {
        const x = 5;
        // In these three moods real eyes replace the coins, because the coins look the same
        // whatever the mood.
        const blind = ['hurt', 'out', 'fierce'].includes(face.mood);
        // Drawn around its own origin, then moved: with `x` at 5 the coins land at -15 and 25.
        const dollar = (at: number) =>
          group(
            solid(
              disc(0, 0, 13, GOLD),
              disc(0, 0, 9, '#FFE98A') + line('M4 -5Q-6 -9 -5 -3Q-3 0 2 1Q7 4 0 6Q-4 6 -6 4M0 -9V9', '#B36A0E', 2.2),
              { border: 1.8 },
            ),
            { x: at, y: -2 },
          );
        return (
          acting(
            'eyes',
            blind
              ? look(face, x, 0, 1.05, { mouth: false, still: true })
              : dollar(x - 20) +
                  dollar(x + 20) +
                  line(`M${x - 32} -20Q${x - 22} -27 ${x - 12} -20M${x + 12} -20Q${x + 22} -27 ${x + 32} -20`, INK, 3),
          ) +
          group(
            solid(path('M-24 16Q0 24 24 16Q22 28 0 29Q-22 28 -24 16Z', '#7A1B35')) +
              solid(
                path('M-14 21L16 19L20 46Q4 52 -8 46Z', '#8FD67A'),
                box(-8, 26, 21, 16, 2, '#5FB04A') + disc(3, 34, 5, '#E9FFD8'),
              ),
            { x },
          )
        );
      },
      before: solid(
        path('M-46 -22Q-44 -52 0 -54Q44 -52 46 -22Q0 -36 -46 -22Z', '#2F7A40') +
          path('M20 -32Q56 -34 70 -16Q50 -14 22 -20Z', '#2F7A40'),
        line('M-40 -28Q0 -42 40 -28', '#FFD76A', 4),
      ),
    }),
  }),
  /** Nobody knows him, not even his mother. */
  'disguised-face': fighter({
    face: { mood: 'keen', mouth: 'flat' },
    trade: 'assassin',
    main: '#B08A5A',
    trim: '#7A5634',
    fur: '#FFC53A',
    pants: '#5A4A3A',
    boot: '#2A2030',
    weapon: 'dagger',
    head: ball('#FFC53A', {
      face: (face: Face) => {
        const x = 6;
        const glass = (at: number) => solid(disc(at, 2, 17, '#E4F4FF'));
        // This group applies the shift of 6 once for the whole disguise, so `look` gets 0 as its
        // x. The lenses come first to put the eyes on top of the glass; nose and moustache come
        // after the eyes.
        return group(
          glass(-20) +
            glass(20) +
            look(face, 0, 1, 0.95, { mouth: false, blush: false }) +
            line('M-4 0Q0 -4 4 0', INK, 4) +
            solid(path('M-7 2Q-16 20 -10 26Q0 32 12 26Q16 20 7 2Z', '#FF9F7A')) +
            solid(
              path(
                'M0 28Q-12 18 -24 26Q-34 36 -44 24Q-44 46 -22 44Q-8 44 0 34Q8 44 22 44Q44 46 44 24Q34 36 24 26Q12 18 0 28Z',
                '#3A2A3A',
              ),
            ) +
            line('M-32 -19L-8 -17M8 -17L32 -19', '#3A2A3A', 7),
          { x },
        );
      },
      before: group(brim(0, -30, 46, 40, '#3A3344', '#C8453B'), { turn: -6 }),
    }),
    before: () => solid(path('M-24 -50L-30 -34L-6 -26L0 -36L6 -26L30 -34L24 -50Q0 -38 -24 -50Z', '#C9A26A')),
  }),
  'clown-face': fighter({
    face: { mood: 'happy', mouth: 'wide' },
    size: 1.2,
    trade: 'mage',
    main: '#E8413C',
    trim: '#FFE3B0',
    fur: '#FFFDFA',
    boot: '#F2B134',
    weapon: 'balloons',
    girth: 1.15,
    head: clown,
    low: -6,
    // Seven discs 12 apart run from x -36 to 36 and overlap, having radius 11. The y term lifts
    // the ends, -48.5 at `i` 0 against -44 at `i` 3, so the ruff sags in the middle. Odd ones are
    // yellow, which leaves both ends white.
    before: () =>
      solid(
        Array.from({ length: 7 }, (_, i) =>
          disc(-36 + i * 12, -44 + Math.abs(i - 3) * -1.5, 11, i % 2 ? '#FFC02E' : '#fff'),
        ).join(''),
      ) +
      spots('#5FB7E8', [
        [0, -22, 6],
        [0, -4, 6],
      ]),
  }),
} satisfies Record<string, Figure>;
