/*
 * Plays a snake event against the host and checks what a run pays, how runs are counted and which
 * ones are refused. A bot plays the game from the host's seed, and its record goes through the
 * same request as a player's. An accepted run replaces the seed, so the order of the steps
 * matters.
 */
import { DoCommonOperation_Activity_C2S, DoCommonOperationR_Activity_S2C, EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import { ErrorCode } from '#client/rules/ErrorCode';
import type { RunsData } from '#client/rules/runs/eventRuns';
import { Run } from '#client/rules/runs/Run';
import { Snake } from '#client/rules/runs/snake/Snake';
import { PARADE } from '#client/rules/runs/snake/SnakeSetting';
import { diamonds } from '#content/tables/values';
import { changesOf, runOf } from '#host/module/activity/runs';
import { annPlays, EVERYTHING_OPEN } from '#tests/annPlays';
import { loadContent } from '#tools/content/load';
import { dance } from '#tools/games/dragonDancer';
import { beforeAll, expect, test } from 'vitest';

beforeAll(loadContent);

const code = Activity.GluttonousSnake;

function danced(seed: number) {
  const run = new Run(new Snake(PARADE, seed));
  dance(run);
  return { record: run.record, score: run.game.score };
}

test('a run counts once, as the host finds it; the tier that it reaches exactly is paid, and not again', async () => {
  const { server: { game }, ann, player } = await annPlays(EVERYTHING_OPEN);
  const { control } = game.parts;
  await control.run('activity', { code, begins: -60, lasts: 600_000 });
  // Read afresh each time, since an accepted run changes the seed and the counters.
  const data = () => game.change(() => runOf(player, code)!.data as RunsData);
  const { seed } = data();
  const { record, score } = danced(seed);
  // The lower tier lies exactly on the danced score and pays 7; the other is out of reach, so a 9
  // must not turn up.
  game.change(() => (changesOf(player.realm)[code]!.content = JSON.stringify([0, [[score, 1, [diamonds(7)]], [999_999, 2, [diamonds(9)]]]])));

  const send = async (result: object, later = 2) => {
    await control.run('clock', { seconds: later });
    const { err = 0, clientReward } = await ann.ask(new DoCommonOperation_Activity_C2S({ code, jsonArgs: JSON.stringify(result) }),
      DoCommonOperationR_Activity_S2C);
    return err || [...clientReward?.items ?? []].map(({ num }) => num);
  };
  const { AlreadyDone, BadValue, LimitReached, NotNow } = ErrorCode;
  // Invented, or done after the end.
  for (const wrong of [{ seed, record: 12 }, { seed, record: `${record};99999 3` }]) expect(await send({ ...wrong, score: 999_999 })).toBe(BadValue);
  // The second try still carries the seed that the first one used up, hence AlreadyDone.
  expect([await send({ seed, record }), await send({ seed, record })]).toEqual([[7], AlreadyDone]);
  expect(data()).toMatchObject({ hGrade: score, score, times: 1 });

  // With the old seed put back the same run counts again, but its mark is no longer above the best
  // score, so nothing is paid. The empty record sent without moving the clock is refused and uses
  // up no run: `times` ends at 3, not 4.
  game.change(() => Object.assign(data(), { seed }));
  expect([await send({ seed, record }), await send({ seed: data().seed, record: '' }, 0), await send({ seed: data().seed, record: '' })]).toEqual([[], NotNow,
    []]);
  expect([await send({ seed: data().seed, record: '' }), data()]).toEqual([LimitReached, expect.objectContaining({ hGrade: score, times: 3 })]);
  await control.run('clock', { days: 1 });
  expect(await send({ seed: data().seed, record: '' })).toEqual([]);
});
