import { CanyonLO } from '#client/config/lo/CanyonLO';
import { CreepLevelLO } from '#client/config/lo/CreepLevelLO';
import { CreepLO } from '#client/config/lo/CreepLO';
import { HeroLO } from '#client/config/lo/HeroLO';
import { HeroDataLoader } from '#client/core/entity/loaders/HeroDataLoader';
import { GrayEffect } from '#client/extension/display/GrayEffect';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { BattleModule, BattleModuleEventType } from '#client/module/battle/BattleModule';
import { BattleHUD } from '#client/module/battle/scene/BattleHUD';
import { CanyonModule } from '#client/module/canyon/CanyonModule';
import { CanyonProxy } from '#client/module/canyon/CanyonProxy';
import { HeroModule } from '#client/module/hero/HeroModule';
import { WalletModule } from '#client/module/recharge/WalletModule';
import { EBattleType_Battle_Enum } from '#client/proxy/proto/BattleProto';
import type { SweepR_Canyon_S2C } from '#client/proxy/proto/CanyonProto';
import { EPropertyType_Property_Enum as Currency } from '#client/proxy/proto/PropertyProto';
import { AI_CANYON_ENTITY_ID, BattleEnterSceneType } from '#client/rules/battle/BattleClientDef';
import type { BattleVo } from '#client/rules/battle/BattleVo';
import type { Player } from '#host/game/Player';
import type { Journey } from '#host/module/canyon/journey';
import { battleResult } from '#tests/battleResult';
import { play, type Game } from '#tests/play';
import { stopClock } from '#tests/time';
import { loadContent } from '#tools/content/load';
import { beforeAll, expect, test, vi } from 'vitest';

beforeAll(loadContent);

/** Stands before the canyon, after what `prepare` has done. */
async function enter(prepare: (player: Player) => void = () => {}): Promise<Game> {
  const game = await play({ account: 'late game' });
  await game.tap('gp_start');
  await game.pass(1);
  game.host.gameServer.game.change(() => prepare(game.player));
  CanyonProxy.Ins.GetCanyonInfoRequest();
  openView('CanyonMainView', UILayerType.FullScreen);
  await game.pass(1);
  return game;
}

const CANYON = EBattleType_Battle_Enum.EBattleTypeCanyon;
const canyonOf = (player: Player) => player.part('Canyon', () => ({ journey: null as Journey | null, won: 0, best: 0 }));
const usedToday = (used: number, bought: number) => (player: Player) =>
  void Object.assign(player.today('Canyon', () => ({ used: 0, bought: 0 })), { used, bought });

/** Bound ones are spent first. */
const diamonds = (): number => WalletModule.Ins.getCurrency(Currency.EPropertyTypeDiamond) + WalletModule.Ins.getCurrency(Currency.EPropertyTypeDiamond2);

const fightOn = (game: Game): Promise<void> => game.view('CanyonBattleView').tap('btn_fight');

test('into the canyon: a stage is won, a gift goes into the pot, and the next stage waits', async () => {
  const game = await play({ account: 'late game' });
  await game.tap('gp_start');
  await game.pass(1);
  const ways: (BattleEnterSceneType | undefined)[] = [];
  const note = (_event: unknown, [{ uuid, battleType }]: [BattleVo]): void => {
    if (battleType === CANYON) ways.push(BattleModule.Ins.getCustomParamsByBattleUUID(uuid)?.enterType);
  };
  BattleModule.Ins.addListener(BattleModuleEventType.BattleViewClose, note, ways);
  await game.pass(1);
  await game.view('MainView').tap('副本');
  await game.view('CommonEntranceView').item('list', '狗神保卫战').tap('img_bg');
  await game.pass(1);
  const main = game.view('CanyonMainView');
  expect([main.label('buyTimes'), main.part('challenge_btn').label('label')]).toEqual(['进入次数：1', '进入闯关']);
  await main.tap('challenge_btn');
  await game.view('CanyonConfirmFormationView').tap('btn_go');
  await game.pass(1);
  const camp = game.view('CanyonBattleView');
  for (const stage of [1, 2]) {
    expect(camp.label('stage_lb')).toBe(`第${stage}关`);
    await fightOn(game);
    await battleResult(game);
    UIMgr.Ins.close('BattleResultView');
    await game.pass(1);
    const [gift] = CanyonModule.Ins.challenge!.offer;
    const choice = game.view('CanyonSelectBuffView');
    game.touch(choice.part('buff1').node.middle);
    expect(choice.shows('btn_ok')).toBe(false);
    await game.pass(1);
    expect([...CanyonModule.Ins.buffList].at(-1)).toBe(gift);
  }
  expect(ways.slice(0, 2)).toEqual([BattleEnterSceneType.LeftMove_RightMove, BattleEnterSceneType.LeftStand_RightMove]);
});

test('who hands on his level and his equipment reads to whom', async () => {
  const game = await play({ account: 'late game' });
  await game.tap('gp_start');
  await game.pass(1);
  const [origin, target] = HeroModule.Ins.heroList;
  const passed: string[] = [];
  openView('HeroSelectView', UILayerType.View, { originUuid: origin!.uuid, heirs: [target!.uuid], inherit: (uuid: string) => void passed.push(uuid) });
  await game.pass(1);
  const panel = game.view('HeroSelectView');
  expect(panel.label('tips')).toBe('');
  await panel.items('heroes')[0]!.tap();
  const [from, to] = [origin!, target!].map((hero) => HeroDataLoader.of(hero).name);
  expect(panel.label('tips')).toBe(`将${from}的等级装备100%转移至${to}`);
  await panel.tap('okBtn');
  expect(passed).toEqual([target!.uuid]);
});

test('what was won last time is skipped, told, and its gifts are chosen afterwards', async () => {
  const game = await enter((player) => void Object.assign(canyonOf(player), { won: 12, best: 5 }));
  await game.view('CanyonMainView').tap('challenge_btn');
  await game.view('CanyonConfirmFormationView').tap('btn_go');
  await game.pass(1);
  await game.view('CanyonBattleView').tap('btn_sweep');
  expect(game.shows('扫荡结束，共通关5关，获得以下奖励')).toBe(true);
  expect(UIMgr.Ins.isOpen('CanyonSelectBuffView')).toBe(false);
  UIMgr.Ins.close('CommonRewardView');
  await game.pass(1);
  expect(game.view('CanyonSelectBuffView').label('lb_stage')).toBe('还能选5个');
  await game.view('CanyonSelectBuffView').tap('btn_quick');
  await game.pass(1);
  expect([CanyonModule.Ins.buffList.length, UIMgr.Ins.isOpen('CanyonSelectBuffView')]).toEqual([5, false]);
  await game.view('CanyonBuffRewardView').tap('btn_ok');
  expect(UIMgr.Ins.isOpen('CanyonBuffRewardView')).toBe(false);
});

test('whoever sends somebody home from the canyon has him in his team as before', async () => {
  const game = await enter();
  const team = [...HeroModule.Ins.uuidListOnPos];
  await game.view('CanyonMainView').tap('challenge_btn');
  await game.view('CanyonConfirmFormationView').tap('btn_go');
  openView('CanyonHeroBagView', UILayerType.View);
  await game.pass(1);
  const travellers = CanyonModule.Ins.travellers.length;
  await game.view('CanyonHeroBagView').items('list')[0]!.tap();
  await game.view('HeroSelectView').tap('putDownBtn');
  await game.view('CommonTipsDialog').tap('btn_confirm');
  await game.pass(1);
  expect([CanyonModule.Ins.travellers.length, [...HeroModule.Ins.uuidListOnPos]]).toEqual([travellers - 1, team]);
});

test('skipping that brings nothing leads to the gifts at once', async () => {
  const game = await enter();
  const { stageInfo, challenge: challengeInfo } = CanyonModule.Ins;
  const settle = vi.spyOn(CanyonProxy.Ins, 'DealSweepBuffRequest').mockReturnValue();
  CanyonProxy.Ins.SweepRResponse({ err: 0, canyonInfo: { stageInfo, challengeInfo } } as SweepR_Canyon_S2C, [{}]);
  await game.pass(1);
  expect([settle.mock.calls, UIMgr.Ins.isOpen('CommonRewardView')]).toEqual([[[]], false]);
});

test('the button says what entering costs, and that is what is paid', async () => {
  const game = await enter(usedToday(0, 1));
  const main = game.view('CanyonMainView');
  const button = () => [main.label('buyTimes'), main.part('challenge_btn').label('label'), main.shows('costNum') ? main.label('costNum') : ''];
  expect(button()).toEqual(['进入次数：2', '进入闯关', '']);
  game.host.gameServer.game.change(() => usedToday(1, 0)(game.player));
  CanyonProxy.Ins.GetCanyonInfoRequest();
  await game.pass(1);
  expect(button()).toEqual(['进入次数：0', '再次闯关', 'x50']);
  const before = diamonds();
  await main.tap('challenge_btn');
  await game.view('CanyonConfirmFormationView').tap('btn_go');
  expect(diamonds()).toBe(before - 50);
});

test("whoever has bought all of a day's tries hears it before he chooses his team", async () => {
  const game = await enter(usedToday(100, 99));
  await game.view('CanyonMainView').tap('challenge_btn');
  expect([game.messages.at(-1), UIMgr.Ins.isOpen('CanyonConfirmFormationView')]).toEqual(['今日购买次数已用完', false]);
});

test.each([
  // 482,400 and 50,400 seconds, less those until the screen is there.
  { day: '2024-03-04', tip: '距离结束还剩：', left: /^5天13:59:5\d$/, says: '登录成功，欢迎回来', opens: true },
  { day: '2024-03-10', tip: '距离开启还剩：', left: /^13:59:5\d$/, says: '星期天峡谷关门扫地', opens: false },
])('its week ends on Saturday: $day at ten', async ({ day, tip, left, says, opens }) => {
  stopClock(`${day}T10:00:00+08:00`);
  const game = await enter();
  const main = game.view('CanyonMainView');
  const isGrey = main.part('challenge_btn').node.getComponent(GrayEffect)?.enabled ?? false;
  expect([main.label('countdown_tip_lb'), main.label('countdown_lb'), isGrey]).toEqual([tip, expect.stringMatching(left), !opens]);
  await main.tap('challenge_btn');
  expect([game.messages.at(-1), UIMgr.Ins.isOpen('CanyonConfirmFormationView')]).toEqual([says, opens]);
});

test('a boss shows who he is; when the fight is lost the tower falls, and everybody goes home', async () => {
  const game = await enter();
  await game.view('CanyonMainView').tap('challenge_btn');
  await game.view('CanyonConfirmFormationView').tap('btn_go');
  game.host.gameServer.game.change(() => Object.assign(canyonOf(game.player).journey!, { stageId: 25, level: CreepLevelLO.store.length }));
  CanyonProxy.Ins.GetCanyonInfoRequest();
  await game.pass(1);
  await fightOn(game);
  await game.pass(4);
  const fight = game.view('CanyonBattleView');
  expect([fight.shows('btn_fight'), fight.label('boss_tip_lb')]).toEqual([false,
    HeroLO.get(CreepLO.get((JSON.parse(CanyonLO.get(25)!.creeps) as number[][])[0]![0]!)!.heroId)!.name]);
  const hud = fight.node.getComponentsInChildren(BattleHUD)[0]!;
  const tower = hud.getModel(AI_CANYON_ENTITY_ID)!.node;
  const falling: unknown[] = [];
  BattleModule.Ins.addListener(BattleModuleEventType.BattleViewClose, (_event: unknown, [{ uuid, battleType }]: [BattleVo]) => {
    if (battleType === CANYON) falling.push(BattleModule.Ins.getCustomParamsByBattleUUID(uuid)?.args.ext?.dyingEntityID);
  }, falling);
  expect(tower.opacity).toBe(255);
  await battleResult(game);
  expect(tower.isValid && tower.opacity > 20).toBe(false);
  UIMgr.Ins.close('BattleResultView');
  await game.pass(1);
  expect([game.view('CanyonBattleResultView').label('pass_stage_tip_lb'), UIMgr.Ins.isOpen('CanyonBattleView'), falling]).toEqual(['恭喜你本轮通关24关', false,
    [1198]]);
});

test('who leaves in the middle of a fight finds the next stage, and its gifts, when he comes back', async () => {
  const game = await enter();
  await game.view('CanyonMainView').tap('challenge_btn');
  await game.view('CanyonConfirmFormationView').tap('btn_go');
  await fightOn(game);
  await game.pass(3);
  UIMgr.Ins.close('CanyonBattleView');
  await game.pass(1);
  expect([CanyonModule.Ins.stageInfo!.stageId, UIMgr.Ins.isOpen('CanyonSelectBuffView')]).toEqual([2, false]);
  openView('CanyonBattleView', UILayerType.FullScreen);
  await game.pass(1);
  await game.view('CanyonSelectBuffView').tap('btn_ok');
  expect(game.view('CanyonBattleView').label('stage_lb')).toBe('第2关');
});

test('who reloads before the end of his last fight is paid when he comes back, once', async () => {
  const game = await enter();
  await game.view('CanyonMainView').tap('challenge_btn');
  await game.view('CanyonConfirmFormationView').tap('btn_go');
  game.host.gameServer.game.change(() =>
    Object.assign(canyonOf(game.player).journey!, { stageId: 28, level: CreepLevelLO.store.length, prizes: [[1, 1, 500]] })
  );
  CanyonProxy.Ins.GetCanyonInfoRequest();
  await game.pass(1);
  await fightOn(game);
  await game.reload();
  await game.tap('gp_start');
  await game.pass(1);
  const before = diamonds();
  openView('CanyonMainView', UILayerType.FullScreen);
  await game.pass(1);
  const result = game.view('CanyonBattleResultView');
  expect([result.label('pass_stage_tip_lb'), result.items('ScrollView_reward').length > 0, diamonds()]).toEqual(['恭喜你本轮通关27关', true, before + 500]);
  await result.tap('btn_ok');
  UIMgr.Ins.close('CanyonMainView');
  openView('CanyonMainView', UILayerType.FullScreen);
  await game.pass(1);
  expect([UIMgr.Ins.isOpen('CanyonBattleResultView'), diamonds()]).toEqual([false, before + 500]);
});

test('what was won can be seen at once, before its light has come', async () => {
  const game = await enter();
  openView('CanyonMagicalListView', UILayerType.View, { list: [2, 1].map((code) => ({ type: 1, code, num: 30 })) });
  await game.pass(0.1);
  expect(game.view('CanyonMagicalListView').items('list').map((item) => item.part('baseItemNode').node.opacity > 128)).toEqual([true, true]);
});

test('who stands in the camp when the week ends finds himself before the canyon', async () => {
  stopClock('2024-03-09T23:59:30+08:00');
  const game = await enter();
  await game.view('CanyonMainView').tap('challenge_btn');
  await game.view('CanyonConfirmFormationView').tap('btn_go');
  expect(UIMgr.Ins.isOpen('CanyonBattleView')).toBe(true);
  await game.pass(40);
  expect([UIMgr.Ins.isOpen('CanyonBattleView'), game.view('CanyonMainView').label('countdown_tip_lb')]).toEqual([false, '距离开启还剩：']);
});

test('who looks at the modes as a day ends sees which of them close', async () => {
  stopClock('2024-03-09T23:59:40+08:00');
  const game = await play({ account: 'late game' });
  await game.tap('gp_start');
  await game.pass(1);
  await game.view('MainView').tap('副本');
  const isClosed = (): boolean => game.view('CommonEntranceView').item('list', '狗神保卫战').shows('img_lock');
  expect(isClosed()).toBe(false);
  await game.pass(30);
  expect(isClosed()).toBe(true);
});
