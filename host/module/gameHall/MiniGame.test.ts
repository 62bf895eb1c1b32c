/*
 * Lets a tool win levels of Snake and sends the recorded inputs to the host as Ann. The replies
 * show which attempts are refused, what is paid and which times go into the ranking.
 */
import { MinigameLO } from '#client/config/lo/MinigameLO';
import { EMiniGameType_Common_Enum as Game } from '#client/proxy/proto/CommonProto';
import * as Proto from '#client/proxy/proto/MiniGameProto';
import { ErrorCode } from '#client/rules/ErrorCode';
import { levelGame } from '#client/rules/runs/hall';
import { Run } from '#client/rules/runs/Run';
import type { Snake } from '#client/rules/runs/snake/Snake';
import { annPlays, EVERYTHING_OPEN } from '#tests/annPlays';
import { loadContent } from '#tools/content/load';
import { dance } from '#tools/games/dragonDancer';
import { beforeAll, expect, test } from 'vitest';

beforeAll(loadContent);

const type = Game.Snake;

/**
 * The run keeps its inputs in `record` and its length in `seconds`; the test needs both.
 */
function won(level: number): Run<Snake> {
  const run = new Run(levelGame(type, level) as Snake);
  dance(run);
  return run;
}

test("a level that was won opens the next one, pays once and stands in the list with the host's time", async () => {
  const { server: { game }, ann, player } = await annPlays(EVERYTHING_OPEN);
  const pass = async (level: number, inputs: string) => {
    await game.parts.control.run('clock', { seconds: 2 });
    return ann.ask(new Proto.PassMiniGame_MiniGame_C2S({ type, level, inputs }), Proto.PassMiniGameR_MiniGame_S2C);
  };
  const first = won(1);
  // Level 2 is refused although its record is a win, because level 1 hasn't been passed. Level 99
  // gives BadValue and not Locked, as the host looks for the level before it looks at the lock.
  const { BadValue, Locked } = ErrorCode;
  // Straight into the wall, and a level that isn't open yet.
  expect([(await pass(1, '')).err, (await pass(2, won(2).record)).err, (await pass(99, '')).err]).toEqual([BadValue, Locked, BadValue]);

  const replies = [await pass(1, first.record), await pass(1, first.record)];
  const prize = MinigameLO.find(type, 1)!.rewards.length;
  expect(replies.map(({ isFirst, clientReward }) => [isFirst, clientReward.items.length])).toEqual([[true, prize], [false, 0]]);
  expect((await pass(2, won(2).record)).record.levels.length).toBe(2);

  const { own, list } = await ann.ask(new Proto.GetRankList_MiniGame_C2S({ type }), Proto.GetRankListR_MiniGame_S2C);
  // Each level is rounded to tenths before adding, as the host does it; rounding the sum could be
  // off by one.
  expect(own).toMatchObject({ level: 2, time: Math.round(first.seconds * 10) + Math.round(won(2).seconds * 10), player: { info: { playerId: player.id } } });
  // Puts more levels first and, among equals, less time: the factor is far larger than the times.
  const order = [...list].map(({ level, time }) => level * 1e9 - time);
  expect([order.length > 10, order]).toEqual([true, [...order].sort((one, other) => other - one)]);
});
