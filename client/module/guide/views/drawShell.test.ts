import { drawShell } from '#client/module/guide/views/drawShell';
import { Drawing } from '#engine/Drawing';
import { expect, test, vi } from 'vitest';

const SCREEN = { left: -360, right: 360, top: 640, bottom: -640 };

/** Of a closed outline: what it runs around against its direction counts less than nothing. */
const sizeOf = (corners: readonly (readonly [number, number])[]): number =>
  corners.reduce((sum, [x, y], index) => {
    const [nextX, nextY] = corners[(index + 1) % corners.length]!;
    return sum + (nextX * y - x * nextY) / 2;
  }, 0);

test.each([
  ['in the middle', { x: 0, y: 0, width: 200, height: 100 }, 200 * 100],
  ['over the corner', { x: -330, y: -600, width: 120, height: 140 }, 90 * 110],
  ['over both edges', { x: 0, y: 610, width: 800, height: 100 }, 720 * 80],
])('all but the target is shaded, also %s', (_where, hole, bright) => {
  const area = vi.spyOn(Drawing.prototype, 'area').mockReturnValue();
  vi.spyOn(Drawing.prototype, 'clear').mockReturnValue();
  drawShell(Object.create(Drawing.prototype) as Drawing, SCREEN, hole);
  const shaded = sizeOf(area.mock.calls[0]![0]);
  // Its corners are round, and a hair of shade stays at the edge.
  expect(Math.abs(720 * 1280 - bright - shaded)).toBeLessThan(2000);
});
