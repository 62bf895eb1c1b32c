/*
 * Draws loads for the back, around an origin between the shoulders, and adds the larger things
 * from `SURROUNDINGS` to the same table. A caller can therefore choose either sort by one key. As
 * the spread comes last, an entry there would replace one of the same name here. None of the
 * functions takes a dress, so the colours are fixed. Most loads lie at negative x, and long ones
 * are drawn upright first and then leaned by a `group`.
 */
import { solid } from '#content/art/draw/finish';
import { box, disc, each, group, line, oval, path, ring, star } from '#content/art/draw/shapes';
import { SURROUNDINGS } from '#content/art/figures/body/surroundings';
import { BLUE, CREAM, GOLD, RED, YELLOW } from '#content/art/figures/colors';
import { HELD } from '#content/art/figures/held/held';
import { glass, twinkle } from '#content/art/figures/pieces';

/** What is carried on the back; the shoulders lie at 0, 0. */
export const LUGGAGE = {
  // Drawn upright around its own middle, with the strings at x -2 and 2, and only then turned by
  // -24. Changes are easier to make in the upright coordinates than in the leaned result.
  cello: () =>
    group(
      solid(
        box(-5, -96, 10, 60, 3, '#5A2E2A') +
          disc(0, -98, 8, '#5A2E2A') +
          path(
            'M0 -44C22 -44 28 -28 19 -14C15 -8 16 -2 24 6C32 30 18 44 0 44C-18 44 -32 30 -24 6C-16 -2 -15 -8 -19 -14C-28 -28 -22 -44 0 -44Z',
            ['#E8803A', '#B8481F', '#7A2A1A'],
          ),
        box(-4, -40, 8, 34, 2, '#3A1F1A') +
          box(-10, 16, 20, 6, 2, '#3A1F1A') +
          line('M-2 -90V22M2 -90V22', '#FFF3D9', 1.4) +
          line('M-14 -6Q-9 2 -13 10M14 -6Q9 2 13 10', '#5A1F1A', 3),
      ),
      { x: -30, y: -6, turn: -24 },
    ),
  snowboard: () =>
    group(
      solid(
        box(-15, -78, 30, 132, 15, ['#FF8A5C', '#E2574A', '#3D78D9']),
        path(star(0, -46, 11, 6, 0.5), '#fff') + line('M-9 -14H9M-9 16H9', '#fff', 4),
      ),
      { x: -20, y: 2, turn: -20 },
    ),
  // The ribbons repeat the top and height of their parcels, -56 and 50, -10 and 34, so they end
  // flush with the edges. The lid follows in a second `solid` and rests on the upper parcel's top
  // at -56.
  parcels: () =>
    solid(
      box(-64, -56, 56, 50, 5, '#E0AE70') + box(-56, -10, 44, 34, 4, '#C98F52'),
      box(-42, -56, 12, 50, 0, '#F6D9A8') + box(-40, -10, 10, 34, 0, '#F6D9A8') + path('M-24 -24h10v10h-10Z', RED),
    ) + solid(path('M-64 -56L-52 -74H6L-8 -56Z', '#F0C48C'), '', { border: 2 }),
  // Reuses the violin that is held in the hand, only placed, turned and enlarged, so a change to
  // that drawing shows here too.
  violin: () => group(HELD.violin(), { x: -20, y: 2, turn: -38, scale: 1.12 }),
  // The pencil and the ruler end at the bag's upper edge: before the turn, the pencil's lower end
  // is at -40 + 34 - 28 = -34, which is where the bag begins. A move of the bag has to take both
  // along.
  satchel: () =>
    solid(box(-50, -34, 46, 50, 12, '#E2483D') + box(-46, -2, 30, 22, 6, '#C43530'), box(-36, -8, 10, 10, 3, GOLD)) +
    solid(
      group(box(-4, -40, 8, 34, 2, YELLOW) + path('M-4 -40L0 -52L4 -40Z', '#FFE3B0'), { x: -38, y: -28, turn: -14 }) +
        group(box(-5, -34, 10, 30, 2, '#8FD0F5'), { x: -22, y: -30, turn: 6 }),
    ),
  // The rim shares the centre -24, 2 with the shell and comes after it, which hides where the
  // spokes of the pattern run out at the edge.
  shell: () =>
    solid(
      oval(-24, 2, 56, 54, ['#5AC88A', '#0F8F5B', '#0A6A4A']),
      path(star(-30, 0, 22, 6, 0.98), '#E5C84A', 'opacity=".9"') +
        line('M-52 0L-78 0M-42 -20L-56 -44M-18 -20L-8 -46M-42 20L-56 44M-18 20L-8 46', '#0A5A40', 4.5),
    ) + solid(ring(-24, 2, 55, '#F2DC9A', 7), '', { border: 1.8 }),
  // Each row of the list is a hole: its centre and its radius.
  cheese: () =>
    solid(
      path('M-84 4L-72 -50L6 -78V4Z', ['#FFE27A', '#FFB92E']),
      each(
        [
          [-54, -24, 10],
          [-30, -48, 8],
          [-34, -10, 8],
          [-68, -8, 6],
        ],
        (x, y, r) => disc(x, y, r, '#D98A12'),
      ),
    ),
  // The water and the shine are details, painted over the glass; the red valve stands on top of
  // the bottle.
  tank: () =>
    solid(
      box(-46, -44, 34, 58, 14, glass(BLUE)) + box(-36, -54, 14, 12, 4, RED),
      path('M-46 -18Q-30 -26 -12 -18V2Q-14 12 -29 12Q-44 12 -46 2Z', '#2D84E0') +
        line('M-38 -34V-2', '#fff', 4, 'opacity=".7"'),
    ),
  // Every envelope and the fold drawn on it use the same place and turn, once among the shapes and
  // once among the details. If the two differ, the fold slides off its letter. The letters come
  // after the bag and so overlap its upper edge.
  letters: () =>
    solid(path('M-62 -14H-12V26H-62Z', '#8A5634') + path('M-64 -16H-10V4L-37 14L-64 4Z', '#A86A3C'), disc(-37, 8, 4.5, GOLD)) +
    solid(
      group(box(-13, -12, 26, 18, 2, '#fff'), { x: -50, y: -20, turn: -14 }) +
        group(box(-13, -12, 26, 18, 2, CREAM), { x: -28, y: -22, turn: 10 }),
      group(line('M-12 -11L0 -2L12 -11', RED, 2), { x: -50, y: -20, turn: -14 }) +
        group(line('M-12 -11L0 -2L12 -11', BLUE, 2), { x: -28, y: -22, turn: 10 }),
      { border: 1.8 },
    ),
  pillow: () =>
    group(
      solid(
        path('M-30 -22Q0 -16 30 -22Q24 0 30 22Q0 16 -30 22Q-24 0 -30 -22Z', '#FFF3E4'),
        line('M-22 -14Q0 -10 22 -14M-22 14Q0 10 22 14', '#8FD0F5', 3.4) + twinkle(0, 0, 8, '#8FD0F5'),
      ),
      { x: -36, y: 4, turn: -18, scale: 1.15 },
    ),
  ...SURROUNDINGS,
} satisfies Record<string, () => string>;
