import { ActivityImgLO } from '#client/config/lo/ActivityImgLO';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { ActivityConfig } from '#client/module/activity/ActivityConfig';
import { ActivityModule } from '#client/module/activity/ActivityModule';
import { HomeMoments } from '#client/module/main/HomeMoments';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import { BALLS_OF_ONE, PLACES, type Land } from '#client/rules/snowmen';
import { runOf } from '#host/module/activity/runs';
import { deafButtons } from '#tests/deafButtons';
import { play } from '#tests/play';
import { loadContent } from '#tools/content/load';
import { beforeAll, expect, test } from 'vitest';

beforeAll(loadContent);

test('on the page of every event each button hears the finger', async () => {
  const game = await play({ account: 'late game' });
  await game.tap('gp_start');
  const deaf: Record<number, string[]> = {};
  const seen: number[] = [];
  for (const code of ActivityImgLO.store.getKeys().filter((each) => ActivityConfig.Ins.getConfig(each))) {
    const begin = () => game.host.control.run('activity', { code, begins: -60, lasts: 600_000 });
    await begin();
    if (code === Activity.BeachDiaoBao) {
      const landInfo = Array.from({ length: PLACES }, (_, index): Land => [index + 1, BALLS_OF_ONE, 0]);
      game.host.gameServer.game.change(() => Object.assign(runOf(game.player, code)!.data, { landInfo }));
      await begin();
    }
    await game.pass(0.3);
    HomeMoments.Ins.clear();
    ActivityModule.Ins.openViewByCode(code);
    await game.pass(2);
    if (UIMgr.Ins.shownOn(UILayerType.View).length) seen.push(code);
    const found = deafButtons(game.node);
    if (found.length) deaf[code] = found;
    for (const { name } of UIMgr.Ins.shownOn(UILayerType.View)) UIMgr.Ins.close(name);
  }
  expect(deaf).toEqual({});
  expect(seen.length).toBeGreaterThan(50);
});
