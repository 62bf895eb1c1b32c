/*
 * Checks the frog's jumps: where a top holds, how points grow, that a recorded run replays to the
 * same score, and what a press in the air does. Setting and seed are fixed, so the blocks are the
 * same each time.
 */
import { holds, Jump, Shape, STAGE, type JumpSetting } from '#client/rules/runs/jump/Jump';
import { replay, Run, STEPS_PER_SECOND } from '#client/rules/runs/Run';
import { leap } from '#tools/games/frog';
import { expect, test } from 'vitest';

const SETTING: JumpSetting = [180, 1.4, 130, 84];

// A diamond adds the two shares, an ellipse their squares: 0.6 and 0.6 give 1.2 and 0.72. Exactly
// 1 still holds.
test.each([
  [Shape.Ellipse, 0.6, 0.6, true],
  [Shape.Diamond, 0.6, 0.6, false],
  [Shape.Diamond, 0.5, 0.5, true],
  [Shape.Ellipse, 1.01, 0, false],
])('on a top of the shape %i a landing %d a and %d b from the middle holds: %s', (shape, x, y, isThere) => {
  expect(holds({ shape, a: 120, b: 70 }, x * 120, -y * 70)).toBe(isThere);
});

test('who meets the middles scores more and more, every tenth brings a gift, a miss ends it, and the host comes to the same', () => {
  const run = new Run(new Jump(SETTING, 7));
  const points: number[] = [];
  for (let count = 0; count < STAGE; count++) {
    leap(run);
    points.push(run.game.points);
  }
  // 1 for landing and 2 for each middle in a row.
  expect(points.slice(0, 3)).toEqual([3, 5, 7]);
  expect(points.at(-1)).toBeGreaterThan(10);
  expect(run.game.passed).toBe(STAGE);
  leap(run, 0.5);
  expect([run.game.isOver, run.game.landing]).toEqual([true, 'missed']);
  const again = new Jump(SETTING, 7);
  expect(replay(again, run.record)).not.toBeNull();
  expect(again.score).toBe(run.game.score);
});

// Six steps gather 8.4, a hop of some 47 units that ends on the first block, so the run goes on.
// Landing clears the strength, and ten steps at 1.4 make 14 if still pressed.
test.each([[[1], 14], [[1, 0], 0]])('presses %j in the air have gathered %d ten steps after the landing', (presses, strength) => {
  const run = new Run(new Jump(SETTING, 7));
  const pass = (steps: number) => run.pass(steps / STEPS_PER_SECOND);
  run.act(1);
  pass(6);
  run.act(0);
  pass(10);
  for (const press of presses) run.act(press);
  do pass(1); while (run.game.flight);
  pass(10);
  expect(run.game.strength).toBeCloseTo(strength);
});
