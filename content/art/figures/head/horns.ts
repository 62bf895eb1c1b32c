/*
 * Holds horns, antlers, combs and other growths as functions that return SVG text, looked up by
 * name and called with the coat. Some are drawn once around 0, 0 and handed to `pair` with a
 * position, some are placed through `group`, and the rest use head coordinates directly. Rows of
 * similar parts come from small tables of numbers run through `each` or `map`. Later pieces cover
 * earlier ones, which hides joints and roots.
 */
import { shade } from '#content/art/draw/color';
import { solid } from '#content/art/draw/finish';
import { disc, each, type Fill, group, line, oval, path, star, svg } from '#content/art/draw/shapes';
import { BLUE, DARK, RED, YELLOW } from '#content/art/figures/colors';
import type { Coat } from '#content/art/figures/head/Coat';
import { flower, pair, shine, twinkle } from '#content/art/figures/pieces';

/**
 * The base lies near y 6, so the caller's shift sets where it meets the head: with y -38 it ends
 * at about -32. `color` may be one colour or a list, as the two callers at the end show.
 */
const tuft = (color: Fill, tip: string) =>
  solid(
    path(
      'M-14 6C-26 -8 -26 -24 -16 -34C-14 -22 -8 -16 -4 -14C-8 -30 0 -46 14 -52C10 -40 12 -28 12 -18C18 -24 26 -28 34 -26C26 -18 24 -4 14 6Z',
      color,
    ),
    path('M-6 4C-12 -8 -6 -14 2 -20C2 -10 10 -8 10 4Z', tip),
  );

/** What grows on heads. */
export const GROWN = {
  antlers: (coat) =>
    pair(
      solid(line('M0 6C6 -12 -2 -28 12 -50M3 -16C12 -18 20 -26 22 -36M2 -32C-6 -36 -10 -44 -9 -52', coat.horn, 8.5)),
      19,
      -36,
      10,
    ),
  // The third number is the size of the flower. Each is drawn at 0, 0 and then moved, so the size
  // does not change its place.
  blossoms: () =>
    each(
      [
        [-42, -82, 1.1],
        [-18, -84, 0.8],
        [-56, -62, 0.9],
        [40, -84, 1],
        [56, -62, 1.2],
        [17, -84, 0.7],
      ],
      (x, y, s) => group(solid(flower(0, 0, s), '', { border: 1.8 }), { x, y }),
    ),
  moose: () =>
    pair(
      solid(
        path(
          'M-4 6C6 0 12 -6 16 -14C8 -28 14 -50 28 -58L31 -42L43 -60L46 -42L60 -52L58 -34L72 -34C68 -12 48 2 26 4C14 6 6 12 -2 14Z',
          ['#D9A873', '#A8703F'],
        ),
        line('M20 -8C30 -16 40 -24 44 -36M24 -6C38 -10 50 -18 56 -26', '#8A5634', 3),
      ),
      22,
      -30,
    ),
  // Nest, bird and beak are painted in that order around their own origin, then moved up to the
  // right as one. The beak is a separate piece to get a thinner border.
  nest: () =>
    group(
      solid(
        path('M-22 0Q0 -10 22 0Q20 16 0 17Q-20 16 -22 0Z', '#B98A4A'),
        line('M-18 4L8 12M-8 2L18 8M-14 10L4 3', '#7A5428', 2.4),
      ) +
        solid(
          path('M-13 -2C-16 -18 -4 -26 6 -22C14 -20 18 -12 24 -10C18 -6 16 0 12 2Z', '#9A6A42'),
          oval(2, -8, 8, 6, '#F2DCC0') + disc(6, -16, 2.2, DARK),
        ) +
        solid(path('M13 -16L22 -13L13 -10Z', YELLOW), '', { border: 1.4 }),
      { x: 56, y: -78, scale: 0.9 },
    ),
  bull: () => pair(solid(path('M-8 8C8 10 20 -4 15 -26C32 -10 28 18 0 24Z', ['#FFFDF4', '#E0CFA8'])), 30, -34),
  ibex: () =>
    pair(
      solid(
        path('M-10 8C-16 -26 0 -58 38 -56C52 -54 56 -42 52 -32C44 -44 26 -38 18 -24C12 -12 12 0 10 8Z', ['#B98F6A', '#7A5540']),
        line('M-7 -10L11 -6M-2 -28L15 -18M10 -45L24 -31M30 -54L36 -41', '#5A3A2A', 3),
      ),
      18,
      -34,
      -4,
    ),
  // The glow goes first so that it lies behind the horn; the twinkle goes last, just above the tip
  // at 5, -66.
  unihorn: () =>
    shine(4, -66, 42) +
    solid(
      path('M-9 0Q0 5 11 0L5 -66Z', ['#FFFBE0', '#FFD24A', '#F0A02E']),
      line('M-7 -8L9 -14M-4 -23L8 -29M-1 -38L7 -43', '#D98A2A', 3),
    ) +
    twinkle(5, -70, 12),
  feelers: () =>
    pair(solid(line('M0 0C2 -20 8 -32 22 -38', DARK, 4) + disc(22, -39, 6, '#FFD24A'), '', { border: 1.6 }), 10, -38),
  sideFin: (coat) => solid(path('M-30 -34C-40 -62 -62 -72 -78 -68C-64 -52 -66 -32 -54 -10Z', shade(coat.fur, -0.12))),
  // The angles are degrees, and dividing by 57.3 turns them into radians. As y grows downwards,
  // negative angles point up. Each streak runs from 50 to 66 units out from the centre 0, -4: for
  // -150 it goes from about -43, -29 to -57, -37. The centre has to match that of the star, or the
  // streaks drift off its points.
  spines: (coat) =>
    solid(
      path(star(0, -4, 78, 15, 0.74, 0.1), coat.dark),
      [-150, -128, -106, -84, -62, -40]
        .map((a) =>
          line(
            svg`M${Math.cos(a / 57.3) * 50} ${Math.sin(a / 57.3) * 50 - 4}L${Math.cos(a / 57.3) * 66} ${Math.sin(a / 57.3) * 66 - 4}`,
            shade(coat.dark, 0.35),
            4,
          ),
        )
        .join(''),
    ),
  pins: () =>
    each(
      [
        [-140, RED],
        [-112, YELLOW],
        [-68, '#3DC7B0'],
        [-36, '#FF8AC0'],
        [-168, BLUE],
      ],
      (a, color) => {
        // A unit direction from the middle of the head, scaled for both ends and the bead. For
        // -140 it is about -0.77, -0.64, so the needle starts at -46, -39 and the bead, at 86
        // units, sits near -66, -55, covering the needle's end at 84.
        const x = Math.cos(a / 57.3),
          y = Math.sin(a / 57.3);
        return solid(line(svg`M${x * 60} ${y * 60}L${x * 84} ${y * 84}`, '#DDE6F2', 3) + disc(x * 86, y * 86, 6.5, color), '', {
          border: 1.6,
        });
      },
    ),
  comb: () => solid(path('M-20 -34C-30 -50 -18 -62 -8 -54C-8 -70 12 -72 12 -56C24 -62 32 -48 22 -34Z', '#F0443A')),
  wattle: () => solid(path('M-7 30C-14 46 -2 50 0 42C2 50 14 46 7 30Z', '#F0443A'), '', { border: 2 }),
  // The three stalks share the foot 2, -40 and fan out from there. Each eye is three discs, with
  // the white glint 2 units up and left of its centre.
  crown3: () =>
    each(
      [
        [-15, -66],
        [2, -74],
        [19, -66],
      ],
      (x, y) =>
        solid(
          line(`M2 -40L${x} ${y}`, '#0C7A78', 4) + disc(x, y, 8, '#22C7B0'),
          disc(x, y, 4, '#2D3FB0') + disc(x - 2, y - 2, 1.6, '#fff'),
        ),
    ),
  plume: (coat) => group(tuft(coat.plume, coat.plumeTip), { y: -38 }),
  // The same outline as the plume, a quarter larger and tilted, with a list of colours in place of
  // one.
  flame: () => group(tuft(['#FFE27A', '#FF8A2E', '#E8302A'], '#FFF1A8'), { y: -38, scale: 1.25, turn: -10 }),
} satisfies Record<string, (coat: Coat) => string>;
