import { beforeAll, expect, test } from 'vitest';
import { ActivityModule } from '#client/module/activity/ActivityModule';
import { play } from '#tests/play';
import { loadContent } from '#tools/content/load';

beforeAll(loadContent);

test('the entrance stands on the home screen while it lists an activity, and goes with the last one', async () => {
  const game = await play({ account: 'late game' });
  await game.tap('gp_start');
  await game.pass(2);
  const open = ActivityModule.Ins.getActivityImgByEntrance(1).map(({ id }) => id);
  expect([open.length > 0, game.shows('精彩福利')]).toEqual([true, true]);
  for (const code of open) await game.host.control.run('activity', { code, begins: -60, lasts: 70 });
  await game.pass(8);
  expect(game.shows('精彩福利')).toBe(true);
  await game.pass(5);
  expect([ActivityModule.Ins.getActivityImgByEntrance(1), game.shows('精彩福利')]).toEqual([[], false]);
});
