/*
 * Checks `measure` with small drawings, each beside the left, top, width and height that it should
 * get.
 */
import { box, disc, group, line, oval, within } from '#content/art/draw/shapes';
import { measure } from '#tools/art/measure';
import { expect, test } from 'vitest';

// In the second row the inner group puts the box at x 1 to 5 and y 0 to 10, before the outer one
// doubles it and lowers it by 10.
test.each([
  ['a line is as wide as its pen', line('M0 0V10', '#000', 4), [-2, -2, 4, 14]],
  ['places add up', group(group(box(0, 0, 10, 4, 0, '#fff'), { x: 5, turn: 90 }), { y: 10, scale: 2 }), [2, 10, 8, 20]],
  ['a turn around a point', box(10, 0, 10, 10, 0, '#fff', 'transform="rotate(90 10 10)"'), [10, 10, 10, 10]],
  ['what is cut off needs no room', disc(0, 0, 5, ['#fff', '#000']) + within('M0 0H1V1Z', oval(0, 0, 99, 99, '#000')), [-5, -5, 10, 10]],
  ['nothing', '', [0, 0, 0, 0]],
])('%s', (_, drawing, area) => {
  measure(drawing).forEach((value, i) => expect(value).toBeCloseTo(area[i]!, 1));
});
