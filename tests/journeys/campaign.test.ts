import { beforeAll, expect, onTestFinished, test, vi } from 'vitest';
import { HangUpLO } from '#client/config/lo/HangUpLO';
import { GameButton } from '#client/extension/components/GameBtn/GameButton';
import { GameSpine } from '#client/extension/components/GameSpine';
import { GameSprite } from '#client/extension/components/GameSprite';
import { TimerManager } from '#client/core/manager/TimerManager';
import { JumpMgr } from '#client/core/manager/JumpMgr';
import { ResourceManager } from '#client/extension/resource/ResourceManager';
import { TimeMgr } from '#client/extension/time/TimeMgr';
import { openView } from '#client/extension/ui/openView';
import { SDKMgr } from '#client/core/utils/SDKMgr';
import { UIEventType } from '#client/extension/ui/UIEventType';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { BattleEntityModel } from '#client/module/battle/scene/BattleEntityModel';
import { BattleMain } from '#client/module/battle/scene/BattleMain';
import { CommonModule } from '#client/module/common/CommonModule';
import { ModuleOpenView } from '#client/module/common/ModuleOpenView';
import { HangUpModule } from '#client/module/hangup/HangUpModule';
import { receiveReward } from '#client/module/hangup/receiveReward';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { SClientReward_GameDef_S2C } from '#client/proxy/proto/GameDefProto';
import { HangUpSystemProxy } from '#client/proxy/proxy/HangUpSystemProxy';
import { campOf } from '#client/rules/battle/positions';
import type { Node } from '#engine/Node';
import { ScrollView } from '#engine/ScrollView';
import { play, type Game } from '#tests/play';
import { stopClock } from '#tests/time';
import { loadContent } from '#tools/content/load';

/** Where enemies stand, seen from the middle of the battle. */
const SPOTS = [[120, 20], [120, -130], [230, 60], [250, -170]] as const;
const PAUSE = 0.25;

/** In the game; a veteran's team wins everywhere in the first chapters. */
async function enter(section = 1, account: 'new' | 'late game' = 'new'): Promise<Game> {
  const game = await play({ account });
  await game.tap('gp_start');
  if (section > 1) {
    await game.host.control.run('state', { account: 'ann', set: { riskLayer: section } });
    await game.reload();
    await game.tap('gp_start');
  }
  return game;
}

const progress = (): string => {
  const { sectionId, round } = HangUpModule.Ins.challengeInfo!;
  return `${sectionId}/${round}`;
};

/** Strikes where enemies stand, like somebody who can't wait. Answers how many seconds it took. */
async function strikeUntil(game: Game, isSo: () => boolean): Promise<number> {
  const layer = game.view('HangUpView').part('battle_layer').node;
  for (let taps = 0; taps < 400; taps++) {
    if (isSo()) return taps * PAUSE;
    const [x, y] = SPOTS[taps % SPOTS.length]!;
    game.touch(layer.toWorld({ x, y }));
    await game.pass(PAUSE);
  }
  throw new Error(`still at ${progress()}, with ${game}`);
}

/** What goes out about battles. */
function reports() {
  const sent = vi.spyOn(HangUpSystemProxy.prototype, 'DealBattleResultRequest').mockClear();
  onTestFinished(() => sent.mockRestore());
  return sent;
}

beforeAll(loadContent);

test('a new player wins by taps at the first try, and finds friends who fight for him', async () => {
  const game = await enter();
  expect(HangUpModule.Ins.rolePos).toMatchObject({ x: -230, y: 150 });
  expect(await strikeUntil(game, () => progress() === '1/2')).toBeLessThan(30);
  await strikeUntil(game, () => UIMgr.Ins.isOpen('HeroGetView'));
  expect(progress()).toBe('2/1');
  // Both introduce themselves first.
  for (let friend = 0; friend < 2; friend++) await game.tap('closeBtn');
  await game.pass(1);
  expect(game.view('CommonRewardView').items('list').length).toBeGreaterThan(1);
  await game.pass(5);
  expect(UIMgr.Ins.isOpen('CommonRewardView')).toBe(false);
  await strikeUntil(game, () => progress() === '2/2');
  await game.pass(1);
  await game.reload();
  await game.tap('gp_start');
  expect(progress()).toBe('2/2');
  expect(game.view('HangUpView').label('lb_wave')).toBe('2/5');
});

test('who has no team stands in its place himself', async () => {
  await enter(5);
  expect(HangUpModule.Ins.rolePos).toMatchObject({ x: -170, y: -62 });
});

test('the strip tells what each wave is, and the last one leads to the next section', async () => {
  const game = await enter(3, 'late game');
  const lanterns: string[] = [];
  for (const next of ['3/2', '3/3', '3/4', '3/5', '4/1']) {
    await game.pass(0.6);
    const icons = game.view('HangUpView').part('icons').node.children.filter(({ x, opacity }) => Math.abs(x) < 1 && opacity > 0);
    lanterns.push(...icons.map((icon) => icon.getComponent(GameSprite)!.source.split('_').at(-1)!));
    await strikeUntil(game, () => progress() === next);
  }
  expect(lanterns).toEqual(['guaiwu2', 'guaiwu2', 'guaiwu2', 'boss', 'bxg']);
});

test('a boss is announced on the home screen, never over what the player has opened', async () => {
  const game = await enter(3, 'late game');
  const announced = async (): Promise<boolean> => {
    let seen = false;
    for (const { sectionId } = HangUpModule.Ins.challengeInfo!; HangUpModule.Ins.challengeInfo!.sectionId === sectionId; await game.pass(0.2)) {
      seen ||= UIMgr.Ins.isOpen('BattleBossTipView');
    }
    return seen;
  };
  expect(await announced()).toBe(true);
  while (UIMgr.Ins.getTopView(UILayerType.View)) {
    UIMgr.Ins.closeByLayerType(UILayerType.View);
    await game.pass(1);
  }
  openView('PlayerInfoPanel', UILayerType.View);
  expect(await announced()).toBe(false);
});

test('what the fight brings opens at home, also when the player has just turned to another screen, or wants to', async () => {
  const game = await enter(3);
  const reward = new SClientReward_GameDef_S2C({ items: [{ type: 1, code: 2, num: 5 }] });
  const tapHeroes = (): void => game.touch(game.part('btn_hero').node.middle);
  const open = () => ['HeroMainView', 'CommonRewardView'].filter((name) => UIMgr.Ins.isOpenAndShowed(name));
  tapHeroes();
  receiveReward(reward);
  await game.pass(1);
  expect(open()).toEqual(['HeroMainView']);
  await game.view('MainView').tap('btn_risk');
  await game.pass(1);
  expect(open()).toEqual(['CommonRewardView']);
  UIMgr.Ins.close('CommonRewardView');
  await game.pass(1);
  receiveReward(reward);
  tapHeroes();
  await game.pass(1);
  expect(open()).toEqual(['CommonRewardView']);
});

test("a chapter's boss waits for the player, who sees what two sections have paid, then the boss, and nothing else", async () => {
  const game = await enter(13, 'late game');
  const isStill = (): boolean => HangUpModule.Ins.battleData.uuid !== '' && !game.node.getComponentsInChildren(BattleMain)[0]!._inBattle;
  await game.view('MainView').tap('btn_hero');
  while (progress() !== '15/1') await game.pass(1);
  await game.pass(300);
  expect([progress(), UIMgr.Ins.isOpen('BattleBossDescView')]).toEqual(['15/1', false]);
  await game.view('MainView').tap('btn_risk');
  const seen = new Set<string>();
  for (let moment = 0; moment < 100 && !seen.has('BattleBossDescView'); moment++) {
    const top = UIMgr.Ins.getTopView(UILayerType.View)?.name;
    if (top && top !== 'ModuleOpenView') seen.add(top);
    await game.pass(0.2);
  }
  expect([...seen]).toEqual(['CommonRewardView', 'BattleBossDescView']);
  while (isStill()) {
    expect(UIMgr.Ins.getTopView(UILayerType.View)?.name ?? 'BattleBossDescView').toBe('BattleBossDescView');
    await game.pass(0.2);
  }
});

test('who turns to his team while a boss is being loaded finds him waiting', async () => {
  const game = await enter(15, 'late game');
  await game.reload();
  const { preload } = ResourceManager.prototype;
  const slow = vi.spyOn(ResourceManager.prototype, 'preload').mockImplementation(function (this: ResourceManager, ...wanted: Parameters<typeof preload>) {
    TimeMgr.Ins.callLater(1, () => preload.apply(this, wanted));
  } as typeof preload);
  onTestFinished(() => slow.mockRestore());
  await game.tap('gp_start');
  game.touch(game.part('btn_hero').node.middle);
  await game.pass(60);
  expect(progress()).toBe('15/1');
  await game.view('MainView').tap('btn_risk');
  await game.pass(1);
  expect(UIMgr.Ins.isOpen('BattleBossDescView')).toBe(true);
});

test('a win tells who is left and how often the player struck, a defeat only the latter', async () => {
  const game = await enter(4, 'late game');
  const sent = reports();
  const { x, y } = game.view('HangUpView').part('battle_layer').node.toWorld({ x: SPOTS[0][0], y: SPOTS[0][1] });
  for (let taps = 0; taps < 7; taps++) {
    game.touch({ x, y });
    await game.pass(0.1);
  }
  while (!sent.mock.calls.length) await game.pass(PAUSE);
  const [{ livesList, ...win }] = sent.mock.calls[0]!;
  expect(win).toMatchObject({ result: 1, clickNum: 7, battleUuid: expect.any(String) });
  expect(livesList!.length).toBeGreaterThan(0);
  expect(livesList!.every(({ key }) => Math.floor(key / 1000) === 1)).toBe(true);

  await game.host.control.run('state', { account: 'ann', set: { riskLayer: 300 } });
  await game.reload();
  await game.tap('gp_start');
  sent.mockClear();
  while (!sent.mock.calls.length) await game.pass(PAUSE);
  expect(sent.mock.calls[0]![0]).toEqual({ result: 2, clickNum: 0 });
  expect(progress()).toBe('300/1');
});

test('after a lost boss fight the whole team stands up, in full colour, and wins the next wave', async () => {
  const game = await enter(300, 'late game');
  const sent = reports();
  // Once the boss has won, the way leads through easier country.
  game.host.gameServer.game.change(() => void (game.player.state.riskLayer = 6));
  while (!sent.mock.calls.length) await game.pass(PAUSE);
  await game.pass(3);
  const { hud } = game.node.getComponentsInChildren(BattleMain)[0]!.blackboard;
  const team = hud._entityObjs.getValues().filter((model) => model instanceof BattleEntityModel && campOf(model.getData()!.entityId) === 1);
  expect(team.map(({ node }) => [node.active, node.opacity])).toEqual(Array(5).fill([true, 255]));
  while (sent.mock.calls.length < 2) await game.pass(PAUSE);
  expect(sent.mock.calls.map(([{ result }]) => result)).toEqual([2, 1]);
});

test('the end of a chapter is celebrated, and nothing is reported before the player has seen it', async () => {
  const game = await enter(15, 'late game');
  const sent = reports();
  await strikeUntil(game, () => game.shows('hangup_section_pass_view'));
  const card = game.view('HangupSectionPassView');
  expect(card.label('lb_cd')).toBe('10秒后自动关闭');
  await game.pass(9.5);
  expect([card.label('lb_cd'), sent.mock.calls.length]).toEqual(['1秒后自动关闭', 0]);
  expect(game.shows('通关BOSS关卡获得如下奖励')).toBe(true);
  await game.pass(2);
  expect([sent.mock.calls.length, progress()]).toEqual([1, '16/1']);
});

test('the last boss comes back for ever, and is celebrated once', async () => {
  const game = await enter(15, 'late game');
  const get = HangUpLO.get.bind(HangUpLO);
  const table = vi.spyOn(HangUpLO, 'get').mockImplementation((id) => (id === 16 ? null : get(id)));
  onTestFinished(() => table.mockRestore());
  const sent = reports();
  await strikeUntil(game, () => game.shows('hangup_section_pass_view'));
  await game.pass(12);
  expect([sent.mock.calls.length, progress()]).toEqual([1, '15/1']);
  await strikeUntil(game, () => sent.mock.calls.length === 2);
  await game.pass(1);
  expect([game.shows('hangup_section_pass_view'), progress()]).toEqual([false, '15/1']);
});

test('who closes the game while a chapter is being celebrated has won all the same', async () => {
  const game = await enter(15, 'late game');
  await strikeUntil(game, () => game.shows('hangup_section_pass_view'));
  await game.reload();
  await game.tap('gp_start');
  expect(progress()).toBe('16/1');
  expect(game.player.state.riskLayer).toBe(16);
});

test('four new functions appear one after the other, and their row scrolls; a single one stands in the middle', async () => {
  const game = await enter(2);
  const open = async (modules: Module[]) => {
    for (const module of modules) JumpMgr.Ins.addModuleJumpConfig(module, () => {});
    vi.spyOn(CommonModule.Ins, 'getNextModuleIds').mockReturnValueOnce(modules.map((id) => ({ id, pic: '', name: `${id}` })) as never);
    UIMgr.Ins.open(ModuleOpenView, UILayerType.View, { viewName: 'HangUpView' });
    await game.pass(0.25);
  };
  await open([Module.Bag, Module.Task, Module.Hero, Module.Summoner]);
  const names = () => [Module.Bag, Module.Task, Module.Hero, Module.Summoner].filter((id) => game.shows(`${id}`)).length;
  const seen = [names()];
  for (let i = 0; i < 3; i++) {
    await game.pass(0.2);
    seen.push(names());
  }
  expect(seen).toEqual([1, 2, 3, 4]);
  expect(game.part('sl_content').node.getComponent(ScrollView)!.horizontal).toBe(true);
  UIMgr.Ins.close(ModuleOpenView);
  await open([Module.Bag]);
  expect(game.part(`${Module.Bag}`).node.middle.x).toBeCloseTo(game.node.middle.x);
});

test.each([[599, 'ui_goupen_01', false], [600, 'ui_goupen_02', false], [1800, 'ui_goupen_03', false], [1e6, 'ui_goupen_03', true]])(
  'after %i s the bowl looks like %s', async (seconds, look, isFull) => {
    const game = await enter(4);
    const hangUpLGDt = TimerManager.Ins.getServerTime() - seconds;
    HangUpModule.Ins.updateHangupInfo({ ...HangUpModule.Ins.hangupInfo!, hangUpLGDt });
    const bowl = game.view('HangUpView');
    expect(bowl.part('sp_icon1').node.getComponent(GameSpine)!.source).toContain(look);
    expect(bowl.shows('满')).toBe(isFull);
    if (seconds === 600) expect(bowl.label('lb_reward_cd')).toBe('00:10:00');
  });

test.each(['new', 'late game'] as const)('for a %s player every button leads somewhere or says what is missing', async (account) => {
  const game = await enter(1, account);
  const opened: string[] = [];
  UIMgr.Ins.addListener(UIEventType.Open, (_type, [name]) => opened.push(name as string), game);
  const buttons = ['HangUpView', 'MainView'].flatMap((view) => buttonsIn(game.view(view).node).map(({ name }) => [view, name] as const));
  const silent: string[] = [];
  for (const [view, name] of buttons) {
    // Some make room for the banner of a skill, others come and go by themselves.
    for (let seconds = 0; seconds < 5 && !game.view(view).shows(name); seconds++) await game.pass(1);
    if (!game.view(view).shows(name)) continue;
    const seen = () => [game.messages.length, buttonsIn(game.view('HangUpView').node).length].join();
    const before = seen();
    opened.length = 0;
    await game.view(view).part(name).tap();
    // A list may unfold, too.
    if (!opened.length && seen() === before) silent.push(name);
    for (const other of opened) if (other !== 'HangUpView') UIMgr.Ins.close(other as never);
    CommonModule.Ins.switchMainState(Module.Risk, true);
    await game.pass(1);
  }
  // Who is at home already stays there.
  expect([buttons.length > 7, silent]).toEqual([true, ['btn_risk']]);
});

test('on Sunday the canyon says when it opens, on its card and to whoever taps it', async () => {
  stopClock('2024-03-10T12:00:00+08:00');
  const game = await enter(1, 'late game');
  JumpMgr.Ins.addModuleJumpConfig(Module.Canyon, () => {});
  await game.tap('btn_campaign');
  const card = game.view('CommonEntranceView').item('list', '狗神保卫战');
  expect([card.label('tip1_lb'), card.label('tip2_lb')]).toEqual([expect.stringMatching(/^距离开启还剩：11:59:/), '周一~周六开启']);
  await card.tap('img_bg');
  expect(game.messages.at(-1)).toBe('周一~周六开启');
});

const buttonsIn = (node: Node): Node[] =>
  node.activeInTree ? [...(node.getComponent(GameButton) ? [node] : []), ...node.children.flatMap(buttonsIn)] : [];

test('the fifth quick touch of a hidden place opens or closes the menu of testers', async () => {
  const game = await play({ account: 'new', switches: { OpenGM: 1, OpenGM2: 1 } });
  await game.tap('gp_start');
  const place = game.part('NewNodeGM2').node.middle;
  const touch = async (times: number): Promise<boolean> => {
    for (let time = 0; time < times; time++) {
      game.touch(place);
      await game.pass(0.1);
    }
    const isOpen = UIMgr.Ins.isOpen('GMButton');
    await game.pass(1);
    return isOpen;
  };
  const isThere = UIMgr.Ins.isOpen('GMButton');
  expect([await touch(4), await touch(7)]).toEqual([isThere, !isThere]);
  expect(game.shows('重复战斗')).toBe(true);
});

test.each([[{ TouTiao: 1 }, 1], [{}, 0]])('with the switches %j the platform shows its customer service %i times', async (switches, times) => {
  const game = await play({ account: 'new', switches });
  const cmd = vi.spyOn(SDKMgr.Ins.sdk, 'cmd');
  await game.tap('gp_start');
  expect(cmd.mock.calls.filter(([{ type }]) => type === 'TTKefu')).toEqual(Array(times).fill([{ type: 'TTKefu', visible: true }]));
});
