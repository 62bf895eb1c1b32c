import { beforeAll, expect, test } from 'vitest';
import { SeasonArenaModule } from '#client/module/season_arena/SeasonArenaModule';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { play, type Game } from '#tests/play';
import { loadContent } from '#tools/content/load';

beforeAll(loadContent);

/** Everybody in town has been looked at today, and so stands in the rankings. */
function fillTown({ host }: Game): void {
  const { game } = host.gameServer;
  for (const id of game.realm(1).playerIds) game.player(id);
}

test('from the list 副本 into the arena: a fight is fought, told by its result, and remembered', async () => {
  const game = await play({ account: 'late game' });
  await game.tap('gp_start');
  fillTown(game);
  await game.view('MainView').tap('副本');
  await game.view('CommonEntranceView').items('list').find((mode) => mode.shows('竞技赛'))!.tap('img_bg');
  await game.pass(1);
  const arena = game.view('SeasonArenaMainView');
  const rivals = arena.items('list');
  expect(rivals.length).toBe(5);
  const rival = rivals[0]!.label('lb_name');
  await rivals[0]!.tap('btn_fight');
  for (let second = 0; second < 300 && !game.shows('battle_result_view'); second += 5) await game.pass(5);
  const result = game.view('BattleResultView');
  expect([result.label('name_lb_r'), result.shows('season_arena_grade_gp')]).toEqual([rival, true]);
  const { extInfo, _info } = SeasonArenaModule.Ins;
  expect(result.label('grade_lb_l')).toContain(String(Math.abs(extInfo!.grade)));
  await result.tap();
  await game.pass(1);
  expect(arena.label('own_grade')).toBe(String(_info!.grade));
  await arena.tap('btn_record');
  const [record] = game.view('SeasonArenaRecordPanel').items('list');
  expect([record!.label('name_lb_r'), record!.label('integral_lb_l')]).toEqual([rival, expect.stringContaining(`积分：${_info!.grade}`)]);
  await record!.tap('统计');
  expect(UIMgr.Ins.isOpenAndShowed('BattleStatisticsView')).toBe(true);
});
