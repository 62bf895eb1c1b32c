/*
 * Checks what the home screen offers: the window for new functions, the look of the bowl, the
 * buttons of HangUpView and MainView, the canyon's card and the platform's customer service. The
 * tests enter at a chosen section or with a chosen save, then set a module's data, a mock or the
 * clock, and read what the nodes show. buttonsIn walks the live node tree, so the big button test
 * covers whatever is there instead of a fixed list.
 */
import { JumpMgr } from '#client/core/manager/JumpMgr';
import { serverTime } from '#client/core/manager/TimerManager';
import { SDKMgr } from '#client/core/utils/SDKMgr';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameSpine } from '#client/extension/display/GameSpine';
import { UIEventType } from '#client/extension/ui/UIEventType';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { CommonModule } from '#client/module/common/CommonModule';
import { ModuleOpenView } from '#client/module/common/views/ModuleOpenView';
import { HangUpModule } from '#client/module/hangup/HangUpModule';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import type { Node } from '#engine/Node';
import { ScrollView } from '#engine/ScrollView';
import { enterSection } from '#tests/campaign';
import { play } from '#tests/play';
import { stopClock } from '#tests/time';
import { loadContent } from '#tools/content/load';
import { beforeAll, expect, test, vi } from 'vitest';

beforeAll(loadContent);

/**
 * Lists a node before its children and goes on below a button too, so nested ones are found. An
 * inactive node ends the walk, and nothing beneath it is listed.
 */
const buttonsIn = (node: Node): Node[] => node.activeInTree ? [...(node.getComponent(GameButton) ? [node] : []), ...node.children.flatMap(buttonsIn)] : [];

test('four new functions appear one after the other, and their row scrolls; a single one stands in the middle', async () => {
  const game = await enterSection(2);
  const open = async (modules: Module[]) => {
    for (const module of modules) JumpMgr.Ins.addModuleJumpConfig(module, () => {});
    // Only the next call gets this list; later ones reach the real method again. The view must
    // therefore be opened right away, before passing time lets someone else ask. The names are the
    // ids as text, which is what the checks below look for.
    vi.spyOn(CommonModule.Ins, 'getNextModuleIds').mockReturnValueOnce(modules.map((id) => ({ id, pic: '', name: `${id}` })) as never);
    UIMgr.Ins.open(ModuleOpenView, UILayerType.View, { viewName: 'HangUpView' });
    await game.pass(0.25);
  };
  await open([Module.Bag, Module.Task, Module.Hero, Module.Summoner]);
  const names = () => [Module.Bag, Module.Task, Module.Hero, Module.Summoner].filter((id) => game.shows(`${id}`)).length;
  // One is visible after 0.25 seconds and one more after each further 0.2, so the looks at 0.25,
  // 0.45, 0.65 and 0.85 count 1, 2, 3 and 4.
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

// The pair 599 and 600 holds the border between the first two looks. The last two cases share a
// picture and differ only in the sign that says full.
test.each([[599, 'ui_goupen_01', false], [600, 'ui_goupen_02', false], [1800, 'ui_goupen_03', false], [1e6, 'ui_goupen_03', true]])(
  'after %i s the bowl looks like %s',
  async (seconds, look, isFull) => {
    const game = await enterSection(4);
    const hangUpLGDt = serverTime() - seconds;
    // Replaces just the starting moment and keeps the other fields. For the case of 600 seconds
    // the label has to read ten minutes.
    HangUpModule.Ins.updateHangupInfo({ ...HangUpModule.Ins.hangupInfo!, hangUpLGDt });
    const bowl = game.view('HangUpView');
    expect(bowl.part('sp_icon1').node.getComponent(GameSpine)!.source).toContain(look);
    expect(bowl.shows('满')).toBe(isFull);
    if (seconds === 600) expect(bowl.label('lb_reward_cd')).toBe('00:10:00');
  },
);

test.each(['new', 'late game'] as const)('for a %s player every button leads somewhere or says what is missing', async (account) => {
  const game = await enterSection(1, account);
  const opened: string[] = [];
  UIMgr.Ins.addListener(UIEventType.Open, (_type, [name]) => opened.push(name as string), game);
  // Names are gathered before the first tap and the nodes looked up again for each one, since taps
  // change the screen. The count checked at the end keeps an empty list from passing.
  const buttons = ['HangUpView', 'MainView'].flatMap((view) => buttonsIn(game.view(view).node).map(({ name }) => [view, name] as const));
  const silent: string[] = [];
  for (const [view, name] of buttons) {
    // Some make room for the banner of a skill, others come and go by themselves.
    for (let seconds = 0; seconds < 5 && !game.view(view).shows(name); seconds++) await game.pass(1);
    // A button that stays away for five seconds is skipped and not counted as silent.
    if (!game.view(view).shows(name)) continue;
    // A defeat brings a button of its own.
    const seen = () => [game.messages.length, buttonsIn(game.view('HangUpView').node).filter(({ name: each }) => each !== 'btn_way').length].join();
    // Joins the number of messages and of home buttons, such as "3,9", so a tap that only unfolds
    // a list still counts as an answer.
    const before = seen();
    // Emptied in place, because the listener goes on writing to this same array. Views that opened
    // during the wait are thereby not credited to the tap.
    opened.length = 0;
    await game.view(view).part(name).tap();
    // A list may unfold, too.
    if (!opened.length && seen() === before) silent.push(name);
    // Whatever the tap opened is closed and the main state set back, or the next button could lie
    // covered.
    for (const other of opened) if (other !== 'HangUpView') UIMgr.Ins.close(other as never);
    CommonModule.Ins.switchMainState(Module.Risk, true);
    await game.pass(1);
  }
  // Who is at home already stays there.
  expect([buttons.length > 7, silent]).toEqual([true, ['btn_risk']]);
});

test('on Sunday the canyon says when it opens, on its card and to whoever taps it', async () => {
  // Noon on a Sunday, in the zone eight hours ahead of UTC. Twelve hours remain until Monday, and
  // the moments spent on the way make the countdown begin with 11:59.
  stopClock('2024-03-10T12:00:00+08:00');
  const game = await enterSection(1, 'late game');
  JumpMgr.Ins.addModuleJumpConfig(Module.Canyon, () => {});
  await game.tap('btn_campaign');
  const card = game.view('CommonEntranceView').item('list', '狗神保卫战');
  expect([card.label('tip1_lb'), card.label('tip2_lb')]).toEqual([expect.stringMatching(/^距离开启还剩：\n11:59:/), '周一~周六开启']);
  await card.tap('img_bg');
  expect(game.messages.at(-1)).toBe('周一~周六开启');
});

test.each([[{ TouTiao: 1 }, 1], [{}, 0]])('with the switches %j the platform shows its customer service %i times', async (switches, times) => {
  const game = await play({ account: 'new', switches });
  const cmd = vi.spyOn(SDKMgr.Ins.sdk, 'cmd');
  await game.tap('gp_start');
  // Other commands may pass through cmd as well, so only this type is compared. For 0 times the
  // expected list is empty.
  expect(cmd.mock.calls.filter(([{ type }]) => type === 'TTKefu')).toEqual(Array(times).fill([{ type: 'TTKefu', visible: true }]));
});
