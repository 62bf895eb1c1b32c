import { HangUpLO } from '#client/config/lo/HangUpLO';
import { ResourceManager } from '#client/extension/resource/ResourceManager';
import { TimeMgr } from '#client/extension/time/TimeMgr';
import { openView } from '#client/extension/ui/openView';
import { UIEventType } from '#client/extension/ui/UIEventType';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { BattleEntityModel } from '#client/module/battle/scene/BattleEntityModel';
import { BattleMain } from '#client/module/battle/scene/BattleMain';
import { HangUpModule } from '#client/module/hangup/HangUpModule';
import { HomeMoments } from '#client/module/main/HomeMoments';
import { campOf } from '#client/rules/battle/positions';
import { PAUSE, enterSection, progress, reports, strikeUntil } from '#tests/campaign';
import { loadContent } from '#tools/content/load';
import { beforeAll, expect, onTestFinished, test, vi } from 'vitest';

beforeAll(loadContent);

test('a boss is announced on the home screen, never over what the player has opened', async () => {
  const game = await enterSection(3, 'late game');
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

test("a chapter's boss waits for the player, for up to two minutes, and then nothing opens over him", async () => {
  const game = await enterSection(13, 'late game');
  await game.view('MainView').tap('btn_hero');
  while (progress() !== '15/1') await game.pass(1);
  await game.pass(100);
  expect([progress(), HangUpModule.Ins.isFightingBoss]).toEqual(['15/1', false]);
  await game.view('MainView').tap('btn_risk');
  const seen = new Set<string>();
  for (let moment = 0; moment < 100 && !seen.has('BattleBossDescView'); moment++) {
    const top = UIMgr.Ins.getTopView(UILayerType.View)?.name;
    if (top === 'ModuleOpenView') UIMgr.Ins.close(top);
    else if (top) seen.add(top);
    await game.pass(0.2);
  }
  expect([...seen]).toEqual(['BattleBossDescView']);
  HomeMoments.Ins.add(() => openView('PlayerInfoPanel', UILayerType.View));
  while (!game.node.getComponentsInChildren(BattleMain)[0]!._inBattle) {
    expect(UIMgr.Ins.getTopView(UILayerType.View)?.name ?? 'BattleBossDescView').toBe('BattleBossDescView');
    await game.pass(0.2);
  }
});

test('whoever stays away for longer finds the boss beaten, and celebrates when he comes home', async () => {
  const game = await enterSection(15, 'late game');
  await game.view('MainView').tap('btn_hero');
  for (let minutes = 0; minutes < 6 && progress() === '15/1'; minutes++) await game.pass(60);
  expect([HangUpModule.Ins.challengeInfo!.sectionId > 15, UIMgr.Ins.isOpen('HangupBattleResultView')]).toEqual([true, false]);
  await game.view('MainView').tap('btn_risk');
  for (let moment = 0; moment < 100 && !UIMgr.Ins.isOpen('HangupSectionPassView'); moment++) await game.pass(PAUSE);
  expect(UIMgr.Ins.isOpen('HangupSectionPassView')).toBe(true);
});

test('who turns to his team while a boss is being loaded finds him waiting', async () => {
  const game = await enterSection(15, 'late game');
  await game.reload();
  const { preload } = ResourceManager.prototype;
  const slow = vi.spyOn(ResourceManager.prototype, 'preload').mockImplementation(function(this: ResourceManager, ...wanted: Parameters<typeof preload>) {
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

test('who cannot beat a boss hears the news between two attempts, and is not introduced to him again', async () => {
  const game = await enterSection(300, 'late game');
  const isTold = (): boolean => UIMgr.Ins.isOpen('PlayerInfoPanel');
  while (!HangUpModule.Ins.isFightingBoss) await game.pass(PAUSE);
  HomeMoments.Ins.add(() => openView('PlayerInfoPanel', UILayerType.View));
  for (; HangUpModule.Ins.isFightingBoss; await game.pass(PAUSE)) expect(isTold()).toBe(false);
  UIMgr.Ins.close('HangupBattleResultView');
  for (let moment = 0; moment < 80 && !isTold(); moment++) await game.pass(PAUSE);
  expect([isTold(), HangUpModule.Ins.isFightingBoss]).toEqual([true, false]);
  UIMgr.Ins.close('PlayerInfoPanel');
  while (!HangUpModule.Ins.isFightingBoss) await game.pass(PAUSE);
  for (let moment = 0; moment < 10; moment++) {
    expect(UIMgr.Ins.isOpen('BattleBossDescView')).toBe(false);
    await game.pass(PAUSE);
  }
  // Whoever asks what would help has time to read it.
  const home = game.view('HangUpView');
  const isReported = (): boolean => home.shows('lb_news') && home.label('lb_news').startsWith('首领还剩');
  for (let moment = 0; moment < 300 && !isReported(); moment++) await game.pass(PAUSE);
  await home.tap('lb_news');
  await game.pass(10);
  await game.view('HangupBattleResultView').tap('招募宠物');
  expect([UIMgr.Ins.isOpen('GashaponMainView'), UIMgr.Ins.isOpen('HangupBattleResultView')]).toEqual([true, false]);
});

test('a boss who has won while the player looked elsewhere is not introduced to him again either', async () => {
  const game = await enterSection(300, 'late game');
  let introductions = 0;
  UIMgr.Ins.addListener(UIEventType.Open, (_type, [view]) => void (view === 'BattleBossDescView' && introductions++), game);
  for (let visit = 0; visit < 2; visit++) {
    await game.view('MainView').tap('btn_risk');
    while (!HangUpModule.Ins.isFightingBoss) await game.pass(PAUSE);
    await game.pass(5);
    await game.view('MainView').tap('btn_hero');
    while (HangUpModule.Ins.isFightingBoss) await game.pass(PAUSE);
  }
  expect(introductions).toBe(1);
});

test('after a lost boss fight the whole team stands up, in full colour, and wins the next wave', async () => {
  const game = await enterSection(300, 'late game');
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
  const game = await enterSection(15, 'late game');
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
  const game = await enterSection(15, 'late game');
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
  const game = await enterSection(15, 'late game');
  await strikeUntil(game, () => game.shows('hangup_section_pass_view'));
  await game.reload();
  await game.tap('gp_start');
  expect(progress()).toBe('16/1');
  expect(game.player.state.riskLayer).toBe(16);
});
