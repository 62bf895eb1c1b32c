/*
 * Leads one player through a whole layer, sending each move as a request and checking winnings,
 * costs and refusals. The moves build on each other: place, luck and threads result from all that
 * went before, so their order can't be changed. At the end the next layer stays shut until the
 * server's clock has moved on by a day.
 */
import * as Proto from '#client/proxy/proto/ActivityProto';
import { ErrorCode } from '#client/rules/ErrorCode';
import { ITEM } from '#content/tables/items/codes';
import { item } from '#content/tables/values';
import { grant, itemsOf } from '#host/game/booking';
import { runOf } from '#host/module/activity/runs';
import { activityInfo } from '#host/module/activity/tell';
import { annPlays, EVERYTHING_OPEN } from '#tests/annPlays';
import { loadContent } from '#tools/content/load';
import { beforeAll, expect, test } from 'vitest';

beforeAll(loadContent);

const code = Proto.EActivityType_Activity_Enum.NewMagpie;

test('a bird for each lantern: riddles want an answer, clovers make gifts grow, stalls sell while one stands there; the next layer waits for the next day', async () => {
  const { server, ann, player } = await annPlays(EVERYTHING_OPEN);
  await server.game.parts.control.run('activity', { code, begins: 0, lasts: 500_000 });
  server.game.change(() => grant(player, [item(ITEM.thread, 60)]));
  // Empty values ask for a plain step, `good` and `num` for a purchase at a stall, `answer` for
  // the reply to a riddle.
  const go = async (values: object = {}) =>
    ann.ask(new Proto.DoCommonOperation_Activity_C2S({ code, jsonArgs: JSON.stringify(values) }), Proto.DoCommonOperationR_Activity_S2C);
  // A refusal and a step without winnings both give an empty list; where the difference matters,
  // the test looks at `err` through `go`.
  const won = async (values?: object) => ((await go(values)).clientReward?.items ?? []).map(({ code: what, num }) => [what, num]);
  const told = () => JSON.parse(activityInfo(server.game.change(() => runOf(player, code)!)).info);

  expect(await won()).toEqual([[1, 5]]);
  expect([await won(), await won()]).toEqual([[], []]);
  // Five for 80 percent of their price, three times.
  expect(await won({ good: 0, num: 3 })).toEqual([[ITEM.heroSection, 15]]);
  // Three steps have cost one thread each, and the three purchases 12 together.
  expect(itemsOf(player)[ITEM.thread]).toBe(60 - 3 - 12);
  expect((await go({ good: 0, num: 1 })).err).toBe(ErrorCode.AlreadyDone);
  // With luck 5 diamonds are 8.
  expect(await won()).toEqual([[1, 8]]);
  expect((await go({ good: 1, num: 1 })).err).toBe(ErrorCode.BadValue);
  await go();
  // A riddle is waiting here: he can't go on without an answer, and 5 isn't accepted as one.
  expect([(await go()).err, (await go({ answer: 5 })).err]).toEqual([ErrorCode.NotNow, ErrorCode.BadValue]);
  expect([await won({ answer: 0 }), (await go({ answer: 0 })).err]).toEqual([[[ITEM.thread, 3]], ErrorCode.NotNow]);
  // Three steps before the purchase and two after it make 5; refused requests haven't moved him.
  expect(told()).toMatchObject({ layer: 0, at: 5, luck: 50 });
  // Sent one after the other, as each move starts where the last one ended; the third answers
  // another riddle.
  for (const values of [{}, {}, { answer: 0 }, {}, {}, {}]) expect((await go(values)).err ?? 0).toBe(0);
  expect(told()).toMatchObject({ layer: 1, at: 0, isOpen: false, luck: 0, bought: [] });
  expect((await go()).err).toBe(ErrorCode.NotNow);
  await server.game.parts.control.run('clock', { days: 1 });
  expect((await go()).err ?? 0).toBe(0);
});
