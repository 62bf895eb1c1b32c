import { ChampionLO } from '#client/config/lo/ChampionLO';
import { openView } from '#client/extension/ui/openView';
import { prefabs } from '#client/extension/ui/prefabs';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { ChampionModule } from '#client/module/champion/ChampionModule';
import { ChampionProxy } from '#client/module/champion/ChampionProxy';
import { ChampionView } from '#client/module/champion/views/ChampionView';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import { battleResult } from '#tests/battleResult';
import { play, type Game } from '#tests/play';
import { loadContent } from '#tools/content/load';
import { beforeAll, expect, test, vi } from 'vitest';

beforeAll(loadContent);

/** Stands before a floor of the tower. */
async function enter(id: number): Promise<{ game: Game; tower: ChampionView }> {
  const game = await play({ account: 'late game' });
  await game.tap('gp_start');
  await game.pass(1);
  game.host.gameServer.game.change(() => Object.assign(game.player.part('Champion', () => ({ id: 1, rewards: [] as number[] })), { id }));
  ChampionProxy.Ins.GetChampionInfoRequest();
  await game.pass(1);
  await game.view('MainView').tap('副本');
  await game.view('CommonEntranceView').item('list', '荣耀之塔').tap('img_bg');
  await game.pass(1);
  return { game, tower: UIMgr.Ins.getView(ChampionView)! };
}

/** The row at which the player hangs; -1 while he climbs. */
function row(): number {
  const tower = UIMgr.Ins.getView(ChampionView)!;
  return [...Array(13).keys()].find((at) => Math.abs(tower._getPlayerPosByFloor(at).y - tower.playerModel.node.y) < 1) ?? -1;
}

test('on the roof waits a box, and behind it the next tower', async () => {
  const { game, tower } = await enter(10);
  const rows = tower.towerContent.dataProvider;
  expect([rows.length, rows[0]!.alterOptiId, rows.at(-1)!.alterOptiId, row()]).toEqual([12, 11, 0, 10]);
  await game.view('ChampionView').tap('challengeBtn');
  await battleResult(game);
  UIMgr.Ins.close('BattleResultView');
  await game.pass(0.3);
  expect(row()).toBe(-1);
  await game.pass(1);
  expect([row(), tower._startFloorId, ChampionModule.Ins.checkCurLayerCanGet()]).toEqual([11, 1, true]);
  await game.view('ChampionView').tap('rewardBox');
  await game.pass(2);
  UIMgr.Ins.close('CommonRewardView');
  await game.pass(2);
  expect([tower.stage.x < -300, tower.playerModel.paused]).toEqual([true, true]);
  await game.pass(4);
  expect([row(), tower._startFloorId, tower.stage.x]).toEqual([1, 11, 0]);
});

test('a floor far below his strength takes the player one tap and some seconds', async () => {
  const { game } = await enter(3);
  for (let floor = 0; floor < 3; floor++) {
    await game.view('ChampionView').tap('challengeBtn');
    await game.pass(4);
  }
  expect(row()).toBe(6);
});

test('while the fight is still being loaded, another tap begins no second one', async () => {
  const { game } = await enter(3);
  const load = prefabs.load.bind(prefabs);
  vi.spyOn(prefabs, 'load').mockImplementation((path, done) => (path.includes('battle_shell_view') ? () => {} : load(path, done)));
  await game.view('ChampionView').tap('challengeBtn');
  game.touch(game.view('ChampionView').part('challengeBtn').node.middle);
  await game.pass(1);
  expect(ChampionModule.Ins.championInfo!.id).toBe(4);
});

test('closed in the middle of the climb, it opens on the right floor', async () => {
  const { game } = await enter(3);
  await game.view('ChampionView').tap('challengeBtn');
  await battleResult(game);
  UIMgr.Ins.close('BattleResultView');
  await game.pass(0.3);
  expect(row()).toBe(-1);
  UIMgr.Ins.close(ChampionView);
  await game.pass(1);
  UIMgr.Ins.open(ChampionView);
  await game.pass(1);
  expect(row()).toBe(4);
});

test('closed in the middle of the leap, it opens at the foot of the next tower', async () => {
  const { game, tower } = await enter(11);
  await game.view('ChampionView').tap('rewardBox');
  await game.pass(1);
  UIMgr.Ins.close('CommonRewardView');
  await game.pass(2);
  expect(tower.playerModel.paused).toBe(true);
  UIMgr.Ins.close(ChampionView);
  await game.pass(1);
  UIMgr.Ins.open(ChampionView);
  await game.pass(1);
  const { stage, playerModel, _startFloorId } = UIMgr.Ins.getView(ChampionView)!;
  expect([row(), _startFloorId, stage.x, playerModel.paused]).toEqual([1, 11, 0, false]);
});

test('the panel of those who have passed a floor ends below the last of them, or says that nobody has', async () => {
  const { game } = await enter(3);
  const panel = async (id: number) => {
    openView('ChampionPassInfoView', UILayerType.View, { id });
    await game.pass(1);
    return game.view('ChampionPassInfoView');
  };
  const passed = await panel(1);
  const last = passed.items('list').at(-1)!.node;
  const ground = passed.part('list').node.parent!;
  const room = last.middle.y - last.height / 2 - (ground.middle.y - ground.height / 2);
  expect([room > 0, room < last.height]).toEqual([true, true]);
  const { id: top } = ChampionLO.store.getValues().at(-1)!;
  game.host.gameServer.game.change(() => game.player.realm.collection('tower').set(top, { passes: [], isAsked: true }));
  const roof = await panel(top);
  expect([roof.items('list').length, roof.shows('还没有人上过这一层')]).toEqual([0, true]);
});

test('the way to an activity is there while it runs, also if it begins or ends before the eyes of the player', async () => {
  const { game } = await enter(3);
  const seen: boolean[] = [];
  for (const begins of [0, null, 0]) {
    await game.host.control.run('activity', { code: Activity.ChampionWarOrder, begins });
    await game.pass(1);
    seen.push(game.view('ChampionView').shows('btn_order'));
  }
  expect(seen).toEqual([true, false, true]);
});
