/*
 * Draws plants to hold, as SVG strings with the stalk passing through the grip at 0, 0. Stalks and
 * leaves are usually placed by their base points and then covered by whatever grows over them, so
 * the order of the pieces hides the joints.
 */
import { solid } from '#content/art/draw/finish';
import { across, box, disc, each, group, line, path } from '#content/art/draw/shapes';
import { RED, YELLOW } from '#content/art/figures/colors';
import { flower, leaf, stick } from '#content/art/figures/pieces';

/**
 * The key leaf below does not shadow the imported helper: calls to leaf inside these functions
 * still reach the import.
 */
export const PLANTS = {
  // Rows are x, y and turn. Every base lies within 8 of the centre, so the cane, 16 wide and
  // painted afterwards, hides where the leaves join.
  bamboo: () =>
    solid(
      each(
        [
          [6, -78, 74],
          [8, -64, 40],
          [-6, -52, -62],
          [-6, -70, -30],
          [5, -40, 98],
          [2, -92, 8],
        ],
        (x, y, turn) => leaf(x, y, turn, 1.1, '#4FA34B'),
      ),
    ) +
    solid(
      box(-8, -98, 16, 146, 6, across('#B6E07A', '#6FBF4A', '#4B9638')),
      line('M-8 -70H8M-8 -38H8M-8 -6H8M-8 24H8', '#3B7A2E', 3.5),
    ),
  // A single petal with its base at 0, 0 is turned and scaled for each row. The rows go from the
  // outside in, so the upright petal, 40 × 1.24 = 49.6 long, lies on top.
  lotus: () =>
    solid(line('M0 34C-4 6 4 -20 0 -46', '#4FA34B', 6) + leaf(0, -4, 72, 0.8) + leaf(0, 4, -70, 0.6)) +
    solid(
      each(
        [
          [-54, 1],
          [54, 1],
          [-28, 1.14],
          [28, 1.14],
          [0, 1.24],
        ],
        (turn, s) =>
          group(path('M0 0C-13 -12 -10 -30 0 -40C10 -30 13 -12 0 0Z', ['#FF8AB8', '#FFE6F0']), { y: -42, turn, scale: s }),
      ),
    ) +
    solid(disc(0, -50, 6, YELLOW), '', { border: 1.6 }),
  // The ribs spread from (0, -102) and stop 2 to 4 units short of the points where the scallops
  // meet, such as (-30, -64). Reshaping the lower edge means moving the rib ends.
  leafroof: () =>
    solid(line('M0 34C6 0 -4 -40 0 -86', '#4FA34B', 6.5)) +
    solid(
      path(
        'M-58 -72C-50 -108 -18 -116 0 -104C16 -116 52 -106 58 -72C46 -78 40 -70 30 -64C20 -72 10 -74 0 -66C-10 -74 -20 -72 -30 -64C-38 -72 -48 -78 -58 -72Z',
        ['#8FE06A', '#3F9A3E'],
      ),
      line(
        'M0 -102V-68M0 -102Q-24 -92 -30 -68M0 -102Q24 -92 30 -68M0 -102Q-40 -98 -54 -76M0 -102Q40 -98 54 -76',
        '#2F7A34',
        2.6,
      ),
    ),
  // The ribbon fits the wrapping: at y -10 the cone is about 10.2 wide on either side, and the
  // line runs from -10 to 10. The middle flower comes last and overlaps its neighbours.
  bouquet: () =>
    solid(
      path('M-16 -28L0 22L16 -28Z', '#E6F4D0') + leaf(-8, -26, -46, 1.1) + leaf(8, -26, 46, 1.1),
      line('M-10 -10H10', RED, 5),
    ) +
    solid(
      flower(-18, -38, 1.7, '#FF8AB8') + flower(17, -40, 1.7, '#8FB8FF', '#FFF6D9') + flower(0, -54, 1.9, '#FFB04A', RED),
      '',
      { border: 1.4 },
    ),
  // The outline mirrors about x 0, so a changed tooth needs its partner changed with the sign of x
  // flipped.
  leaf: () =>
    solid(
      stick(-16, 24, 6) +
        path(
          'M0 -16L-30 -22L-24 -32L-40 -46L-26 -48L-26 -64L-12 -56L0 -82L12 -56L26 -64L26 -48L40 -46L24 -32L30 -22Z',
          '#4FA34B',
        ),
      line('M0 -16V-66M0 -24L-24 -42M0 -24L24 -42', '#2F7A34', 3),
    ),
} satisfies Record<string, () => string>;
