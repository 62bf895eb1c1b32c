/*
 * Plays the same events with two players who have done the same, and compares what they get. Ann
 * claims whatever she can while an event runs; Bob claims nothing and gets letters when it has
 * ended. Both runs must exist before the deeds are counted, and Ann must claim before the event is
 * stopped. The sums of both ways must then agree for each event.
 */
import { ActivityTaskLO } from '#client/config/lo/ActivityTaskLO';
import * as Proto from '#client/proxy/proto/ActivityProto';
import { TaskSubType_Task_Enum as Deed } from '#client/proxy/proto/TaskProto';
import { addedUp } from '#client/rules/entries';
import type { Entry } from '#host/game/booking';
import { did } from '#host/game/deeds';
import { runOf } from '#host/module/activity/runs';
import { lettersOf } from '#host/module/mail/letters';
import { annPlays, EVERYTHING_OPEN } from '#tests/annPlays';
import { TestPlayer } from '#tests/TestPlayer';
import { loadContent } from '#tools/content/load';
import { beforeAll, expect, test } from 'vitest';

beforeAll(loadContent);

const { EActivityType_Activity_Enum: Activity } = Proto;
/**
 * In seconds.
 */
const DAY = 86_400;
/** Of the passes one stands for all. */
const CODES = [
  Activity.RechargeTargetDay,
  Activity.OpenServerRecharge,
  Activity.WishGifts,
  Activity.DailySignIn,
  Activity.DailyCommonTask,
  Activity.DailyCommonTask2,
  Activity.FlashCapsuleHigh,
  Activity.SdBlessing,
  Activity.SevenDayCarnival,
  Activity.ModuleWarOrder,
  Activity.HonorOrder,
];

test('who fetches nothing of what he has reached gets as much by letter as who fetches everything', async () => {
  const { server, ann, player: keen } = await annPlays(EVERYTHING_OPEN);
  await new TestPlayer(server, 'bob').enter();
  const { game } = server;
  const lazy = game.playerOf('bob', 1)!;
  // Opens for Bob what `annPlays` was asked to open for Ann.
  game.change(() => Object.assign(lazy.state, { riskLayer: EVERYTHING_OPEN }));
  const lasts = (code: number, begins: number | null) => game.parts.control.run('activity', { code, begins, lasts: 14 * DAY });
  // Now falls into the seventh day, with 7.5 days left. The carnival lets a player claim only for
  // days that have come, but pays for all of them at its end.
  for (const code of [...CODES, Activity.HonorOrderTask]) await lasts(code, -6.5 * DAY);
  game.change(() => {
    for (const player of [keen, lazy]) {
      // Asking for the runs first lets them note the deeds so far; the 90 that follow then count
      // as progress.
      for (const code of [...CODES, Activity.HonorOrderTask]) runOf(player, code);
      // A numeric enum also lists its names among its values, so only the numbers are kept.
      for (const deed of Object.values(Deed).filter((each) => typeof each === 'number')) did(player, deed, 90);
    }
  });

  const ask = async (Request: typeof Proto.GetCommonReward_Activity_C2S, Reply: typeof Proto.GetCommonRewardR_Activity_S2C, code: number, values: object) => {
    const { err, clientReward } = await ann.ask(new Request({ code, jsonArgs: JSON.stringify(values) }), Reply);
    // Most numbers tried are no valid claim, so a refusal simply counts as no reward.
    return err ? [] : [...clientReward.items].map(({ type, code: item, num }): Entry => [type, item, num]);
  };
  const claim = (code: number, values: object) => ask(Proto.GetCommonReward_Activity_C2S, Proto.GetCommonRewardR_Activity_S2C, code, values);
  /** Whatever number stands in its configuration may be what a claim names. */
  const fetchAll = async (code: number): Promise<Entry[]> => {
    const { config } = game.change(() => runOf(keen, code)!);
    // Takes whole numbers of up to six digits, each once: 1.25 gives 1 but not 25, and 1234567
    // gives nothing.
    const numbers = [...new Set([...JSON.stringify(config).matchAll(/(?<![\d.])\d{1,6}(?!\d)/g)].map(Number))];
    const rewards: Entry[] = [];
    for (const number of numbers) rewards.push(...await claim(code, { code: number }));
    for (const number of numbers) rewards.push(...await claim(code, { type: 1, code: number }));
    if (code !== Activity.SevenDayCarnival) return rewards;
    // The carnival pays through `operate`, which looks for a task by `code` and for a step by
    // `id`.
    for (const [operType, name] of [[1, 'code'], [2, 'id']] as const) {
      for (const number of numbers)
        rewards.push(...await ask(Proto.DoCommonOperation_Activity_C2S, Proto.DoCommonOperationR_Activity_S2C, code, { operType, [name]: number }));
    }
    return rewards;
  };
  for (const code of CODES) {
    const fetched = code === Activity.HonorOrder
      ? (await Promise.all(ActivityTaskLO.store.getValues().map((task) => claim(Activity.HonorOrderTask, { code: task.code })))).flat()
      : [];
    fetched.push(...await fetchAll(code));
    // Letters from earlier rounds of the loop stay in the box, so only those after this count are
    // compared.
    const before = lettersOf(lazy).size;
    await lasts(code, null);
    game.change(() => runOf(lazy, code));
    if (code === Activity.HonorOrder) {
      await lasts(Activity.HonorOrderTask, null);
      game.change(() => runOf(lazy, Activity.HonorOrderTask));
    }
    const sent = lettersOf(lazy).all.slice(before).flatMap(({ attachs }) => attachs);
    // Without this, two empty lists would pass as equal.
    expect(fetched.length, `${code}`).toBeGreaterThan(0);
    // Neither the order nor the split into letters matters, only the sums.
    expect(addedUp(sent).sort(), `${code}`).toEqual(addedUp(fetched).sort());
  }
});
