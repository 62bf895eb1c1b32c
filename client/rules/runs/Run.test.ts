/*
 * Plays a snake through `Run`, then feeds the record to `replay` on a fresh game of the same map
 * and seed. Both must end alike, since a record holds only the acts and the steps between them.
 */
import { replay, Run } from '#client/rules/runs/Run';
import { Snake } from '#client/rules/runs/snake/Snake';
import { atan2, cos, sin } from '#client/rules/runs/steadyMath';
import { expect, test } from 'vitest';

const MAP = { width: 1440, height: 1920, seconds: 20, buns: 6, obstacles: 8, cannons: 3, barrels: 2, isSolid: false, goal: 0 };
const begin = () => new Snake(MAP, 7);

/** Round and round, at the pace of a slow phone. */
function played(): Run<Snake> {
  const run = new Run(begin());
  for (let frame = 0; !run.game.isOver; frame++) {
    if (frame % 5 === 0) run.act((frame * 3) % 64);
    // These frames are worth 1.86 and 3 steps; what is left over waits for the next frame.
    run.pass(frame % 2 ? 0.031 : 0.05);
  }
  return run;
}

test('a record leads to the same end, and one that was tampered with to another one or to none', () => {
  const { game, record, seconds } = played();
  const again = begin();
  expect([replay(again, record), again.score, again.head]).toEqual([seconds, game.score, game.head]);
  expect(again.segments).toEqual(game.segments);

  const slower = begin();
  // The first act comes before any step, so its wait is 0. Waits are relative: 30 here delays all
  // later acts too.
  replay(slower, record.replace(/^\d+/, '30'));
  expect(slower.head).not.toEqual(game.head);
  // Something done after the end, and what is no record at all.
  for (const wrong of [`${record};9999 1`, 'x', '1', '1 2;', '1 2;;1 2', '-1 2', '1 2.5', '1 1e9', ';'])
    expect([wrong, replay(begin(), wrong)]).toEqual([wrong, null]);
});

test('a finger that points here and there between two steps fills no record', () => {
  const run = new Run(begin());
  for (const direction of [5, 9, 12]) run.act(direction);
  run.pass(0.05);
  for (const direction of [40, 41]) run.act(direction);
  // 0.05 seconds are three steps, hence the 3 before 41.
  expect(run.record).toBe('0 12;3 41');
});

test('angles are those of `Math`', () => {
  // Goes beyond a full turn both ways, so wrapping is tested too.
  for (let angle = -9; angle < 9; angle += 0.37) {
    const [x, y] = [Math.cos(angle), Math.sin(angle)];
    expect([cos(angle), sin(angle), atan2(y, x)].map((value) => value.toFixed(8))).toEqual([x, y, Math.atan2(y, x)].map((value) => value.toFixed(8)));
  }
});
