import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { DailyFortressModule } from '#client/module/dailyFortress/DailyFortressModule';
import { PlayerModule } from '#client/module/player/PlayerModule';
import { heroesOf } from '#host/module/hero/heroes';
import { battleResult } from '#tests/battleResult';
import { play } from '#tests/play';
import { loadContent } from '#tools/content/load';
import { beforeAll, expect, test } from 'vitest';

beforeAll(loadContent);

test('a layer where the player has lost is not recommended until he is stronger', async () => {
  const game = await play({ account: 'late game' });
  await game.tap('gp_start');
  await game.pass(1);
  openView('DailyFortressMainView', UILayerType.FullScreen);
  await game.pass(1);
  const layers = () => game.view('DailyFortressMainView').items('stage_list');
  const advised = () => layers().findIndex((layer) => layer.shows('recommend_img'));
  const best = advised();
  expect(best).toBeGreaterThan(0);
  game.host.gameServer.game.change(() => heroesOf(game.player).all.forEach((hero) => Object.assign(hero, { level: 1, stage: 0 })));
  await layers()[best]!.tap('go_btn');
  await (await battleResult(game)).tap();
  expect(advised()).toBe(best - 1);
  PlayerModule.Ins.playerInfo!.fightCap *= 2;
  openView('DailyFortressMainView', UILayerType.FullScreen);
  await game.pass(1);
  expect(advised()).toBeGreaterThanOrEqual(best);
});

test('a dig in the ruins of the day: what was found is told, and the free challenges light the entrance', async () => {
  const game = await play({ account: 'late game' });
  await game.tap('gp_start');
  await game.pass(1);
  await game.view('MainView').tap('副本');
  await game.view('CommonEntranceView').item('list', '远古遗迹').tap('img_bg');
  await game.pass(1);
  const ruins = game.view('DailyFortressMainView');
  expect([ruins.label('lb_times'), DailyFortressModule.Ins.checkDailyFortress()]).toEqual(['3', true]);
  await ruins.items('stage_list')[0]!.tap('go_btn');
  await (await battleResult(game)).tap();
  expect([ruins.label('lb_times'), DailyFortressModule.Ins.passed.size]).toEqual(['2', 1]);
  for (const [cTimes, hBuyTimes, waits] of [[3, 1, true], [2, 2, false]] as const) {
    Object.assign(DailyFortressModule.Ins, { cTimes, hBuyTimes });
    expect(DailyFortressModule.Ins.checkDailyFortress()).toBe(waits);
  }
});

test('at midnight the street tells the tries of the new day', async () => {
  const game = await play({ account: 'late game' });
  await game.tap('gp_start');
  const { game: town } = game.host.gameServer;
  town.change(() => Object.assign(game.player.today('DailyFortress', () => ({})), { won: 2 }));
  await game.reload();
  await game.tap('gp_start');
  await game.view('MainView').tap('副本');
  const tells = (tries: number): boolean => game.view('CommonEntranceView').shows(`可挑战次数:${tries}`);
  expect(tells(1)).toBe(true);
  await game.leave(town.clock.leftToday + 1);
  await game.pass(1);
  expect(tells(3)).toBe(true);
});
