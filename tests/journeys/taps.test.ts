import { GashaponEntryLO } from '#client/config/lo/GashaponEntryLO';
import { SocketMgr } from '#client/extension/socket/SocketMgr';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { SeasonArenaSubViewType as Arena } from '#client/module/arena/SeasonArenaSubViewType';
import { GashaponModule, PET_SHOP } from '#client/module/gasha/GashaponModule';
import { HeroModule } from '#client/module/hero/HeroModule';
import { LoginGameDefine } from '#client/proxy/define/LoginGameDefine';
import { ErrorCode } from '#client/rules/ErrorCode';
import { ITEM } from '#content/tables/items/codes';
import { grant, type Entry } from '#host/game/booking';
import { heroesOf } from '#host/module/hero/heroes';
import { late } from '#tests/inMemory';
import type { Part } from '#tests/Part';
import { play, type Game } from '#tests/play';
import { loadContent } from '#tools/content/load';
import { beforeAll, expect, test, vi } from 'vitest';

beforeAll(loadContent);

/** He has something to spend, and his host answers after a second and a half. */
async function enter(): Promise<Game> {
  const game = await play({ account: 'late game' });
  await game.tap('gp_start');
  const [type, code] = GashaponEntryLO.get(PET_SHOP)!.costs.triples[0]!;
  game.host.gameServer.game.change(() => grant(game.player, [[type, code, 50], ...ITEM.heroBoxes.map((box): Entry => [3, box, 5])]));
  await game.reload();
  SocketMgr.Ins.transport = late(SocketMgr.Ins.transport, 1.5);
  await game.tap('gp_start');
  await game.pass(8);
  return game;
}

/** What goes to the server when these buttons are tapped one after the other: the names of the values. */
async function ask(game: Game, pause: number, ...buttons: (string | Part)[]): Promise<string[]> {
  const places = buttons.map((button) => (typeof button === 'string' ? game.part(button) : button).node.middle);
  const send = vi.spyOn(SocketMgr.prototype, 'send').mockClear();
  for (const place of places) {
    game.touch(place);
    await game.pass(pause);
  }
  return send.mock.calls.filter(([module]) => module !== LoginGameDefine.module).map(([, , message]) => Object.keys(message ?? {}).join());
}

test('a box is opened once, however often one taps before the answer', async () => {
  const game = await enter();
  for (const button of ['btn_bag', '礼包']) await game.tap(button);
  // A dress that one puts on lies first; of the boxes behind it one chooses what comes out.
  await game.view('BagView').items('grid')[1]!.tap();
  for (const button of ['btnUse', 'item']) await game.tap(button);
  expect(await ask(game, 0.4, 'btn_confirm', 'btn_confirm', 'btn_confirm')).toEqual(['code,num,choice']);
});

test('who leaves the shop before the lantern has come opens it at home, and can draw again there', async () => {
  const game = await enter();
  GashaponModule.Ins.isSkipping = true;
  await game.tap('宠物店');
  expect(await ask(game, 0.4, 'btn_1', 'btn_close')).toEqual(['entry,times,total']);
  expect(UIMgr.Ins.isOpen('GashaponMainView')).toBe(false);
  await game.pass(3);
  expect([game.view('GashaponResultView').items('reward_item').length, GashaponModule.Ins.temData!.effectPlayDone]).toEqual([1, true]);
  await game.tap('btn_tenfold');
  await game.pass(3);
  expect(game.view('GashaponResultView').items('reward_item').length).toBe(10);
});

test('a hero grows though his screen has closed before the answer', async () => {
  const game = await enter();
  const [hero] = game.host.gameServer.game.change(() => heroesOf(game.player).all.map((each) => Object.assign(each, { level: 101 })));
  const { uuid } = hero!;
  HeroModule.Ins.getLastestHeroInfo([uuid]);
  await game.pass(2);
  openView('HeroQuickTrainView', UILayerType.View, { uuid });
  await game.pass(1);
  expect(await ask(game, 0.2, 'upLevelBtn')).toHaveLength(1);
  UIMgr.Ins.close('HeroQuickTrainView', true);
  await game.pass(3);
  expect(HeroModule.Ins.getHero(uuid)!.level).toBeGreaterThan(101);
});

test('while a draw is under way no other one begins; after a refusal the button works again', async () => {
  const game = await enter();
  await game.tap('宠物店');
  await game.host.control.run('fail', { reply: 'MakeGashaponR_Gashapon_S2C', err: ErrorCode.NotNow });
  const draw = ['entry,times,total'];
  expect(await ask(game, 0.4, 'btn_10', 'btn_10', 'btn_1')).toEqual(draw);
  await game.pass(1);
  expect(await ask(game, 0.4, 'btn_10', 'btn_10')).toEqual(draw);
});

test.each([Arena.LocalArena, Arena.ServerArena])('nobody fights a rival who is about to change; of two that are tapped, the first one counts: arena %i',
  async (type) => {
    const game = await enter();
    const open = () => openView('SeasonArenaMainView', UILayerType.FullScreen, { type });
    open();
    await game.pass(4);
    const rivals = game.view('SeasonArenaMainView').items('list').map((rival) => rival.part('btn_fight'));
    open();
    expect(await ask(game, 0.4, rivals[0]!)).toEqual([]);
    await game.pass(2);
    expect(await ask(game, 0.4, rivals[0]!, rivals[1]!)).toEqual(['playerId']);
  });
