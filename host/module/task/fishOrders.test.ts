/*
 * Follows the fishing orders over the change of a day: dealing, counting, payment and exchange.
 * Catches are written straight into the angler's landings, which lets the test hit a goal exactly.
 * Fish are landed before the orders are dealt so that old catches would show up if they were
 * counted.
 */
import { FishLO } from '#client/config/lo/FishLO';
import { TaskLO } from '#client/config/lo/TaskLO';
import * as Proto from '#client/proxy/proto/TaskProto';
import { ErrorCode } from '#client/rules/ErrorCode';
import { anglerOf } from '#host/module/fishing/angler';
import { annPlays, EVERYTHING_OPEN } from '#tests/annPlays';
import { loadContent } from '#tools/content/load';
import { beforeAll, expect, test } from 'vitest';

const FISH_DAILY = Proto.TaskType_Task_Enum.FishDaily;
const DIAMOND = 1;

beforeAll(loadContent);

test('the town orders five kinds of fish a day, counts what comes from then on, and changes its mind for a price', async () => {
  const { server, ann, player } = await annPlays(EVERYTHING_OPEN);
  const land = (type: number, num: number) => server.game.change(() => {
    // The first fish of the type will do, since the order read below names just a type and a
    // number.
    const { code } = FishLO.store.find((fish) => fish.type === type)!;
    const { landings } = anglerOf(player);
    landings[code] = { num: (landings[code]?.num ?? 0) + num, maxSize: 1, isActive: false };
  });
  const ask = async () =>
    [...(await ann.ask(new Proto.GetTaskModuleInfo_Task_C2S({ type: FISH_DAILY }), Proto.GetTaskModuleInfoR_Task_S2C)).tasks]
      .sort((a, b) => a.index! - b.index!);
  const take = (code: number) => ann.ask(new Proto.GetTaskReward_Task_C2S({ code }), Proto.GetTaskRewardR_Task_S2C);
  const replace = (code: number) => ann.ask(new Proto.ReplaceFishTask_Task_C2S({ code }), Proto.ReplaceFishTaskR_Task_S2C);

  for (const type of [1, 2, 3, 4]) land(type, 100);
  await server.game.parts.control.run('clock', { days: 1 });
  const [first, second] = await ask();
  // All keys are 0 although 100 fish of four types were landed before: the count at dealing time
  // is taken off.
  expect((await ask()).map(({ index, key }) => [index, key])).toEqual([[1, 0], [2, 0], [3, 0], [4, 0], [5, 0]]);
  const [type, goal] = TaskLO.get(first!.code)!.target as [number, number];
  // One fish short of the goal is refused, and the next one makes the order due.
  land(type, goal - 1);
  expect(await take(first!.code)).toEqual({ err: ErrorCode.NotNow });
  land(type, 1);
  expect((await take(first!.code)).clientReward.items.length).toBeGreaterThan(0);

  // Enough for one exchange but not for two. The refusal that follows costs nothing, because a
  // taken order is turned away before payment.
  server.game.change(() => (player.state.money[DIAMOND - 1] = 20));
  expect(await replace(first!.code)).toEqual({ err: ErrorCode.AlreadyDone });
  const { tasks } = await replace(second!.code);
  expect(tasks.some(({ code }) => code === second!.code)).toBe(false);
  expect(tasks.some(({ code }) => code === first!.code)).toBe(true);
  // The third order is neither taken nor replaced, so the refusal can only come from the money.
  expect((await replace(tasks.find(({ index }) => index === 3)!.code)).err).toBe(ErrorCode.NotEnough);
});
