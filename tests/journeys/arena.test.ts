import { List } from '#client/extension/basecore/List';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { SeasonArenaModule } from '#client/module/arena/SeasonArenaModule';
import { SeasonArenaSubViewType } from '#client/module/arena/SeasonArenaSubViewType';
import { ServerArenaModule } from '#client/module/arena/ServerArenaModule';
import { BattleModule } from '#client/module/battle/BattleModule';
import { HeroModule } from '#client/module/hero/HeroModule';
import { QualifyingModule } from '#client/module/qualifying/QualifyingModule';
import { QualifyingUtils } from '#client/module/qualifying/QualifyingUtils';
import { QualifyHonourRankView } from '#client/module/qualifying/views/QualifyHonourRankView';
import { battleResult } from '#tests/battleResult';
import { play, type Game } from '#tests/play';
import { stopClock } from '#tests/time';
import { loadContent } from '#tools/content/load';
import { beforeAll, expect, test } from 'vitest';

beforeAll(loadContent);

/** Everybody in town has been looked at today, and so stands in the rankings. */
function fillTown({ host }: Game): void {
  const { game } = host.gameServer;
  for (const id of game.realm(1).playerIds) game.player(id);
}

test('from the list 副本 into the arena: a fight is fought, told by its result, and remembered', async () => {
  const game = await play({ account: 'late game' });
  await game.tap('gp_start');
  await game.pass(1);
  fillTown(game);
  await game.view('MainView').tap('副本');
  await game.view('CommonEntranceView').item('list', '竞技赛').tap('img_bg');
  await game.pass(1);
  const arena = game.view('SeasonArenaMainView');
  const rivals = arena.items('list');
  expect(rivals.length).toBe(5);
  const rival = rivals[0]!.label('lb_name');
  const grade = arena.label('own_grade');
  await rivals[0]!.tap('btn_fight');
  // The screen still lies open while the battle is on its way: it doesn't tell how that ends.
  expect([arena.label('own_grade'), arena.items('list')[0]!.label('lb_name')]).toEqual([grade, rival]);
  const result = await battleResult(game);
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

test('who skips the fights in the arena of the worlds reads at once what one has changed', async () => {
  const game = await play({ account: 'late game' });
  await game.tap('gp_start');
  await game.pass(1);
  fillTown(game);
  openView('SeasonArenaMainView', UILayerType.FullScreen, { type: SeasonArenaSubViewType.ServerArena });
  await game.pass(1);
  await game.tap('跳过战斗');
  for (let fight = 0; fight < 2; fight++) {
    await game.view('SeasonArenaMainView').items('list')[0]!.tap('btn_fight');
    await game.pass(1);
    const { grade } = ServerArenaModule.Ins.extInfo!;
    expect(game.view('BattleResultView').label('grade_lb_l')).toBe(`积分：${grade < 0 ? '' : '+'}${grade}`);
    await game.view('BattleResultView').tap();
    expect(UIMgr.Ins.isOpen('BattleShellView') || UIMgr.Ins.isOpen('BattleResultView')).toBe(false);
  }
});

test('from "排位赛" across the street: two heroes change places and fight there, and the level follows', async () => {
  const game = await play({ account: 'late game' });
  await game.tap('gp_start');
  await game.pass(1);
  fillTown(game);
  await game.view('MainView').tap('副本');
  await game.view('CommonEntranceView').tap('排位赛');
  await game.pass(1);
  await game.view('QualifyingMainView').tap('btn_match');
  await game.pass(3);
  const match = game.view('QualifyingMatchView');
  expect(match.label('lb_title')).toBe('找到对手');
  const rival = match.part('house_rival').label('lb_name');
  await match.part('house_own').tap('spot1');
  await match.part('house_own').tap('spot3');
  const before = HeroModule.Ins.heroList.find(({ pos }) => pos === 1)!;
  await match.tap('btn_fight');
  await game.pass(1);
  expect(game.shows('qualifyingMatchView')).toBe(false);
  const battle = BattleModule.Ins.getBattleByUUID(QualifyingModule.Ins.info!.battleRecordL.at(-1)!.battleUuid)!;
  expect(battle.teams[0]!.entities.find(({ code }) => code === before.code)!.entityId % 100).toBe(3);
  const result = await battleResult(game);
  expect([result.label('name_lb_r'), result.label('leftQualifyingLevel')]).toEqual([rival, QualifyingUtils.getLevelName(1)]);
  expect(result.label('rightQualifyingLevel')).not.toBe('');
});

test('whoever looks at the arena when its season ends sees it end', async () => {
  stopClock('2024-03-10T21:59:40+08:00');
  const game = await play({ account: 'late game' });
  await game.tap('gp_start');
  await game.pass(1);
  SeasonArenaModule.Ins.jumpToSeasonArenaView();
  await game.pass(2);
  const says = () => game.view('SeasonArenaMainView').label('_countDownTimeTips0');
  expect(says()).toBe('剩余');
  await game.pass(20);
  expect(says()).toBe('距离开启');
});

test('the hall of honour shows the last area for one too far, and who is missing leaves his place empty', async () => {
  const game = await play({ account: 'late game' });
  await game.tap('gp_start');
  await game.pass(1);
  openView('QualifyHonourRankView', UILayerType.FullScreen, { area: 9 });
  await game.pass(1);
  const hall = UIMgr.Ins.getView(QualifyHonourRankView)!;
  expect(hall._curArea).toBe(3);
  const ranks = [1, 3, 4].map((rank) => ({ rank, key: 5, additionInfo: '', playerBaseInfo: { playerId: 9, name: `第${rank}`, dermaCode: 0, avatar: '' } }));
  QualifyingModule.Ins.keepAreaRanks(3, { ranks: List.fromValues(ranks) } as never);
  await game.pass(0.2);
  const view = game.view('QualifyHonourRankView');
  expect(['firstNode', 'secondNode', 'thirdNode'].map((name) => view.part(name).label('playerName'))).toEqual(['第1', '虚位以待', '第3']);
  expect(view.items('rankList').map((row) => row.label('playerRank'))).toEqual(['4']);
});

test('a record tells how both scores have changed, and a draw looks like a loss', async () => {
  const game = await play({ account: 'late game' });
  await game.tap('gp_start');
  await game.pass(1);
  openView('SeasonArenaRecordPanel');
  await game.pass(0.5);
  const side = { playerId: 9, name: 'Ann', avatar: '' };
  const keys = (rKey: number) => JSON.stringify({ rKey, pKey: 1000 });
  const record = { attackBaseInfo: side, defenceBaseInfo: side, attackKeyStr: keys(985), defenceKeyStr: keys(1000), result: 3, battleUuid: '', time: 0 };
  SeasonArenaModule.Ins.updateRecords([record as never]);
  await game.pass(0.2);
  const [row] = game.view('SeasonArenaRecordPanel').items('list');
  expect([row!.label('integral_lb_l'), row!.label('integral_lb_r')]).toEqual([
    expect.stringMatching(/积分：985.*#FF4E4E.*\(-15\)/),
    expect.stringMatching(/积分：1000.*#00FE72.*\(\+0\)/),
  ]);
  expect(row!.part('bg').node.scaleX).toBe(-1);
});
