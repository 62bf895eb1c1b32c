/*
 * Maps names to functions that build SVG markup for things set on a head or in front of the eyes.
 * The shape helpers return strings, which are joined with + in paint order, so later pieces cover
 * earlier ones. Coordinates are the head's own, with y growing downward. The table type lets an
 * entry take a Coat, but these entries ignore it, which TypeScript accepts. worn.ts spreads the
 * table into WORN, where a key here replaces the same key from GROWN, HAIR or HATS and gives way
 * to one from COSTUMES.
 */
import { solid } from '#content/art/draw/finish';
import { box, disc, each, group, line, oval, path, ring, star } from '#content/art/draw/shapes';
import { BLUE, DARK, GOLD, RED, YELLOW } from '#content/art/figures/colors';
import type { Coat } from '#content/art/figures/head/Coat';
import { flower, pair } from '#content/art/figures/pieces';

/** Food and finery that ended up on a head. */
export const TOPPINGS = {
  // The second solid spans the cone's base line at y -28 and must come after it to cover that
  // edge. Each row's stroke is relative to its start: [-30, -30] draws from there to (-25, -27),
  // so moving a row moves the whole stroke.
  cone: () =>
    solid(
      path('M-34 -28L4 -112L38 -28Z', ['#F2B868', '#D98A42']),
      line('M-24 -52L26 -28M-14 -76L34 -46M-4 -98L22 -78M30 -52L-20 -28M20 -72L-30 -42M12 -94L-16 -72', '#B3682C', 2.6),
    ) +
    solid(
      path(
        'M-46 -24C-50 -42 -28 -48 -20 -40C-12 -50 6 -50 12 -40C22 -50 48 -42 46 -24C48 -12 38 -10 34 -18C30 -6 20 -8 18 -20C8 -26 -4 -26 -12 -20C-14 -2 -26 -4 -26 -18C-32 -8 -48 -10 -46 -24Z',
        '#FFE6F0',
      ),
      each(
        [
          [-30, -30, RED],
          [-6, -36, BLUE],
          [16, -30, YELLOW],
          [34, -32, '#5DB84E'],
        ],
        (x, y, color) => line(`M${x} ${y}l5 3`, color, 3.4),
      ),
    ),
  // The outline starts at (-4, -62) and ends at (-4, -56), so Z draws the last six units as the
  // left side of the stub on top.
  peel: () =>
    solid(
      path(
        'M-4 -62C-8 -70 2 -74 6 -68L8 -56C24 -54 46 -40 52 -14C40 -20 30 -28 22 -32C20 -24 16 -18 10 -14C8 -22 4 -30 0 -34C-14 -32 -34 -24 -46 -8C-46 -34 -26 -54 -4 -56Z',
        '#FFD83E',
      ),
      line('M4 -54C18 -48 32 -38 40 -26M-2 -54C-18 -48 -30 -36 -36 -26M4 -52L8 -28', '#D99A1E', 2.6),
    ),
  // The curve returns to its own starting point, so Z adds no visible edge. The rows hold only
  // positions; radius and colour are shared.
  foam: () =>
    solid(
      path(
        'M-46 -18C-56 -36 -40 -50 -28 -46C-24 -62 0 -66 8 -54C22 -64 46 -52 42 -38C54 -32 50 -14 40 -16C36 -4 24 -6 22 -18C12 -26 0 -26 -6 -18C-10 -2 -22 -6 -22 -18C-30 -10 -42 -8 -46 -18Z',
        '#FFF6E4',
      ),
      each(
        [
          [-22, -34],
          [6, -44],
          [26, -34],
        ],
        (x, y) => disc(x, y, 3.4, '#C98A52'),
      ),
    ),
  // The highlight's rotate takes an angle and then a pivot: -14 degrees about (-14, -34), which is
  // the oval's own centre. Move the oval and the pivot has to move with it, or it swings away. The
  // small piece in the group is drawn around 0, 0 and placed by x and y.
  spill: () =>
    solid(
      path(
        'M-46 -16C-50 -46 20 -58 44 -22C50 -12 44 0 38 -4C34 -14 28 -18 24 -18C22 -4 12 -4 12 -18C4 -24 -6 -24 -10 -20C-12 2 -26 2 -26 -16C-34 -22 -36 -14 -38 -6C-44 -2 -48 -8 -46 -16Z',
        '#FFC02E',
      ),
      oval(-14, -34, 12, 4, '#FFF3B0', 'transform="rotate(-14 -14 -34)"'),
    ) +
    group(
      solid(
        pair(oval(0, 0, 5, 8, '#E6F6FF'), 4, -10, 30) + oval(0, 0, 10, 7.5, '#FFD24A'),
        line('M-2 -6V6M3 -6V6', DARK, 3) + disc(-7, -1, 1.5, DARK),
        { border: 2 },
      ),
      { x: -46, y: -66, scale: 1.1 },
    ),
  // Both boxes are centred on 0, 0 (-13 to 13 by -5 to 5, and -4 to 4 both ways), so the turn
  // tilts them in place before the group sets them on the head.
  plaster: () =>
    group(solid(box(-13, -5, 26, 10, 4, '#F6D2A2'), box(-4, -4, 8, 8, 1, '#E0AE78'), { border: 1.6 }), {
      x: -20,
      y: -28,
      turn: -28,
    }),
  // The flower sits at 0, 0 and the group places it. The empty second argument is there so that
  // the border option lands third.
  rose: () => group(solid(flower(0, 0, 1.7, '#FF8AB8'), '', { border: 2 }), { x: -34, y: -32 }),
  // Rows are x, y, scale and colour. The inner pair is listed last, so it overlaps the outer pair,
  // and it is also higher (-41 against -30) and larger (1.3 against 1.1).
  wreath: () =>
    solid(
      each(
        [
          [-34, -30, 1.1, '#FF8AB8'],
          [34, -30, 1.1, '#8FB8FF'],
          [-13, -41, 1.3, '#FFF6D9'],
          [13, -41, 1.3, '#FFB04A'],
        ],
        (x, y, s, color) => flower(x, y, s, color, RED),
      ),
      '',
      { border: 2 },
    ),
  // The dots are placed relative to the star's centre at 0, 0, so star and dots turn together.
  // Shift the whole through the group's x and y, not through the rows.
  starfish: () =>
    group(
      solid(
        path(star(0, 0, 17, 5, 0.5), '#FF9A5A'),
        each(
          [
            [0, -8],
            [7, 3],
            [-7, 3],
            [0, 0],
          ],
          (x, y) => disc(x, y, 1.8, '#FFE3C4'),
        ),
      ),
      { x: 28, y: -34, turn: 14 },
    ),
  // Dark rings 3.4 wide go down first and gold ones 1.6 wide follow on the same circle, leaving
  // 0.9 of dark on either side. The bridge is drawn between the two passes, so the gold covers its
  // ends.
  specs: () =>
    ring(-20, 3, 17, '#3B2030', 3.4) +
    ring(20, 3, 17, '#3B2030', 3.4) +
    line('M-4 1Q0 -3 4 1', '#3B2030', 3.4) +
    ring(-20, 3, 17, '#FFD24A', 1.6) +
    ring(20, 3, 17, '#FFD24A', 1.6),
  // The same two-pass edging as in specs: 5 under 2.6 leaves 1.2 on either side. The cord starts
  // at (-34, 10), about 15.7 from the ring's centre, so it begins on the rim of radius 16.
  monocle: () =>
    ring(-20, 3, 16, '#8A5A12', 5) + ring(-20, 3, 16, '#FFD24A', 2.6) + line('M-34 10Q-44 24 -38 42', '#FFD24A', 2.4),
  // The strap comes first so that the lenses cover it. The glint is computed from x, so for -17 it
  // starts at (-24, -30) and follows its lens. The join keeps commas out of the markup, since
  // adding an array to a string would insert them.
  goggles: () =>
    solid(path('M-48 -24Q0 -42 48 -24L47 -15Q0 -32 -47 -15Z', '#6B3B22')) +
    [-17, 19]
      .map((x) =>
        solid(
          disc(x, -29, 14.5, GOLD),
          disc(x, -29, 9.5, '#8FE0FF') + path(`M${x - 7} -30L${x + 1} -37L${x + 4} -35L${x - 5} -25Z`, '#fff', 'opacity=".8"'),
        ),
      )
      .join(''),
} satisfies Record<string, (coat: Coat) => string>;
