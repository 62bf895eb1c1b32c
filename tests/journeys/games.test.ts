import { MinigameLO } from '#client/config/lo/MinigameLO';
import { SDKMgr } from '#client/core/utils/SDKMgr';
import { SDKMgrEvents } from '#client/core/utils/SDKMgrEvents';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { ActivityModule } from '#client/module/activity/ActivityModule';
import { ActRewardShowView } from '#client/module/activity/games/ActRewardShowView';
import { ChessView7017 } from '#client/module/activity/games/chess/ChessView7017';
import { IsoGridHandler } from '#client/module/activity/games/chess/IsoGridHandler';
import { ActView6017 } from '#client/module/activity/games/flight/ActView6017';
import { GameHallEntranceConfig } from '#client/module/gameHall/GameHallEntranceConfig';
import { GameHallModule } from '#client/module/gameHall/GameHallModule';
import { MiniSnakeGameView } from '#client/module/gameHall/snake/MiniSnakeGameView';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import { EMiniGameType_Common_Enum as Type } from '#client/proxy/proto/CommonProto';
import { seeded } from '#client/rules/random';
import type { Snake } from '#client/rules/runs/snake/Snake';
import type { SnakeLevel } from '#client/rules/runs/snake/SnakeSetting';
import { isFutile, type StageConfig } from '#client/rules/stages';
import { stageRows } from '#content/tables/activity/stages';
import { runOf } from '#host/module/activity/runs';
import { teamsOf } from '#host/module/battleFormation/savedTeams';
import { recordOf } from '#host/module/gameHall/records';
import { heroesOf } from '#host/module/hero/heroes';
import { play, type Game } from '#tests/play';
import { loadContent } from '#tools/content/load';
import { choose } from '#tools/games/dragonDancer';
import { beforeAll, expect, test, vi } from 'vitest';

beforeAll(loadContent);

async function enterEvent(code: number): Promise<Game> {
  const game = await play({ account: 'late game' });
  await game.tap('gp_start');
  await game.host.control.run('activity', { code, begins: -60, lasts: 600_000 });
  await game.pass(1);
  ActivityModule.Ins.openViewByCode(code);
  await game.pass(2);
  return game;
}

test('the dragon sets off where the player steers him, and his end shows what the host has booked', async () => {
  const game = await enterEvent(Activity.GluttonousSnake);
  const view = game.view('ActView354');
  await view.tap('奖励');
  const prizes = () => game.view('ActRewardShowView');
  const height = () => prizes().part('actRewardShowView').node.height;
  expect([prizes().shows('60分'), prizes().shows('未达成'), height()]).toEqual([true, true, 920]);
  await prizes().tap('img_back');
  UIMgr.Ins.open(ActRewardShowView, UILayerType.View, [{ leftString: '60分', rightString: '已领取', rewDataList: [], showGetNode: true }]);
  await game.pass(1);
  expect([prizes().shows('rightLb'), prizes().shows('getNode'), height()]).toEqual([false, true, 297]);
  await prizes().tap('img_back');

  await view.tap('开始');
  await game.drag('knob', 'btn_close');
  expect(view.shows('goSurvive')).toBe(false);
  // Straight on he comes to the rim of the square.
  await game.pass(12);
  const { score, times } = game.host.gameServer.game.change(() => runOf(game.player, Activity.GluttonousSnake)!.data);
  const end = game.view('ActView337EndView');
  expect([end.label('lb_score'), end.label('lb_left'), times]).toEqual([`${score}分`, '今天还剩2次', 1]);
  await end.tap('再来一局');
  expect([view.shows('goSurvive'), view.shows('game_info')]).toEqual([true, false]);
});

test('in the hall a level is won, pays, and leads to the next one; its red point rests until tomorrow', async () => {
  const game = await play({ account: 'late game' });
  await game.tap('gp_start');
  openView('GameHallMainView', UILayerType.View);
  await game.pass(1);
  const hasDot = () => game.view('GameHallMainView').isMarked('levelBtnEn');
  expect(hasDot()).toBe(true);
  for (const { type } of GameHallEntranceConfig) GameHallModule.Ins.see(type);
  expect(hasDot()).toBe(false);

  openView('MiniSnakeGameView', UILayerType.View, { level: 1 });
  await game.pass(1);
  const { game: square } = UIMgr.Ins.getView(MiniSnakeGameView)!;
  const { onShow } = square;
  let snake!: Snake;
  square.onShow = (shown) => onShow(snake = shown);
  const level = MinigameLO.find(Type.Snake, 1)!.setting as SnakeLevel;
  square.begin(level, level.seed);
  while (!snake.isOver) {
    square.ndJoystick.onSteer(choose(snake));
    await game.pass(0.1);
  }
  await game.pass(2);
  const result = game.view('MiniGameResultView');
  expect([result.shows('挑战成功'), result.items('list_rewards').length]).toEqual([true, 1]);
  await result.tap('下一关');
  expect([game.view('MiniSnakeGameView').label('lb_level'), GameHallModule.Ins.getMaxPassLevelByType(Type.Snake)]).toEqual(['第2关', 1]);
  await game.host.control.run('clock', { days: 1 });
  await game.reload();
  await game.tap('gp_start');
  openView('GameHallMainView', UILayerType.View);
  await game.pass(1);
  expect(hasDot()).toBe(true);
});

test('who begins anew as soon as he has lost plays on, and isn’t told of the last try', async () => {
  const game = await play({ account: 'late game' });
  await game.tap('gp_start');
  openView('MiniSnakeGameView', UILayerType.View, { level: 1 });
  await game.pass(1);
  const { game: square } = UIMgr.Ins.getView(MiniSnakeGameView)!;
  const over = vi.spyOn(square, 'onOver');
  // Straight on he comes to the rim of the square.
  square.ndJoystick.onSteer(0);
  while (!over.mock.calls.length) await game.pass(0.1);
  await game.view('MiniSnakeGameView').tap('reStartBtn');
  await game.pass(1);
  expect([UIMgr.Ins.isOpen('MiniGameResultView'), game.view('MiniSnakeGameView').shows('goSurvive')]).toEqual([false, true]);
});

test.each([false, true])('a helping item costs an advertisement, unless (%s) the hall goes without them', async (isFree) => {
  const game = await play({ account: 'late game', switches: { IsGameHallAdvPass: isFree } });
  await game.tap('gp_start');
  game.host.gameServer.game.change(() => (recordOf(game.player, Type.Match3).items = 0));
  await game.reload();
  await game.tap('gp_start');
  openView('MiniGameMatch3View', UILayerType.View, { level: 1 });
  await game.pass(1);
  const films = vi.spyOn(SDKMgr.Ins, 'playAds');
  const tram = game.view('MiniGameMatch3View');
  const waiting = () => tram.part('cards').node.children.length;
  await tram.part('cards').tap('cardPrefab');
  const before = waiting();
  await tram.tap('撤回');
  await game.view('MiniGameMatch3ItemTipsPanel').tap('分 享');
  if (!isFree) SDKMgr.Ins.dispatchEvent(SDKMgrEvents.AdWatchDone, films.mock.calls[0]![0]);
  await game.pass(1);
  expect([films.mock.calls.map(([ad]) => ad.ad_position), waiting()]).toEqual([isFree ? [] : ['match3UseItem'], before + 1]);
});

test('quick fingers: who is tapped while another one gets into the tram follows by himself', async () => {
  const game = await play({ account: 'late game' });
  await game.tap('gp_start');
  openView('MiniGameMatch3View', UILayerType.View, { level: 1 });
  await game.pass(1);
  const { children } = game.view('MiniGameMatch3View').part('cards').node;
  const before = children.length;
  for (const card of children.slice(-3)) game.touch(card.middle);
  await game.pass(1);
  expect(children.length).toBe(before - 3);
});

test('two taps let animals change places, and what strikes the boss is what the host counts', async () => {
  const game = await enterEvent(7017);
  const view = game.view('ChessView7017');
  await view.tap('开始');
  const { board } = UIMgr.Ins.getView(ChessView7017)!;
  const moves = board.game!.cells.flatMap((_, cell) =>
    [0, 2].filter((way) => board.game!.worthOf(cell, way) > 0).map((way) => [cell, board.game!.neighbour(cell, way)])
  );
  for (const cell of moves[0]!) {
    game.touch(board.pieces.toWorld(IsoGridHandler.placeOf(cell)));
    await game.pass(0.2);
  }
  await game.pass(62);
  const { score } = game.host.gameServer.game.change(() => runOf(game.player, 7017)!.data);
  expect([score > 0, game.view('ActView337EndView').label('lb_score'), view.label('lb_score')]).toEqual([true, `${score}分`, `${score}分`]);
});

test('somebody dances beside the balloon from its start until it lies in the river', async () => {
  const game = await enterEvent(Activity.Activity6017);
  const dancer = UIMgr.Ins.getView(ActView6017)!.heroDynamicModel;
  const moves = vi.spyOn(dancer, 'play');
  const view = game.view('ActView6017');
  await view.tap('开始');
  expect(moves.mock.lastCall?.[0]).toBe('wudao');
  await view.tap('touchNode');
  await game.pass(6);
  const { score } = game.host.gameServer.game.change(() => runOf(game.player, Activity.Activity6017)!.data);
  expect([moves.mock.lastCall?.[0], game.view('ActView337EndView').label('lb_score')]).toEqual(['daiji', `${score}分`]);
});

test('what a boss guards comes once, after the fight, and the next one steps down', async () => {
  const game = await play({ account: 'late game' });
  await game.tap('gp_start');
  await game.host.control.run('activity', { code: 9027, begins: -60, lasts: 600_000 });
  const { game: host } = game.host.gameServer;
  const data = () => host.change(() => runOf(game.player, 9027)!.data as { passed: number });
  const { t_stage: all } = stageRows[0]!.content as StageConfig;
  // He goes with all who can do something to the last of them.
  const passed = all.length - 1;
  const able = heroesOf(game.player).all.filter(({ code }) => !isFutile(all[passed]!, code)).slice(0, 5);
  host.change(() => {
    Object.assign(data(), { passed });
    teamsOf(game.player).teams[0]!.members = able.map(({ uuid }, place) => ({ uuid, pos: place + 1, original: uuid }));
  });
  host.random = seeded(3);
  await game.reload();
  await game.tap('gp_start');
  ActivityModule.Ins.openViewByCode(9027);
  await game.pass(2);
  const page = game.view('ActEntranceView');
  expect(page.label('lb_stage')).toBeTruthy();
  await page.tap('换队伍');
  await game.tap('队伍1');
  await game.tap('使 用');
  await game.view('HeroFormationView').tap('closeBtn');
  await page.tap('挑 战');
  expect([data().passed, game.shows('恭喜获得')]).toEqual([passed + 1, false]);
  for (let second = 0; second < 150 && !UIMgr.Ins.isOpen('CommonRewardView'); second++) await game.pass(1);
  expect(game.view('CommonRewardView').items('list').length).toBe(all[passed]!.rewards.length);
});
