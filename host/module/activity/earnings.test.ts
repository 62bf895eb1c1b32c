/*
 * Plays one activity through three days to check what deeds earn in it: whole portions only, a
 * limit for each day, and nothing once it has ended. Deeds are done through `did`, and the dice
 * the player then holds show what was paid.
 */
import { ActivityLO } from '#client/config/lo/ActivityLO';
import { EActivityType_Activity_Enum as Activity, EarnedP_Activity_S2C } from '#client/proxy/proto/ActivityProto';
import { TaskSubType_Task_Enum as Deed } from '#client/proxy/proto/TaskProto';
import { earning } from '#content/tables/activity/activity';
import { ITEM } from '#content/tables/items/codes';
import { item } from '#content/tables/values';
import { itemsOf } from '#host/game/booking';
import { did } from '#host/game/deeds';
import { runOf } from '#host/module/activity/runs';
import { activityInfo } from '#host/module/activity/tell';
import { annPlays } from '#tests/annPlays';
import { loadContent } from '#tools/content/load';
import { beforeAll, expect, test, vi } from 'vitest';

beforeAll(loadContent);

test('an event pays its money for what one does anyway, so much a day and only while it runs', async () => {
  const { server, ann, player } = await annPlays(5);
  const { control } = server.game.parts;
  const code = Activity.DailyCommonTask2;
  const earns = [earning(Deed.MixTask, 10, item(ITEM.die, 10), 10, '', ''), earning(Deed.FinishBranchTask, 1, item(ITEM.die, 5), 1, '', '')];
  // Puts the two earnings above in place of the table's, so the expected numbers don't depend on
  // its content.
  vi.spyOn(ActivityLO.get(code)!, 'earns', 'get').mockReturnValue(earns);
  // Returns all dice held, not those just earned, so the expected numbers add up from call to
  // call.
  const work = (points: number): number => {
    server.game.change(() => did(player, Deed.MixTask, points));
    return itemsOf(player)[ITEM.die] ?? 0;
  };
  await control.run('activity', { code, begins: 0, lasts: 100_000 });
  expect(work(50)).toBe(0);
  server.game.change(() => (player.state.riskLayer = 40));
  // Together the points come to 4, 19, 20 and 520. That makes 0, 1, 2 and 52 portions of 10 dice,
  // the last cut to the day's 10.
  expect([work(4), work(15), work(1), work(500)]).toEqual([0, 10, 20, 100]);
  server.game.change(() => did(player, Deed.FinishBranchTask, 3));
  // Three finishes pay only once, 5 dice, so the day comes to 100 + 5 = 105.
  expect(JSON.parse(activityInfo(server.game.change(() => runOf(player, code)!)).info).earned).toEqual([105, 105]);
  await control.run('clock', { days: 1 });
  // One push for each deed that paid: three of the mixed tasks and the branch task.
  expect(ann.pushes.filter((push) => push instanceof EarnedP_Activity_S2C)).toHaveLength(4);
  expect(work(10)).toBe(115);
  // Two days are 172,800 seconds, past the 100,000 that the activity lasts, so ten more points add
  // nothing to the 115.
  await control.run('clock', { days: 1 });
  expect(work(10)).toBe(115);
});
