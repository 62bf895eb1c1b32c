/*
 * Draws what streams out behind a figure, mostly towards negative x, from a start near the neck at
 * about y -45. The functions share one signature and are picked by key. Most take their colour
 * from `scarf` or `cape` in the dress and shade it for folds, while `washing` and `tape` have
 * fixed colours. Where a piece has several layers, the order of the joined strings decides what
 * lies in front.
 */
import { shade } from '#content/art/draw/color';
import { solid } from '#content/art/draw/finish';
import { each, group, line, oval, path } from '#content/art/draw/shapes';
import type { Dress } from '#content/art/figures/body/Dress';
import { YELLOW } from '#content/art/figures/colors';

/** The cloth that trails behind and tells the speed. */
export const CLOTHS = {
  // Two ends of one scarf: the shorter one is darkened and comes first, so it lies behind the
  // longer one and reads as its far side.
  scarf: (dress) =>
    solid(path('M-8 -42C-24 -32 -40 -34 -56 -14C-54 -6 -60 2 -66 8C-46 10 -28 -10 -8 -28Z', shade(dress.scarf, -0.2))) +
    solid(
      path('M-8 -47C-34 -54 -50 -38 -78 -50C-72 -40 -76 -34 -86 -28C-60 -20 -40 -30 -12 -32Z', dress.scarf),
      line('M-20 -42C-38 -44 -52 -33 -72 -39', shade(dress.scarf, -0.2), 2.5),
    ),
  // The pale strip reuses the cape's left edge, from -54 20 over -46 -18 to -18 -46. If that edge
  // is moved in one path only, the strip sticks out or leaves a gap.
  cape: (dress) =>
    solid(
      path('M-18 -46Q0 -52 18 -46Q26 -16 24 8Q-8 14 -22 22Q-34 14 -54 20Q-46 -18 -18 -46Z', dress.cape),
      path('M-16 -42Q-36 -12 -44 16L-54 20Q-46 -18 -18 -46Z', '#fff', 'opacity=".2"') +
        line('M-6 -40Q-18 -10 -24 16', shade(dress.cape, -0.25), 3),
    ),
  // The kelp she ties round herself to sleep, so that no current takes her.
  washing: () =>
    line('M-8 -38C-36 -30 -64 -40 -94 -56', '#fff', 3) +
    solid(
      group(path('M-15 0H15L24 12L16 18L13 13V34H-13V13L-16 18L-24 12Z', '#8FD0F5'), { x: -36, y: -33, turn: 8, scale: 0.9 }),
    ) +
    solid(group(path('M-7 0H7V20Q20 22 18 32H-2Q-8 28 -7 20Z', '#FF9EB8'), { x: -74, y: -45, turn: 20, scale: 0.9 }), '', {
      border: 2,
    }) +
    each(
      [
        [-46, -36],
        [-26, -35],
        [-76, -48],
      ],
      (x, y) => line(`M${x} ${y}v7`, YELLOW, 4),
    ),
  silk: (dress) =>
    solid(
      line(
        'M16 -44C-10 -76 -60 -70 -70 -38C-76 -14 -48 -10 -46 -28C-44 -44 -72 -40 -84 -16C-90 0 -78 14 -64 16',
        dress.scarf,
        9,
      ),
    ),
  // The marks follow the tape's curve by hand. Each is 7 long and starts 4 above its point, so the
  // one at -26 -42 runs from -46 to -39.
  tape: () =>
    solid(
      line('M-10 -42C-40 -46 -44 -22 -70 -34C-82 -38 -88 -28 -84 -20', '#FFE27A', 11),
      each(
        [
          [-26, -42],
          [-38, -36],
          [-50, -31],
          [-62, -32],
          [-74, -35],
        ],
        (x, y) => line(`M${x} ${y - 4}v7`, '#B3782A', 2.4),
      ),
    ),
  ragged: (dress) =>
    solid(
      path(
        'M-14 -48C-40 -54 -66 -30 -90 -38C-84 -28 -94 -20 -98 -10L-82 -14L-84 2L-66 -8L-62 10L-46 -4L-38 14C-22 4 -10 -10 -4 -30Z',
        dress.scarf,
      ),
      line('M-16 -42C-40 -40 -58 -24 -78 -24M-14 -36C-30 -28 -42 -14 -52 -6', shade(dress.scarf, -0.25), 3),
    ),
  // Five lines that fan out: at the neck they are 3 apart, from y -48 to -36, and at the far end 9
  // apart, from -78 to -42. The bends move down by 8 for each line, between those two, which keeps
  // the lines from crossing. The notes come afterwards, to lie on top, and each is drawn around 0,
  // 0 and then placed and scaled by its row.
  stave: (dress) =>
    solid(
      [0, 1, 2, 3, 4]
        .map((i) =>
          line(
            `M-14 ${-48 + i * 3}C-44 ${-84 + i * 8} -60 ${-44 + i * 8} -84 ${-74 + i * 9}C-92 ${-82 + i * 9} -98 ${-82 + i * 9} -104 ${-78 + i * 9}`,
            dress.scarf,
            3.6,
          ),
        )
        .join(''),
      '',
      { border: 2 },
    ) +
    each(
      [
        [-46, -46, 1],
        [-72, -42, 1.1],
        [-95, -64, 0.95],
      ],
      (x, y, s) =>
        group(
          solid(oval(0, 0, 7, 5.5, '#FFD24A') + line('M6 -1L7 -24C10 -18 16 -18 15 -10', '#FFD24A', 3.6), '', { border: 2 }),
          { x, y, scale: s },
        ),
    ),
} satisfies Record<string, (dress: Dress) => string>;
