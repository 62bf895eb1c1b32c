import { UIMgr } from '#client/extension/ui/UIMgr';
import { AbyssMazeProxy } from '#client/module/abyssMaze/AbyssMazeProxy';
import { MineClearanceModule } from '#client/module/abyssMaze/MineClearanceModule';
import { MazeEvent as Event } from '#client/rules/abyssMaze/board';
import { canTurn } from '#client/rules/abyssMaze/ways';
import { known, type Maze } from '#host/module/abyssMaze/maze';
import { battleResult } from '#tests/battleResult';
import { play, type Game } from '#tests/play';
import { stopClock } from '#tests/time';
import { loadContent } from '#tools/content/load';
import { beforeAll, expect, test } from 'vitest';

beforeAll(loadContent);

const mazeOf = (game: Game): Maze => game.player.part('AbyssMaze', () => ({ maze: null as Maze | null })).maze!;

async function arrive(game: Game): Promise<void> {
  await game.tap('gp_start');
  await game.pass(1);
  await game.view('MainView').tap('副本');
  await game.view('CommonEntranceView').item('list', '深渊迷宫').tap('img_bg');
  await game.pass(1);
}

async function setOut(): Promise<Game> {
  const game = await play({ account: 'late game' });
  await arrive(game);
  await game.view('MinePreView').tap('btn_start');
  await game.view('MineFormationView').tap('btn_go');
  await game.pass(1);
  return game;
}

test('down the hatch: stones are turned, a guard tells his price, and all of it outlives a reload', async () => {
  const game = await setOut();
  const board = () => game.view('MineClearanceView');
  expect(board().label('lb_keys')).toBe('0/2');
  const near = [...Array(30).keys()].find((at) => canTurn(MineClearanceModule.Ins.known, at))!;
  game.host.gameServer.game.change(() => (mazeOf(game).stones[near]!.event = Event.Fire));
  await board().items('board')[near]!.tap();
  expect(MineClearanceModule.Ins.stoneAt(near)).toMatchObject({ isTurned: true, event: Event.Fire });

  const keeper = game.host.gameServer.game.change(() => {
    const maze = mazeOf(game);
    maze.section = 30;
    const at = Object.keys(maze.stones).map(Number).find((each) => known(maze)(each)!.event === Event.Keeper)!;
    maze.stones[at]!.isTurned = true;
    return at;
  });
  AbyssMazeProxy.Ins.GetAbyssMazeInfoRequest();
  await game.pass(1);
  await board().items('board')[keeper]!.tap();
  const tips = game.view('TipsView');
  expect([tips.label('lb_cost'), tips.items('prospects').length]).toEqual(['打得过，打完大概剩这么多生命', 5]);
  await tips.tap('btn_ok');
  await battleResult(game);
  expect(MineClearanceModule.Ins.stoneAt(keeper)!.isDone).toBe(false);
  UIMgr.Ins.close('BattleResultView');
  await game.pass(1);
  const before = MineClearanceModule.Ins.getModuleData();
  expect(MineClearanceModule.Ins.stoneAt(keeper)!.isDone).toBe(true);

  await game.reload();
  await arrive(game);
  expect([MineClearanceModule.Ins.getModuleData(), UIMgr.Ins.isOpen('MineClearanceView')]).toEqual([before, true]);
});

test('who has fallen is woken, and two heroes change places', async () => {
  const game = await setOut();
  game.host.gameServer.game.change(() => (mazeOf(game).heroes[0]!.life = 0));
  AbyssMazeProxy.Ins.GetAbyssMazeInfoRequest();
  await game.pass(1);
  const heroes = game.view('MineClearanceView').part('heroes');
  const slot = [1, 2, 3, 4, 5].find((number) => heroes.part(`pos${number}`).shows('复活'))!;
  await heroes.part(`pos${slot}`).tap();
  await game.view('RiseView').tap('btn_rise');
  expect([UIMgr.Ins.isOpen('RiseView'), MineClearanceModule.Ins.toolsLeft(Event.Potion), heroes.shows('复活')]).toEqual([false, 0, false]);

  await heroes.part('pos1').tap();
  expect(UIMgr.Ins.isOpen('CommonHeroInfoDetailView')).toBe(true);
  UIMgr.Ins.close('CommonHeroInfoDetailView');
  await game.pass(1);
  const places = [...MineClearanceModule.Ins.getModuleData()!.places];
  await game.drag('pos1', 'pos4');
  expect([...MineClearanceModule.Ins.getModuleData()!.places]).toEqual([places[3], places[1], places[2], places[0], places[4]]);
});

test('when nobody is left to fight, somebody is woken first', async () => {
  const game = await setOut();
  const keeper = game.host.gameServer.game.change(() => {
    const maze = mazeOf(game);
    Object.assign(maze, { places: maze.places.map(() => '') });
    for (const hero of maze.heroes) hero.life = 0;
    const at = Object.keys(maze.stones).map(Number).find((each) => known(maze)(each)!.event === Event.Keeper)!;
    maze.stones[at]!.isTurned = true;
    return at;
  });
  AbyssMazeProxy.Ins.GetAbyssMazeInfoRequest();
  await game.pass(1);
  await game.view('MineClearanceView').items('board')[keeper]!.tap();
  await game.view('TipsView').tap('btn_ok');
  expect(game.view('RiseView').items('fallen').length).toBe(5);
});

test('on Thursday the lid is closed', async () => {
  stopClock('2024-03-07T12:00:00+08:00');
  const game = await play({ account: 'late game' });
  await arrive(game);
  expect([game.messages.at(-1), UIMgr.Ins.isOpen('MinePreView')]).toEqual(['暂未开启', false]);
});
