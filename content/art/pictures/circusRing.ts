/*
 * Draws a circus at night for a boss: the beam of light with strings of bulbs, the ring to stand
 * on, and speech bubbles with their tails. Most pieces are functions of one measure or fill, so
 * the export gets two versions of each from the same drawing. night() and ring() are separate
 * pictures, and FLOOR marks where the cone of light ends.
 */
import { under } from '#content/art/draw/compose';
import { INK, solid } from '#content/art/draw/finish';
import type { Picture } from '#content/art/draw/Picture';
import { box, disc, glow, line, oval, path, svg } from '#content/art/draw/shapes';
import { WIDTH } from '#content/art/scenes/air';
import { times } from '#content/art/scenes/chance';

/** Bosses show off at night, in the only light of a circus. */

const TALL = 640;
/** Where the light falls. */
const FLOOR = 580;
const COLORS = ['#FFE9A0', '#A8F0FF', '#FFB0D0'];

/**
 * The bulbs sit on the same quadratic curve that the cord draws. The control point lies twice the
 * sag below the middle, because such a curve goes only half the way to it: from y 8 to 16 with sag
 * 30 it is at 72, and the cord passes 42, which is 12 + 30. The half step in `at` keeps bulbs off
 * both ends, and `turn` shifts the colours so that two strings do not start alike.
 */
const bulbs = (from: [x: number, y: number], to: [x: number, y: number], sag: number, count: number, turn: number): string => {
  const [middle, low] = [(from[0] + to[0]) / 2, (from[1] + to[1]) / 2 + sag * 2];
  return line(svg`M${from[0]} ${from[1]}Q${middle} ${low} ${to[0]} ${to[1]}`, '#1A0F3E', 3.6) + times(count, (i) => {
    const at = (i + 0.5) / count;
    const [x, y] = [0, 1].map((axis) => (1 - at) ** 2 * from[axis]! + 2 * at * (1 - at) * [middle, low][axis]! + at ** 2 * to[axis]!) as [number, number];
    const color = COLORS[(i + turn) % COLORS.length]!;
    return glow(x, y + 5, 26, color, 0.8) + disc(x, y + 5, 6, '#FFFDF0', `stroke="${color}" stroke-width="2.4"`);
  });
};
/** `x`: of whoever is shown in it. */
const night = (x: number): Picture => ({
  width: WIDTH, height: TALL, density: 1.5,
  body: times(14, (i) => path(svg`M360 -90L${-420 + i * 120} ${TALL}H${-360 + i * 120}Z`, '#fff', 'opacity="0.05"')) +
    path(svg`M${x - 50} 0H${x + 50}L${x + 208} ${FLOOR}H${x - 208}Z`, ['#FFF0B0/0', '#FFF0B0/0.34/0.25', '#FFF0B0/0.2']) + glow(x, 440, 300, '#FFC07A', 0.7) +
    bulbs([-10, 8], [340, 16], 30, 9, 0) + bulbs([330, 16], [730, 66], 14, 11, 1),
});
/**
 * Only the width changes; the heights of the ovals are fixed, so a wider ring looks flatter. The
 * side shows as the strip between 54 and 68.
 */
const ring = (width: number): Picture => ({
  width, height: 116, density: 1.5,
  body: solid(path(svg`M5 54V68A${width / 2 - 5} 43 0 0 0 ${width - 5} 68V54Z`, ['#D9485C', '#9A2448']) + oval(width / 2, 52, width / 2 - 5, 45, ['#FFE9C0', '#EBAE6C']),
    oval(width / 2, 48, width / 2 - 42, 31, 'none', 'stroke="#fff" stroke-width="5" opacity="0.55"'), { border: 4 }),
});
/** What a boss boasts; the next one does so in gold. */
const boast = (fill: readonly [string, string]): Picture => ({
  width: 72, height: 76, insets: [30, 30, 30, 34],
  body: box(1, 5, 70, 71, 24, INK) + box(1, 1, 70, 70, 24, INK) + box(4.5, 4.5, 63, 63, 20, fill) + box(18, 8, 36, 4, 2, '#fff', 'opacity="0.8"'),
});
/**
 * The path stays open on the right, so no ink is drawn where the tail meets its bubble.
 */
const tail = (fill: string): Picture => ({
  width: 44, height: 40, body: path('M44 4L4 22L44 37', fill, `stroke="${INK}" stroke-width="3.6" stroke-linejoin="round"`),
});

/**
 * The `_done` versions move the light from 222 to 360 and widen the ring to 690. Each tail has a
 * flat colour from between the two of its bubble.
 */
export const CIRCUS_RING = under('activity/new_ui/stages/', {
  night: night(222), night_done: night(360), ring: ring(440), ring_done: ring(690), boast: boast(['#FFFFFF', '#DDD0F8']), boast_next: boast(['#FFF6C0', '#FFD05A']), tail: tail('#EFE8FC'), tail_next: tail('#FFE58E'),
});
