import { GRIDS, rayCasting } from '#client/module/crystalTower/grids';
import { expect, test } from 'vitest';

const SQUARE = [{ x: 0, y: 0 }, { x: 10, y: 0 }, { x: 10, y: 10 }, { x: 0, y: 10 }];

test.each<[string, x: number, y: number, isInside: boolean]>([
  ['inside', 5, 5, true],
  ['beside', 11, 5, false],
  ['before', -1, 5, false],
  ['on a corner', 10, 10, true],
  ['on an upright edge', 0, 5, true],
  ['above', 5, 11, false],
])('a finger %s', (_where, x, y, isInside) => expect(rayCasting({ x, y }, SQUARE)).toBe(isInside));

test('each stand answers where its crystal floats, and leaves its corners to its neighbours', () => {
  for (const { reward, polygon } of GRIDS) expect([rayCasting(reward, polygon), rayCasting({ x: 130, y: -138 }, polygon)]).toEqual([true, false]);
});
