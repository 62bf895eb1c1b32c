/*
 * Draws two wide pictures, a counter with coins and a strip of lamplight, and exports them by
 * path. Neither depends on the other.
 */
import { outlined } from '#content/art/draw/compose';
import { solid } from '#content/art/draw/finish';
import type { Picture } from '#content/art/draw/Picture';
import { box, disc, glow, group, line, oval } from '#content/art/draw/shapes';
import { garland } from '#content/art/scenes/borders';
import { between, times } from '#content/art/scenes/chance';

/** Whoever changes money does it at night, by lamplight: what is left of the festivals on one side, coins on the other. */

const coin = (y: number): string => solid(oval(0, y, 26, 9, ['#FFF0A0', '#FFC02E']) + oval(0, y - 1, 17, 5, 'none', 'stroke="#D98A1A" stroke-width="2.4"'), '', { border: 2.6 });
/**
 * Coins are stacked from the bottom up, each 9 higher and painted over the last. The lowest lies
 * at 138, the upper edge of the counter, so five coins end at 102.
 */
const pile = (x: number, count: number): string => group(times(count, (i) => coin(-i * 9)), { x, y: 138 });

/**
 * The dark strip comes after the front and its grooves, so that the shadow under the top falls on
 * both.
 */
const counter: Picture = {
  width: 720, height: 260,
  body: solid(box(-12, 138, 744, 26, 9, ['#FFD9A0', '#C8824A']), line('M0 146H720', '#fff', 3, 'opacity="0.4"'), { border: 4 }) +
    box(-12, 164, 744, 110, 0, ['#9A5440', '#5A2A3E']) + times(9, (i) => line(`M${i * 84 + 24} 168V260`, '#3A1A30', 3, 'opacity="0.4"')) + box(-12, 164, 744, 12, 0, '#2A1030', 'opacity="0.35"') +
    outlined('game-die', 54, { x: 50, y: 114, turn: -8 }) + outlined('carrot', 58, { x: 110, y: 114, turn: 18 }) +
    outlined('balance-scale', 124, { x: 214, y: 86 }) + pile(516, 3) + pile(570, 5) + pile(690, 4),
};

/**
 * There is no backdrop, so whatever lies behind shows through. Stretched by 1.9, the glow reaches
 * 380 to each side of 420 and runs past the right edge.
 */
const night: Picture = {
  width: 720, height: 420,
  body: group(glow(0, 0, 200, '#FFC46A', 0.85), { x: 420, y: 210, scaleX: 1.9 }) + times(22, (i) => disc(between(i, 3, 20, 700), between(i, 5, 100, 320), between(i, 7, 1.4, 3.4), '#FFE9A8', 'opacity="0.7"')) +
    garland([-10, 150], [730, 150], 26, 9, 0.7),
};

export const CHANGER: Record<string, Picture> = {
  'activity/new_ui/89/counter': counter,
  'activity/new_ui/89/night': night,
};
