import { UIEventType } from '#client/extension/ui/UIEventType';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { play } from '#tests/play';
import { loadContent } from '#tools/content/load';
import { beforeAll, expect, test } from 'vitest';

beforeAll(loadContent);

const HOUR = 3600;

test.each([2, 9, 16])('on the morning of day %s the income comes first, then the home screen is his: one invitation waits for a quiet moment', async (day) => {
  const game = await play({ account: 'late game', guide: true });
  await game.tap('gp_start');
  await game.host.control.run('state', { account: 'ann', set: { riskLayer: 60 } });
  await game.host.control.run('drop', { account: 'ann' });
  await game.host.control.run('clock', { seconds: (day - 1) * 24 * HOUR });
  await game.reload();
  await game.tap('gp_start');
  const opened = UIMgr.Ins.shownOn(UILayerType.View).map(({ name }) => name);
  UIMgr.Ins.addListener(UIEventType.Open, (_type, [view]) => {
    const isWindow = UIMgr.Ins.shownOn(UILayerType.View).some(({ name, isBlockInputEvents }) => name === view && isBlockInputEvents);
    if (isWindow && !UIMgr.Ins.isAskedFor(view)) opened.push(view);
  }, game);
  const answer = async (): Promise<void> => {
    await game.pass(3);
    UIMgr.Ins.closeByLayerType(UILayerType.View);
  };
  for (let look = 0; look < 4; look++) await answer();
  expect(opened).toEqual(['HangupBattleOfflineRewardView']);
  // He looks after his pets, and strikes now and then.
  for (const button of ['btn_hero', 'btn_risk', 'btn_equip', 'btn_risk']) {
    await game.view('MainView').tap(button);
    game.touch({ x: 0, y: 0 });
    for (let look = 0; look < 3; look++) await answer();
  }
  expect(opened).toEqual(['HangupBattleOfflineRewardView', 'ActView12']);
});
