/*
 * Makes a pair of very long legs for a given length, as a list of joint name, position and markup.
 * Each leg is put together from straight `bone` pieces and one `toes`.
 */
import { solid } from '#content/art/draw/finish';
import { box, group, path } from '#content/art/draw/shapes';
import type { Joint } from '#content/art/figures/Figure';

/**
 * A box that hangs straight down is turned onto the line between both points. From 0, 0 to 20, 50
 * it is 53.9 long and turned by atan2(-20, 50), about -21.8 degrees; the x difference is reversed
 * because a positive turn swings a hanging box to the left.
 */
const bone = (x1: number, y1: number, x2: number, y2: number) =>
  group(solid(box(-3.5, 0, 7, Math.hypot(x2 - x1, y2 - y1), 3.5, '#F2789F')), {
    x: x1,
    y: y1,
    turn: (Math.atan2(x1 - x2, y2 - y1) * 180) / Math.PI,
  });
const toes = (x: number, y: number, turn: number) =>
  group(solid(path('M-7 3Q0 -7 8 -4Q18 -3 20 3Z', '#E2557F')), { x, y, turn });

/** One long leg stands, the other is pulled up and kicks. */
export const stilt = (length: number): [bone: Joint, x: number, y: number, body: string][] => [
  ['legB', -4, 0, bone(0, 0, 0, length + 21) + toes(0, length + 22, 0)],
  ['legF', 9, 4, bone(0, 0, 20, length * 0.5) + bone(20, length * 0.5, 0, length * 0.9) + toes(0, length * 0.9, 40)],
];
