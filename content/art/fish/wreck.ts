/*
 * Builds a record of drawn catches that the roster spreads into its own. Pirate, shark and coin
 * pass colours, marks and extras to fish(), while message, lobster and oyster assemble their
 * strings by hand from the shared shape helpers. Later shapes cover earlier ones, so a face or a
 * hat has to follow the surface on which it sits. The bottle and the claw stand apart because
 * their shapes are needed more than once.
 */
import { fish, gaze, type Fish } from '#content/art/fish/Fish';
import { INK, solid } from '#content/art/draw/finish';
import { box, disc, each, group, line, oval, path, within } from '#content/art/draw/shapes';

/**
 * The bottle, from its round bottom at the left to the neck, which ends at x 60. Both the glass
 * and the bounds of the letter come from this path. The cork starts at x 54 and so overlaps the
 * neck by 6.
 */
const glass = 'M-52 -22Q-56 0 -52 22Q-10 34 22 26Q34 20 44 12H60V-12H44Q34 -20 22 -26Q-10 -34 -52 -22Z';

/**
 * The claw grows from 0, 0, its joint, so the turn and scale of the outer group swing it around
 * that point. A scaleX of -1 mirrors it. The lobster takes one of each, the mirrored one turned to
 * 118 instead of 62 and a little smaller.
 */
const claw = (scaleX: number): string => group(
  solid(path('M0 0C-18 -6 -26 -30 -12 -46C-10 -34 -4 -28 4 -28C4 -38 10 -46 20 -48C30 -28 20 -4 0 0Z', ['#FF7A5A', '#C9283C']), line('M-10 -20Q0 -10 12 -20', '#fff', 3, 'opacity="0.4"')), { scaleX });

/**
 * Thin parts of the lobster are stroked twice on the same path, first wide in ink, then narrower
 * in colour: feelers of 6 under 3 keep a rim of 1.5 on both sides, legs of 8 under 4.4 one of 1.8.
 * A path changed in one stroke must be changed in the other. The square holes of 5.2 in the coins
 * are moved back by half, 2.6, to sit on the centre. Bottle, letter, cork and face share one
 * group, so the turn of -14 keeps them together.
 */
export const WRECK: Record<string, Fish> = {
  message: {
    body: group(
      solid(path(glass, ['#BFF5DC', '#5FB8A0']), within(glass, box(-34, -13, 58, 26, 5, '#FFF3D0') + line('M-26 -5H14M-26 4H4', '#B3784A', 3)) + line('M-42 -18Q-10 -26 18 -20', '#fff', 5, 'opacity="0.8"')) +
        solid(box(54, -10, 18, 20, 5, '#C98A5A'), '', { border: 2.2 }) + gaze(-36, -4, 8, 2) + gaze(-18, -4, 8, 2) + line('M-32 12Q-27 16 -21 12', INK, 3), { turn: -14 }),
  },

  pirate: fish({
    skin: ['#6FD0C8', '#2F8A9A'], fins: ['#FFB35A', '#E0703E'], eye: [44, -8, 8],
    marks: line('M-30 -50L-10 50M-10 -50L10 50', '#FFFFFF', 8, 'opacity="0.7"'),
    extra: line('M2 -30L42 4', INK, 4) + solid(oval(26, -8, 11, 12, '#3A2236'), '', { border: 1 }) +
      solid(path('M-18 -34C-24 -54 8 -72 30 -58C46 -50 52 -40 48 -30Q16 -44 -18 -34Z', ['#4A3A6A', '#2A1F44']), disc(20, -49, 6, '#fff') + line('M12 -40L28 -42', '#fff', 3)),
  }),

  lobster: {
    tail: solid(path('M14 -14C-6 -18 -20 -14 -24 -6L-38 -18Q-34 0 -38 18L-24 8C-20 16 -6 18 14 14Z', ['#FF7A5A', '#C9283C']), line('M-4 -14V14M-14 -12V12', '#8A1F35', 3)),
    body: line('M40 -10Q64 -40 50 -66M44 -6Q80 -28 78 -56', INK, 6) + line('M40 -10Q64 -40 50 -66M44 -6Q80 -28 78 -56', '#FF9A7A', 3) +
      line('M-10 20L-18 40M8 22L6 42M26 18L32 38', INK, 8) + line('M-10 20L-18 40M8 22L6 42M26 18L32 38', '#E0503E', 4.4) +
      solid(path('M52 0C46 -24 10 -30 -28 -22C-46 -16 -52 -8 -52 0C-52 10 -44 18 -28 22C10 30 46 24 52 0Z', ['#FF8A62', '#D8304A']), line('M-14 -24Q-24 0 -14 24M6 -26Q-4 0 6 26', '#A81F38', 4)) +
      gaze(34, -14, 8, 2) + gaze(50, -10, 7, 2) + line('M34 8Q44 12 50 6', INK, 3.4),
    fin: group(claw(1), { x: 56, y: 6, turn: 62, scale: 0.95 }) + group(claw(-1), { x: 26, y: 12, turn: 118, scale: 0.8 }),
  },

  oyster: {
    body: solid(path('M-58 2C-58 -34 -30 -54 2 -54C36 -54 60 -32 58 2Q0 -16 -58 2Z', ['#E0CFF0', '#8A74B0']), line('M2 -52V-8M-24 -46L-16 -6M28 -46L20 -6M-46 -30L-34 -2M48 -30L38 -2', '#6A5490', 4)) +
      path('M-54 2Q0 -18 54 2Q0 26 -54 2Z', '#3A2236') + gaze(-14, 2, 8, 2) + gaze(14, 2, 8, 2) +
      solid(path('M-58 8Q0 30 58 8C54 38 32 50 0 50C-34 50 -54 36 -58 8Z', ['#F4E8FF', '#A890C8']), line('M0 24V46M-24 22L-18 42M24 22L18 42', '#7A64A0', 4)) +
      solid(disc(40, -2, 9, '#FFFFFF'), disc(37, -5, 3, '#FFD0F0'), { border: 2 }),
  },

  shark: fish({
    shape: 'long', skin: ['#8FB0D8', '#4A6A9A'], fins: ['#7A9CC8', '#3F5F8C'], tail: 'moon', belly: '#F4FAFF', eye: [34, -7, 7], back: 'M10 -20C4 -44 -10 -58 -20 -62C-22 -44 -26 -30 -30 -16Z',
    mouth: path('M20 10Q44 20 60 4Q56 24 38 24Q24 22 20 10Z', '#7A1F35', `stroke="${INK}" stroke-width="2.4"`) + path('M26 12L30 18L34 13L39 19L43 14ZM46 12L50 17L54 9Z', '#fff'),
    extra: box(35, 12, 8, 8, 2, '#FFD25E', `stroke="${INK}" stroke-width="1.6"`) + line('M14 -12V12M8 -10V10M2 -8V8', '#2A4A7A', 3) +
      solid(path('M8 -24Q34 -40 58 -10Q66 6 60 20L52 24Q58 0 46 -12Q30 -26 12 -18Z', '#FFFFFF', 'opacity="0.95"'), line('M22 -24L28 -16M42 -16L36 -8', '#BFD4F0', 3), { border: 2 }),
  }),

  coin: fish({
    shape: 'round', skin: ['#FFF08A', '#F0A82A'], fins: ['#C98AE0', '#7A4AB0'], eye: [20, -10, 9],
    marks: each([[-36, -18], [-22, 0], [-38, 16], [-18, -34], [-18, 32], [-4, 16], [-4, -18]], (x, y) => disc(x, y, 9, '#FFE27A', 'stroke="#B3721A" stroke-width="2.6"') + box(x - 2.6, y - 2.6, 5.2, 5.2, 1, '#B3721A')),
    extra: path('M-4 -20Q20 -34 44 -14L40 2Q20 -10 0 -2Z', '#3A2236') + gaze(12, -11, 7, 2) + gaze(30, -9, 7, 2),
  }),
};
