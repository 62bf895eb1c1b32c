/*
 * Draws signs and reading matter as SVG markup: calling an entry joins shape strings and returns
 * the result, and the entries keep no state of their own. Later strings paint over earlier ones,
 * so the order of the + terms decides what covers what. In a solid call the first argument carries
 * the body and the second the marks on it. Coordinates run around 0,0 with y growing downward, so
 * the tops have negative y.
 */
import { INK, solid } from '#content/art/draw/finish';
import { box, disc, group, line, path, star } from '#content/art/draw/shapes';
import { CREAM, GOLD, RED, YELLOW } from '#content/art/figures/colors';
import { paw, shine, spots, stick, twinkle } from '#content/art/figures/pieces';

/** What is waved or read. */
export const SIGNS = {
  // The cloth comes first so that the pole covers its edge at x 4, and the top piece comes last to
  // cover the pole's end. The cream mark is drawn around 0,0 and moved as a whole to 30,-58, about
  // the middle of the cloth.
  banner: () =>
    solid(
      path('M4 -78C24 -88 38 -66 60 -76L54 -56L62 -38C40 -28 24 -48 4 -38Z', RED),
      group(
        path('M0 -3C6 -3 12 4 10 9C8 13 4 12 0 12C-4 12 -8 13 -10 9C-12 4 -6 -3 0 -3Z', CREAM) +
          disc(-10, -5, 3.4, CREAM) +
          disc(-3.5, -10, 3.6, CREAM) +
          disc(4.5, -10, 3.6, CREAM) +
          disc(11, -5, 3.4, CREAM),
        { x: 30, y: -58, scale: 0.95 },
      ),
    ) +
    solid(stick(-86, 38)) +
    solid(
      path(
        'M-5 -84H5V-98C14 -98 16 -108 8 -112C6 -118 0 -116 0 -112C0 -116 -6 -118 -8 -112C-16 -108 -14 -98 -5 -98Z',
        '#FFF6E4',
      ),
    ),
  // T mirrors the control point before it: after Q24 -100 44 -90 the next one falls on 64,-80,
  // which gives the cloth its wave. The eyes repeat the cloth's colour to look like holes, so the
  // two must change together.
  flag: () =>
    solid(stick(-92, 34)) +
    solid(
      path('M4 -92Q24 -100 44 -90T84 -92L74 -70L84 -50Q64 -42 44 -50T4 -50Z', '#2F2A3A'),
      disc(38, -74, 10, '#fff') +
        box(33, -67, 10, 7, 2, '#fff') +
        disc(34, -74, 2.8, '#2F2A3A') +
        disc(42, -74, 2.8, '#2F2A3A') +
        line('M26 -60L50 -54M50 -60L26 -54', '#fff', 3),
    ),
  /** "Extinct" crossed out; thrown like a spear. */
  protest: () =>
    solid(stick(-40, 30, 6)) +
    solid(
      box(-28, -84, 56, 44, 5, '#FFF8EA'),
      path('M0 -76C13 -76 15 -46 0 -46C-15 -46 -13 -76 0 -76Z', '#8FC7E8') +
        spots('#fff', [
          [-4, -64, 3],
          [5, -58, 2.4],
        ]) +
        line('M-6 -70L2 -62L-3 -56L4 -50', INK, 2.2) +
        line('M-18 -78L18 -46', '#E8322F', 6),
    ),
  // At x 20 the cloth runs from about y -87 to -58, so a paw at -72 sits midway between its edges.
  pennant: () => solid(stick(-92, 34, 6)) + solid(path('M3 -92L62 -74L3 -52Z', '#F2483C'), paw(20, -72, 1.1, '#fff')),
  // The ribs turn about 0,0 and are 56 long, which keeps them inside the outer arc, whose top lies
  // near y -59. The last disc covers the point where they meet.
  fan: () =>
    solid(
      path('M0 4L-50 -34A62 62 0 0 1 50 -34Z', ['#FF7A5A', '#C42A3A']) + path('M0 6L-26 -18A34 34 0 0 1 26 -18Z', GOLD),
      [-42, -21, 0, 21, 42]
        .map((turn) =>
          group(line('M0 0V-56', '#FFE98A', 2.4) + disc(0, -48, 5.5, '#FFE98A') + disc(0, -48, 2.8, '#2D3FB0'), { turn }),
        )
        .join(''),
    ) + solid(disc(0, 4, 5, GOLD) + line('M0 10C-4 18 2 22 -2 32', YELLOW, 3.5)),
  // The shine comes first to stay behind the book, and the twinkles stand outside the scaled group
  // so that 0.9 does not shrink them.
  book: () =>
    shine(0, -16, 54) +
    group(
      solid(path('M0 -4Q-22 -16 -44 -8V-52Q-22 -62 0 -48Q22 -62 44 -52V-8Q22 -16 0 -4Z', '#2C3F78')) +
        solid(
          path('M0 -9Q-20 -20 -39 -13V-54Q-20 -62 0 -50Q20 -62 39 -54V-13Q20 -20 0 -9Z', '#FFF6DC'),
          line('M0 -50V-9', '#D9BE8A', 2.6) +
            line('M-32 -46Q-20 -50 -8 -44M-32 -36Q-20 -40 -8 -34M-32 -26Q-20 -30 -8 -24', '#7C8FD0', 3) +
            path(star(20, -34, 11, 5, 0.48), '#F2A52E'),
        ) +
        solid(path('M8 -52H16V-66L12 -70L8 -66Z', RED), '', { border: 1.6 }),
      { x: 4, y: 14, scale: 0.9 },
    ) +
    group(twinkle(36, -56, 9, '#FFF3A8') + twinkle(10, -70, 7, '#FFF3A8'), {}),
  storybook: () =>
    solid(
      path('M0 6Q-20 -6 -40 2V-38Q-20 -46 0 -34Q20 -46 40 -38V2Q20 -6 0 6Z', '#3E5FA8') +
        path('M0 0Q-18 -11 -35 -4V-42Q-18 -50 0 -38Q18 -50 35 -42V-4Q18 -11 0 0Z', '#FFF8EA'),
      line('M0 -38V0M-28 -34Q-18 -38 -8 -32M-28 -24Q-18 -28 -8 -22M-28 -14Q-18 -18 -8 -12', '#C9B08A', 2.4) +
        paw(18, -24, 1.1, '#F2A33C'),
    ) +
    twinkle(30, -60, 7, '#FFE98A') +
    twinkle(6, -56, 5, '#FFE98A'),
  pen: () =>
    solid(
      path('M-4 10L-3 -20Q-22 -40 -10 -74Q10 -66 12 -42Q10 -28 3 -20L4 10L0 24Z', '#fff'),
      line('M0 16Q0 -30 -6 -62M-14 -44L-3 -34M9 -46L-1 -36', '#B9A8D9', 2),
    ),
} satisfies Record<string, () => string>;
