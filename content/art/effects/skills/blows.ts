/*
 * Describes strikes as stacks of timed layers, looked up by the name of the blow. Most entries
 * begin with `hit`, a shared mix of flash, opening circle and flying chips, and add the mark of
 * their own weapon. `bite` and `peck` do without it, because their impact comes later or in
 * several places. The helpers for layers set up common movements; where none fits, the keys and
 * fades are written out by hand.
 */
import { drawn, flung, opening, pop, scattered, type Layer } from '#content/art/effects/skills/layers';
import { ARC, burst, CHIPS, circle, CRACK, cut, JAW, outlined, PUFF, TWINKLE } from '#content/art/effects/skills/marks';

/**
 * Where bodies and weapons meet. Everything is drawn for a target that looks to the right: the blow comes from there, and
 * what breaks off flies to the left.
 */
const hit = (size = 0.62, chips = 6): Layer[] => [
  pop(burst(), { size, turn: 12 }),
  opening(circle('#FFF1C9'), { size: size * 1.9 }),
  ...scattered(CHIPS, chips, [110, 280], { reach: 120 * size + 40, falls: 50, size: 0.9 }),
];

/**
 * `hit` derives its pieces from one size: for `punch`, 0.8 gives a circle of 1.52 and chips that
 * reach 120 * 0.8 + 40 = 136. In `bite` the lower jaw is the same part turned by 180, and that
 * turn is repeated in each key so that it does not swing back. The jaws close at 0.08 s, and chips
 * and circle start at 0.07 s to meet them. `peck` strikes three times, 0.09 s apart, with one chip
 * each. The lists are built once on loading and shared, so users should not change them.
 */
export const BLOWS: Record<string, Layer[]> = {
  punch: [...hit(0.8, 7), pop(outlined('oncoming-fist', 74), { from: 1.6, stays: 0.12 })],
  claws: [
    ...hit(0.42),
    ...[-32, 0, 32].map((x, i) =>
      drawn(cut(186, 19, '#FF6A1F', 22), { at: i * 0.03, turn: 122, x: x + 48, y: -78 + i * 6, seconds: 0.38 }),
    ),
  ],
  slash: [
    ...hit(0.46, 5),
    {
      part: ARC,
      keys: [
        [0, { x: 34, turn: 250, scaleX: 0.75, scaleY: 0.75 }, 'out'],
        [0.07, { x: 24, turn: 196, scaleX: 1, scaleY: 1 }],
        [0.26, { x: 14, turn: 178, scaleX: 1.06, scaleY: 0.9 }],
      ],
      fade: [
        [0, 1, 'line'],
        [0.13, 1, 'line'],
        [0.26, 0],
      ],
    },
  ],
  bite: [
    {
      part: JAW,
      keys: [
        [0, { y: -52 }, 'in'],
        [0.08, { y: -12, scaleY: 0.9 }],
        [0.13, { y: -16 }],
        [0.3, { y: -16 }],
      ],
      fade: [
        [0, 1, 'line'],
        [0.2, 1, 'line'],
        [0.32, 0],
      ],
    },
    {
      part: JAW,
      keys: [
        [0, { y: 52, turn: 180 }, 'in'],
        [0.08, { y: 14, turn: 180, scaleY: 0.9 }],
        [0.13, { y: 18, turn: 180 }],
        [0.3, { y: 18, turn: 180 }],
      ],
      fade: [
        [0, 1, 'line'],
        [0.2, 1, 'line'],
        [0.32, 0],
      ],
    },
    ...scattered(CHIPS, 6, [0, 360], { at: 0.07, reach: 100 }),
    opening(circle('#FFF1C9'), { at: 0.07, size: 1 }),
  ],
  stab: [
    ...hit(0.42, 4),
    drawn(cut(230, 17, '#FF8A1F'), { x: 120, turn: 180, seconds: 0.3 }),
    pop(TWINKLE, { at: 0.05, size: 1.4 }),
  ],
  peck: [0, 0.09, 0.18].flatMap((at, i) => [
    pop(burst(), { at, size: 0.3, x: [14, -16, 2][i]!, y: [-20, 2, 20][i]!, stays: 0.03 }),
    flung(CHIPS[i]!, { at, angle: 160 + i * 40, reach: 80 }),
  ]),
  butt: [...hit(0.95, 8), ...[200, 180, 160].map((angle) => flung(TWINKLE, { angle, reach: 130, falls: 0 }))],
  slam: [
    pop(CRACK, { y: 56, stays: 0.25, size: 0.9 }),
    ...scattered([PUFF], 6, [-10, 190], { reach: 110, falls: -20, start: { y: 50 }, spin: 0 }),
    ...hit(0.7, 5),
  ],
  lash: [...hit(0.45, 5), drawn(cut(220, 20, '#FF6A3A', 80), { x: 104, y: -12, turn: 170, seconds: 0.34 })],
  pinch: [
    ...hit(0.4, 5),
    drawn(cut(120, 14, '#F0502E', 44), { x: 44, y: -60, turn: 118, seconds: 0.32 }),
    drawn(cut(120, 14, '#F0502E', -44), { x: -44, y: -60, turn: 62, seconds: 0.32 }),
  ],
};
