import { GuideFlowLO } from '#client/config/lo/GuideFlowLO';
import { GuidePlotLO } from '#client/config/lo/GuidePlotLO';
import { GuideStepLO } from '#client/config/lo/GuideStepLO';
import { HeroArtifactLO } from '#client/config/lo/HeroArtifactLO';
import { ItemLO } from '#client/config/lo/ItemLO';
import { MagicalLO } from '#client/config/lo/MagicalLO';
import { RuneLO } from '#client/config/lo/RuneLO';
import { NodeRecordEventType } from '#client/core/nodeRecord/NodeRecordEventType';
import { NodeRecordMgr } from '#client/core/nodeRecord/NodeRecordMgr';
import { TimeMgr } from '#client/extension/time/TimeMgr';
import { openView } from '#client/extension/ui/openView';
import { UIEventType } from '#client/extension/ui/UIEventType';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { CommonEffectUtils } from '#client/module/common/effects/CommonEffectUtils';
import { GuideModuleEventType } from '#client/module/guide/GuideEnum';
import { GuideModule } from '#client/module/guide/GuideModule';
import { GuideView } from '#client/module/guide/views/GuideView';
import { HangUpModule } from '#client/module/hangup/HangUpModule';
import { HangUpView } from '#client/module/hangup/home/HangUpView';
import { HeroModule } from '#client/module/hero/HeroModule';
import { HeroProxy } from '#client/module/hero/HeroProxy';
import { canRaise } from '#client/module/hero/utils/nextSteps';
import { HomeMoments } from '#client/module/main/HomeMoments';
import { StoryMgr } from '#client/module/story/StoryMgr';
import { isSectionDue } from '#client/rules/heroGrowth';
import { meetingStory } from '#client/rules/story';
import { grant, type Entry } from '#host/game/booking';
import { campaignOf } from '#host/module/hangup/progress';
import { hostParts, stateFolder } from '#tests/hostParts';
import { play, type Game } from '#tests/play';
import { loadContent } from '#tools/content/load';
import { beforeAll, expect, test } from 'vitest';

beforeAll(loadContent);

/** Not the first in the wardrobe. */
const ROOSTER = 53;
/** Shows where the screws are: nobody needs that who has plenty. */
const SCREWS = 24;
const MIDDLE = { x: 0, y: 0 };
/** Those who join in the first sections. */
const FIRST_FRIENDS = [41004001, 41005301, 41004701, 41005501, 41003901].map((code): Entry => [2, code, 1]);

async function arrive(folder = stateFolder()): Promise<Game> {
  const game = await play({ account: 'new', guide: true, parts: hostParts(folder) });
  await game.tap('gp_start');
  await game.pass(1);
  return game;
}

const section = (): number => HangUpModule.Ins.challengeInfo?.sectionId ?? 0;
const finished = (game: Game): number[] =>
  game.host.gameServer.game.change(() => game.player.part<{ finishFlows: number[] }>('Guide', () => ({ finishFlows: [] })).finishFlows);

/** Whoever isn't shown anything for a while closes what he has open. */
async function leave(game: Game, view: string): Promise<void> {
  const isLeft = (): boolean => !UIMgr.Ins.isOpen(GuideView) && UIMgr.Ins.getTopView(UILayerType.View)?.name === view;
  for (let moments = 0; moments < 20 && isLeft(); moments++) await game.pass(0.5);
  if (isLeft()) UIMgr.Ins.close(view);
}

/** Does what the finger shows. Elsewhere it closes panels, and strikes where enemies stand. */
async function follow(game: Game): Promise<void> {
  const guide = UIMgr.Ins.getView(GuideView);
  const top = UIMgr.Ins.getTopView(UILayerType.View)?.name;
  if (guide) game.touch(guide.node_shouzhi.toWorld({ x: 0, y: 0 }));
  else if (StoryMgr.Ins.isStroyPlaying()) game.touch({ x: 0, y: -400 });
  else if (UIMgr.Ins.isOpen('GuideOpenView')) await game.tap('lb_skip');
  else if (top === 'HeroGetView') await game.view(top).tap('closeBtn');
  else if (top && !game.shows('关闭')) await leave(game, top);
  else if (!top && !UIMgr.Ins.isOpenAndShowed('HangUpView')) await game.view('MainView').tap('btn_risk');
  else game.touch(top ? { x: 300, y: 620 } : { x: 120, y: -110 });
  await game.pass(0.3);
}

async function followUntil(game: Game, isSo: () => boolean): Promise<void> {
  for (let touches = 0; !isSo(); touches++) {
    if (touches > 1200) throw new Error(`the guide leads nowhere at step ${GuideModule.Ins.getStepVo()?.id}, with ${game}`);
    await follow(game);
  }
}

test('who follows the finger raises, draws and places a hero, gets past section 5, and is left alone on his next device', async () => {
  const folder = stateFolder();
  const game = await arrive(folder);
  const opening = game.view('GuideOpenView');
  const captions: string[] = [];
  for (let moment = 0; !opening.shows('lb_next_tips'); moment++) {
    expect(moment).toBeLessThan(80);
    captions.push(...GuidePlotLO.store.getValues().map(({ desc }) => desc).filter((text) => opening.shows(text) && !captions.includes(text)));
    game.touch({ x: 0, y: 0 });
    await game.pass(0.5);
  }
  expect(captions).toEqual(GuidePlotLO.store.getValues().map(({ desc }) => desc));
  game.touch({ x: 0, y: 0 });
  await followUntil(game, () => section() > 5 && HeroModule.Ins.heroList.length > 5 && finished(game).includes(5));
  const heroes = HeroModule.Ins.heroList;
  expect(Math.max(...heroes.map(({ level }) => level))).toBeGreaterThan(1);
  // The one who was drawn came last.
  expect([heroes.length, heroes.at(-1)!.pos > 0]).toEqual([6, true]);

  const done = finished(game);
  await game.host.gameServer.close();
  const other = await play({ account: 'new', guide: true, parts: hostParts(folder) });
  await other.tap('gp_start');
  await other.pass(3);
  expect([UIMgr.Ins.isOpen('GuideOpenView'), StoryMgr.Ins.isStroyPlaying(), UIMgr.Ins.isOpen(GuideView)]).toEqual([false, false, false]);
  expect(finished(other)).toEqual(done);
});

/** Everything is open, and the player can pay for whatever he is shown. */
async function makeRich(game: Game): Promise<void> {
  const { game: server } = game.host.gameServer;
  await game.host.control.run('state', { account: 'ann', set: { riskLayer: 200, level: 60 } });
  const [magical] = MagicalLO.store.getKeys();
  const toy = HeroArtifactLO.store.find(({ exType }) => exType === ROOSTER)!.code;
  const things = [...ItemLO.store.getKeys().map((code): Entry => [3, code, 1000]), ...RuneLO.store.getKeys().map((code): Entry => [7, code, 3])];
  server.change(() => grant(game.player, [...FIRST_FRIENDS, ...things, [6, magical!, 1], [9, toy, 1], [1, 1, 100_000], [1, 2, 10_000_000]]));
  await game.reload();
  await game.tap('gp_start');
}

type Interruption = (game: Game) => Promise<unknown>;
const closeScreen: Interruption = async () => (UIMgr.Ins.getTopView(UILayerType.View) ?? UIMgr.Ins.getTopView(UILayerType.ExtGame))?.close();
const loseLine: Interruption = (game) => game.host.control.run('drop', { account: 'ann' });
const beginAnew: Interruption = async (game) => {
  await game.reload();
  await game.tap('gp_start');
};

/** Whoever begins anew walks the whole way again: that takes long, so he does it where he has got farthest. */
function interruptionsOf(step: number): Interruption[] {
  const isLast = GuideFlowLO.store.getValues().some(({ steps }) => steps!.at(-1) === step);
  return [closeScreen, loseLine, ...(isLast ? [beginAnew] : [])];
}

test('whatever interrupts a step, the player goes on from there', async () => {
  const game = await arrive();
  const interrupted = new Map<number, number>();
  let reports = 0;
  const flows = GuideFlowLO.store.getKeys();
  const count = (): void => void reports++;
  let isRich = false;
  for (let touches = 0; finished(game).length < flows.length; touches++) {
    if (touches > 1200) throw new Error(`stuck after ${finished(game)} at step ${GuideModule.Ins.getStepVo()?.id}, with ${game}`);
    if (!isRich && finished(game).length) {
      isRich = true;
      await makeRich(game);
    }
    NodeRecordMgr.Ins.addListener(NodeRecordEventType.FinishGuide, count, game);
    const step = GuideModule.Ins.getStepVo();
    const times = interrupted.get(step?.id ?? 0) ?? 0;
    const interrupt = step && interruptionsOf(step.id)[times];
    if (!interrupt) await follow(game);
    else {
      interrupted.set(step.id, times + 1);
      await interrupt(game);
      await game.pass(1);
    }
  }
  expect(new Set(interrupted.keys())).toEqual(new Set(GuideStepLO.store.getKeys().filter((step) => Math.floor(step / 100) !== SCREWS)));
  await game.pass(2);
  expect(reports).toBe(1);
});

test('when the wardrobe opens, the bowl holds enough to strengthen somebody, and the dog knows it', async () => {
  const game = await arrive();
  const finishFlows = GuideFlowLO.store.getKeys().filter((flow) => flow !== SCREWS && flow !== 11);
  await game.host.control.run('state', { account: 'ann', part: 'Guide', set: { finishFlows, openScenes: [1], stories: [1] } });
  await game.host.control.run('state', { account: 'ann', set: { riskLayer: 12 } });
  game.host.gameServer.game.change(() => {
    grant(game.player, FIRST_FRIENDS);
    campaignOf(game.player).hangUpLGDt -= 8 * 60;
  });
  await game.reload();
  await game.tap('gp_start');
  await followUntil(game, () => finished(game).includes(11));
  expect(game.player.collection('Equips').all).not.toEqual([]);
});

test('of two ways the first is shown; nobody is held for long, and who wants to go alone is let go', async () => {
  const game = await arrive();
  await game.host.control.run('state', { account: 'ann', part: 'Guide', set: { finishFlows: [1], openScenes: [1], stories: [1] } });
  await makeRich(game);
  await game.pass(1);
  const isLed = (): number | undefined => GuideModule.Ins.getStepVo()?.id;
  const head = game.view('HangUpView').part('playerHead').node.middle;
  game.touch(head);
  await game.pass(1);
  expect([isLed(), UIMgr.Ins.isOpen('PlayerInfoPanel')]).toEqual([201, false]);
  await game.pass(4);
  game.touch(head);
  await game.pass(1);
  expect(UIMgr.Ins.isOpen('PlayerInfoPanel')).toBe(true);
  // On his next visit not at all.
  await game.reload();
  await game.tap('gp_start');
  await game.pass(1);
  expect(isLed()).toBe(201);
  game.touch(game.view('HangUpView').part('playerHead').node.middle);
  await game.pass(1);
  expect(UIMgr.Ins.isOpen('PlayerInfoPanel')).toBe(true);
  UIMgr.Ins.close('PlayerInfoPanel');
  await game.pass(5);
  await game.tap('跳过>>');
  expect([finished(game), isLed()]).toEqual([[1, SCREWS, 2], 901]);
});

test('what lies under the open signpost is shown once that has folded', async () => {
  const game = await arrive();
  const finishFlows = GuideFlowLO.store.getKeys().filter((flow) => flow !== 4);
  await game.host.control.run('state', { account: 'ann', part: 'Guide', set: { finishFlows, openScenes: [1], stories: [1] } });
  await game.host.control.run('state', { account: 'ann', set: { riskLayer: 6 } });
  await game.reload();
  await game.tap('gp_start');
  const isLed = (): number | undefined => GuideModule.Ins.getStepVo()?.id;
  await game.tap('btn_left_bottom');
  await game.pass(1);
  expect([isLed(), game.shows('gp_list')]).toEqual([undefined, true]);
  await game.pass(8);
  expect([isLed(), game.shows('gp_list')]).toEqual([401, false]);
});

test('while a boss fights nobody is led anywhere', async () => {
  const game = await arrive();
  const finishFlows = GuideFlowLO.store.getKeys().filter((flow) => flow !== 15);
  await game.host.control.run('state', { account: 'ann', part: 'Guide', set: { finishFlows, openScenes: [1], stories: [1, meetingStory(1)] } });
  game.host.gameServer.game.change(() => grant(game.player, FIRST_FRIENDS));
  const isLed: boolean[] = [];
  for (const riskLayer of [14, 15]) {
    await game.host.control.run('state', { account: 'ann', set: { riskLayer } });
    await game.reload();
    await game.tap('gp_start');
    await game.pass(12);
    isLed.push(UIMgr.Ins.isOpen(GuideView));
  }
  expect([HangUpModule.Ins.isFightingBoss, isLed]).toEqual([true, [true, false]]);
});

/** They belong to the fight. */
const ENTRANCES = ['BattleBossTipView', 'BattleBossDescView'];
const isFightSeen = (): boolean =>
  UIMgr.Ins.shownOn(UILayerType.View).every(({ name }) => ENTRANCES.includes(name)) &&
  !UIMgr.Ins.isOpen('CommonEffectView') && !UIMgr.Ins.getView(GuideView)?.shellNode.activeInTree;

/** Feeds whichever pet is behind, without a look at a screen: he would hear the news there. */
function raisePet(): void {
  const pet = [...HeroModule.Ins.heroList].sort((a, b) => a.level - b.level).find(canRaise);
  if (!pet) return;
  const { uuid, level, sectionLevel } = pet;
  if (isSectionDue(pet)) HeroProxy.Ins.HeroUpSectionRequest({ uuid, sectionLevel });
  else HeroProxy.Ins.HeroUpGradeRequest({ uuid, level, levels: 1 });
}

/** Strikes as long as somebody stands there, and answers what has opened after a look at it. */
async function fightAndAnswer(game: Game): Promise<void> {
  const top = UIMgr.Ins.getTopView(UILayerType.View)?.name;
  const enemy = UIMgr.Ins.getView(HangUpView)?.enemySpot;
  if (top && !ENTRANCES.includes(top)) {
    await game.pass(2);
    UIMgr.Ins.close(top);
  } else if (enemy && !top) game.touch(enemy);
  await game.pass(0.25);
}

test('who raises his pets and fights sees the fight nine tenths of the time; only new friends, new features and the end of the chapter open by themselves', async () => {
  const game = await arrive();
  while (UIMgr.Ins.isOpen('GuideOpenView') || StoryMgr.Ins.isStroyPlaying()) await follow(game);
  const opened: string[] = [];
  UIMgr.Ins.addListener(UIEventType.Open, (_type, [view]) => {
    if (!ENTRANCES.includes(view) && UIMgr.Ins.shownOn(UILayerType.View).some(({ name }) => name === view)) opened.push(`${view} ${section()}`);
  }, game);
  const minutes = (): number => TimeMgr.Ins.timestamp / 60_000;
  const start = minutes();
  let [seen, fought] = [0, 0];
  while (minutes() - start < 12) {
    // Once in three minutes he looks at how much stronger they get.
    const isRaising = (minutes() - start) % 3 < 0.3;
    const [before, isSeen] = [minutes(), isFightSeen()];
    if (isRaising) raisePet();
    await fightAndAnswer(game);
    if (isRaising) continue;
    fought += minutes() - before;
    if (isSeen) seen += minutes() - before;
  }
  expect(section()).toBeGreaterThan(14);
  expect(seen / fought).toBeGreaterThan(0.9);
  expect(opened).toEqual([
    'HeroGetView 2',
    'HeroGetView 3',
    'ModuleOpenView 6',
    'HeroGetView 6',
    'ModuleOpenView 12',
    'HangupBattleResultView 15',
    'HangupSectionPassView 15',
    'HeroGetView 16',
  ]);
});

test('the finger waits until all news have been told', async () => {
  const game = await arrive();
  await game.host.control.run('state', { account: 'ann', part: 'Guide', set: { finishFlows: [1], openScenes: [1], stories: [1] } });
  await makeRich(game);
  await game.pass(2);
  // Invitations wait for the finger in turn.
  expect([UIMgr.Ins.isOpen(GuideView), UIMgr.Ins.isLayerFree(UILayerType.View)]).toEqual([true, true]);
  const isOpen = () => UIMgr.Ins.isOpen('PlayerInfoPanel');
  const open = () => openView('PlayerInfoPanel', UILayerType.View);
  HomeMoments.Ins.add(open);
  // This one has to be loaded.
  HomeMoments.Ins.add(() => TimeMgr.Ins.callLater(0.3, open));
  await game.pass(1);
  UIMgr.Ins.close('PlayerInfoPanel');
  let wasLed = false;
  while (!isOpen()) {
    GuideModule.Ins.manualTrigger();
    await game.pass(1 / 60);
    wasLed ||= UIMgr.Ins.isOpen(GuideView);
  }
  expect(wasLed).toBe(false);
  UIMgr.Ins.close('PlayerInfoPanel');
  await game.pass(1);
  expect(UIMgr.Ins.isOpen(GuideView)).toBe(true);
});

test.each([[false, 'leaves'], [true, 'stays']])('an invitation that is touched (%s) %s', async (isTouched) => {
  const game = await play({ account: 'new' });
  await game.tap('gp_start');
  HomeMoments.Ins.ask({ show: () => openView('PlayerInfoPanel', UILayerType.View) });
  game.touch(MIDDLE);
  while (!UIMgr.Ins.isOpenAndShowed('PlayerInfoPanel')) await game.pass(0.5);
  // What comes and goes above it is no answer.
  CommonEffectUtils.playFightUpEffect(30, 500);
  await game.pass(10);
  if (isTouched) game.touch(game.view('PlayerInfoPanel').node.middle);
  await game.pass(25);
  expect(UIMgr.Ins.isOpen('PlayerInfoPanel')).toBe(isTouched);
});

test('at home nobody asks for anything before the first tap, then one invitation opens each time, unless the player has been there himself', async () => {
  const game = await play({ account: 'late game' });
  await game.tap('gp_start');
  const views = ['PlayerInfoPanel', 'BagView', 'SettingPanel', 'TaskView'] as const;
  for (const view of views) HomeMoments.Ins.ask({ view, show: () => void openView(view) });
  const wait = async (): Promise<string> => {
    for (let second = 0; second < 65 && UIMgr.Ins.isLayerFree(UILayerType.View); second++) await game.pass(1);
    return UIMgr.Ins.getTopView(UILayerType.View)?.name ?? '';
  };
  expect(await wait()).toBe('');
  // A lost wave may be telling how near it was.
  while (!HomeMoments.Ins.isHomeFree) await game.pass(0.5);
  game.touch(MIDDLE);
  expect(await wait()).toBe('PlayerInfoPanel');
  UIMgr.Ins.close('PlayerInfoPanel');
  game.touch(MIDDLE);
  expect(await wait()).toBe('');
  // On the way he looks into the bag.
  for (const button of ['btn_bag', 'btn_risk']) await game.view('MainView').tap(button);
  expect(await wait()).toBe('SettingPanel');
});

test('that the guide has ended is told at once, also when news come with it', async () => {
  const game = await arrive();
  const finishFlows = GuideFlowLO.store.getKeys().filter((flow) => flow !== 2);
  await game.host.control.run('state', { account: 'ann', part: 'Guide', set: { finishFlows, openScenes: [1], stories: [1] } });
  await makeRich(game);
  await game.pass(2);
  let reports = 0;
  NodeRecordMgr.Ins.addListener(NodeRecordEventType.FinishGuide, () => reports++, game);
  GuideModule.Ins.addListener(GuideModuleEventType.FlowFinish, () => HomeMoments.Ins.add(() => openView('PlayerInfoPanel', UILayerType.View)), game);
  GuideModule.Ins.leaveFlow();
  await game.pass(0.1);
  expect([reports, HomeMoments.Ins.isNextDue]).toEqual([1, true]);
  await game.pass(3);
  expect([reports, UIMgr.Ins.isOpen('PlayerInfoPanel')]).toEqual([1, true]);
});
