import { HeroLO } from '#client/config/lo/HeroLO';
import { BTN_COLOR } from '#client/core/constant/screen';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSpine } from '#client/extension/display/GameSpine';
import { clock } from '#client/extension/time/clock';
import { openView, type ViewName } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { FishingEventType, FishingStatusType as Status } from '#client/module/fishing/FishingEnum';
import { FishingModule } from '#client/module/fishing/FishingModule';
import { FishingProxy } from '#client/module/fishing/FishingProxy';
import { FishTankModule } from '#client/module/fishTank/FishTankModule';
import { HeroModule } from '#client/module/hero/HeroModule';
import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';
import { EFishingResult_Fishing_Enum, type FishingR_Fishing_S2C } from '#client/proxy/proto/FishingProto';
import { biteOdds, lossOdds } from '#client/rules/fishing';
import { itemsOf, present } from '#host/game/booking';
import { anglerOf, attributesOf, landedBy } from '#host/module/fishing/angler';
import { play, type Game } from '#tests/play';
import { loadContent } from '#tools/content/load';
import { beforeAll, expect, test, vi } from 'vitest';

const [BREAD, SOAP] = [30001042, 30001019];
/** A cast from the throw to the panel with the catch. */
const WHOLE_CAST = 14;

beforeAll(loadContent);

/** On the pier, with nobody on the hook. */
async function goFishing(angler: object = {}): Promise<Game> {
  const game = await play({ account: 'late game' });
  await game.tap('gp_start');
  change(game, { hook: null, ...angler });
  FishingModule.Ins._initFishingInfo();
  await open(game, 'FishingMainView');
  return game;
}

const change = (game: Game, angler: object) => game.host.gameServer.game.change(() => Object.assign(anglerOf(game.player), angler));

async function open(game: Game, view: ViewName): Promise<void> {
  openView(view, UILayerType.View);
  await game.pass(1);
}

test('an answer that got lost is asked for again, and one cast costs one power and one bait', async () => {
  const game = await goFishing({ power: 1, bait: BREAD });
  const baits = itemsOf(game.player)[BREAD]!;
  const start = clock.now();
  const asked: number[] = [];
  const request = vi.spyOn(FishingProxy.Ins, 'FishingRequest').mockImplementation(() => void asked.push(Math.round((clock.now() - start) / 1000)));
  await game.tap('抛竿');
  await game.pass(6);
  expect(asked).toEqual([0, 3, 6]);
  game.host.gameServer.game.random = () => 0.95;
  request.mockRestore();
  await game.pass(WHOLE_CAST);
  await game.reload();
  await game.tap('gp_start');
  await open(game, 'FishingMainView');
  expect(anglerOf(game.player)).toMatchObject({ power: 0, hook: { code: FishingModule.Ins.currentfish!.code } });
  expect(itemsOf(game.player)[BREAD]).toBe(baits - 1);

  await game.tap('看鱼');
  await game.view('FishDetailView').tap('放进鱼箱');
  const { times } = anglerOf(game.player);
  await game.tap('抛竿');
  expect(game.messages).toContain('体力不足');
  expect(anglerOf(game.player).times).toBe(times);
});

test('the rod shows how a cast goes, whichever way it ends', async () => {
  const game = await goFishing({ sceneId: 3 });
  const rod = game.view('FishingMainView').part('_rodSpine').node.getComponent(GameSpine)!;
  const toast = () => game.view('FishingMainView').node.find('lb_toast')!.getComponent(GameLabel)!.string;
  const moves: string[] = [];
  const play = rod.play.bind(rod);
  rod.play = (action, ...rest) => {
    if (moves.at(-1) !== action) moves.push(action!);
    return play(action, ...rest);
  };
  const { gameServer } = game.host;
  const { sceneId, level: fishingLevel, bait } = anglerOf(game.player);
  const attributes = attributesOf(game.player);
  const rarest = biteOdds({ sceneId, fishingLevel, bait, attributes, landed: landedBy(game.player) }).at(-1)!.fish;
  const { break: line, escape } = lossOdds(rarest.color, attributes);
  const cast = async (fate: number): Promise<void> => {
    moves.length = 0;
    const draws = [0.999, fate, 0.5];
    gameServer.game.random = () => draws.shift() ?? 0.5;
    await game.tap('btn_cast');
    await game.pass(WHOLE_CAST);
  };
  await cast(line / 2);
  expect(moves).toEqual(['paogan', 'dengdai', 'zhongyu1', 'zhongyu2', 'duaxian1', 'duaxian2', 'daiji']);
  expect(toast()).toBe('鱼线断了');
  await cast(line + escape / 2);
  expect(moves.slice(4)).toEqual(['taotuo1', 'taotuo2', 'daiji']);
  expect(toast()).toBe('鱼逃跑了');
  await cast(0.99);
  expect(moves).toEqual(['paogan', 'dengdai', 'zhongyu1', 'zhongyu2', 'shanggou1', 'shanggou2']);
});

test('after fifty casts the rod works alone, until its fisher is tired or the bait is gone', async () => {
  const game = await goFishing({ times: 49, power: 4 });
  let view = game.view('FishingMainView');
  await view.tap('_btn_host');
  expect([view.label('lb_unlokc_tips'), view.label('lb_toast'), FishingModule.Ins.hostFishing]).toEqual(['钓满50次解锁', '钓满50次解锁', false]);
  await game.tap('抛竿');
  await game.pass(WHOLE_CAST);
  if (UIMgr.Ins.isOpen('FishDetailView')) await game.view('FishDetailView').tap('放进鱼箱');
  await view.tap('_btn_host');
  expect([view.shows('lb_unlokc_tips'), FishingModule.Ins.hostFishing]).toEqual([false, true]);
  await game.pass(4 * WHOLE_CAST);
  expect(anglerOf(game.player)).toMatchObject({ times: 53, power: 0, hook: null });
  expect([game.messages.at(-1), FishingModule.Ins.hostFishing]).toEqual(['体力不足', false]);
  expect(game.view('FishingHostResultView').items('list_catch').length).toBeGreaterThan(0);
  await game.view('FishingHostResultView').tap('辛苦了');

  game.host.gameServer.game.change(() => (itemsOf(game.player)[BREAD] = 0));
  await game.reload();
  await game.tap('gp_start');
  change(game, { power: 5, bait: BREAD });
  FishingModule.Ins._initFishingInfo();
  await open(game, 'FishingMainView');
  view = game.view('FishingMainView');
  await view.tap('_btn_host');
  await game.pass(1);
  expect([game.messages.at(-1), FishingModule.Ins.hostFishing]).toEqual(['当前鱼饵不足', false]);
});

test('the rod that works alone goes on after midnight, and loses nobody who was on the hook', async () => {
  const game = await goFishing({ times: 60, power: 20 });
  game.host.gameServer.game.random = () => 0.95;
  await game.view('FishingMainView').tap('_btn_host');
  await game.pass(2);
  const { hook } = anglerOf(game.player);
  await game.host.control.run('clock', { days: 1 });
  await game.pass(2);
  const { times } = anglerOf(game.player);
  await game.pass(2 * WHOLE_CAST);
  expect([anglerOf(game.player).times > times, FishingModule.Ins.hostFishing]).toEqual([true, true]);
  expect(FishingModule.Ins.getFish(hook!.uuid)?.code).toBe(hook!.code);
});

test('who casts by hand just before the rod does it alone goes on fishing', async () => {
  const game = await goFishing({ times: 60, power: 20 });
  FishingModule.Ins.hostFishing = true;
  await game.tap('抛竿');
  await game.pass(2 * WHOLE_CAST);
  expect(anglerOf(game.player).times).toBeGreaterThan(61);
});

test('the rod that works alone learns of casts that it has missed, and goes on', async () => {
  const game = await goFishing({ times: 60, power: 20 });
  await game.view('FishingMainView').tap('_btn_host');
  await game.pass(WHOLE_CAST);
  change(game, { times: 80 });
  await game.pass(3 * WHOLE_CAST);
  expect([anglerOf(game.player).times > 80, FishingModule.Ins.hostFishing]).toEqual([true, true]);
});

test('what the fisher changes while he waits for the fish stays changed', async () => {
  const game = await goFishing({ power: 10 });
  await game.tap('抛竿');
  FishingProxy.Ins.ChangeBaitRequest({ bait: BREAD });
  FishingProxy.Ins.BuyFishPowerRequest({ num: 1, bought: 0 });
  await game.pass(WHOLE_CAST);
  expect(FishingModule.Ins.fishingInfo).toMatchObject({ bait: BREAD, buyTimes: 1, power: anglerOf(game.player).power });
});

test('a cast takes its time and ends, however little the answer tells', async () => {
  const game = await goFishing();
  const fishing = FishingModule.Ins;
  const request = vi.spyOn(FishingProxy.Ins, 'FishingRequest').mockImplementation(() => {});
  const heard: Status[] = [];
  fishing.addListener(FishingEventType.FishingStatueUpdate, (_type, [status]) => heard.push(status), game);
  Object.assign(fishing, { fishingInfo: { power: 1, bait: fishing.normalBait } });
  fishing.startFishing();
  fishing.updateFishingResult({ result: EFishingResult_Fishing_Enum.Break, fishingInfo: { power: 0, recoverDt: 0 } } as FishingR_Fishing_S2C);
  expect(fishing.fishingRes).not.toBeNull();
  await game.pass(WHOLE_CAST);
  fishing.startFishing();
  expect([heard, request.mock.calls.length, game.messages.at(-1)]).toEqual([[Status.Start, Status.Result, Status.Normal], 1, '体力不足']);
});

test('the third ground lies where the river bends, and asks for a better fisher', async () => {
  const game = await goFishing({ level: 4, sceneId: 1 });
  await open(game, 'FishingGroundView');
  const view = game.view('FishingGroundView');
  const cards = view.part('_node_content').node.children;
  expect([cards[2]!.x, Number(cards[2]!.y.toFixed(2))]).toEqual([157, -590.18]);
  expect(view.shows('渔夫5级后解锁')).toBe(true);
  expect(anglerOf(game.player).sceneId).toBe(1);
});

test('washed attributes hang on the line until they are wanted', async () => {
  const game = await goFishing();
  game.host.gameServer.game.change(() => present(game.player, [[3, SOAP, 5]]));
  await game.pass(1);
  await game.view('CommonRewardView').tap();
  game.host.gameServer.game.random = () => 0.3;
  await open(game, 'FishingEquipUpgradeView');
  let view = game.view('FishingEquipUpgradeView');
  const state = () => [
    view.items('_newAttrList').length,
    view.shows('_newAttrItemBg'),
    view.shows('_newAttrItemBg2'),
    view.part('_btn_save_attr').node.getComponent(CommonButtonComponent)!.color,
  ];
  expect(state()).toEqual([0, false, false, BTN_COLOR.GRAY]);
  await view.tap('btn_refresh');
  expect(game.messages).toContain('洗练成功');
  expect(state()).toEqual([2, true, false, BTN_COLOR.GREEN]);

  await game.reload();
  await game.tap('gp_start');
  await open(game, 'FishingEquipUpgradeView');
  view = game.view('FishingEquipUpgradeView');
  expect(state()).toEqual([2, true, false, BTN_COLOR.GREEN]);
  const { refreshAttr } = FishingModule.Ins.getEquip(1)!;
  await view.tap('_btn_save_attr');
  expect([...FishingModule.Ins.getEquip(1)!.currentAttr]).toEqual([...refreshAttr]);
  expect(state()).toEqual([0, false, false, BTN_COLOR.GRAY]);
});

test('no fish leaves the box before its owner has agreed', async () => {
  const game = await goFishing();
  await open(game, 'FishingBoxAttrView');
  const count = () => FishingModule.Ins.fishList.length;
  const before = count();
  await game.view('FishingBoxAttrView').tap('btn_sell');
  expect([count(), game.view('CommonTipsDialog').shows('btn_confirm')]).toEqual([before, true]);
  await game.view('CommonTipsDialog').tap('btn_confirm');
  expect(count()).toBe(before - 1);
});

test('a hero who joins today has his tank at once', async () => {
  const game = await goFishing();
  const known = new Set([...HeroModule.Ins.heroList].map(({ code }) => HeroLO.get(code)!.subType));
  const { code } = HeroLO.store.getValues().find(({ subType }) => !known.has(subType))!;
  game.host.gameServer.game.change(() => present(game.player, [[2, code, 1]]));
  await game.pass(1);
  await game.tap('确 定');
  await game.view('CommonRewardView').tap();
  const newcomer = [...HeroModule.Ins.heroList].find((hero) => hero.code === code)!;
  expect(FishTankModule.Ins.getFishTankClientInfoByUuid(newcomer.uuid)?.level).toBe(1);
});
