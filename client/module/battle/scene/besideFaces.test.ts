/*
 * Tries `besideFaces` on three fighters of height 150, whose faces lie 81 above their feet, at
 * heights 81, -9 and -219.
 */
import type { BattleBaseModel } from '#client/module/battle/scene/BattleBaseModel';
import { besideFaces } from '#client/module/battle/scene/besideFaces';
import { expect, test } from 'vitest';

/** Their faces lie about 80 above their feet. */
const fighters = [[130, 0], [286, -90], [130, -300]].map(([x, y]) => ({ height: 150, getData: () => ({ initPos: { x, y, z: 0 } }) }) as BattleBaseModel);

// The reach is 40 + 30 = 70. From 150 the ways around the face at 130 lead to 60 and 200, and 200
// is nearer.
test.each([
  ['stays where no face is', 0, [0, 150], 0],
  ['goes the shorter way around a face', 150, [0, 150], 200],
  ['stays below a face and above the next', 130, [-150, -20], 130],
  ['finds the gap between two faces', 270, [-60, 90], 216],
  ['stays where every way leads out of sight', 290, [-60, 0], 290, 200],
])('what lies over the stage %s', (_what, x, [bottom, top], place, rim = 320) => {
  expect(besideFaces(fighters, { x, halfWidth: 40, bottom: bottom!, top: top! }, rim)).toBe(place);
});
