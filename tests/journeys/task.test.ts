import { SecondAchievementLevelLO } from '#client/config/lo/SecondAchievementLevelLO';
import { TaskLO } from '#client/config/lo/TaskLO';
import { BTN_COLOR } from '#client/core/constant/screen';
import { JumpMgr } from '#client/core/manager/JumpMgr';
import { Dictionary } from '#client/extension/basecore/Dictionary';
import { GrayEffect } from '#client/extension/display/GrayEffect';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { BagModule } from '#client/module/bag/BagModule';
import { TaskModule } from '#client/module/task/TaskModule';
import type { TaskVo } from '#client/module/task/TaskVo';
import { TaskViewType } from '#client/module/task/views/TaskView';
import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';
import { commonProgressBar } from '#client/pieces/progressBar/commonProgressBar';
import { SecondAchievementTask_Task_S2C, TaskSubType_Task_Enum as Deed, TaskType_Task_Enum as List } from '#client/proxy/proto/TaskProto';
import { ErrorCode } from '#client/rules/ErrorCode';
import { did } from '#host/game/deeds';
import { enterSection } from '#tests/campaign';
import { play, type Game } from '#tests/play';
import { loadContent } from '#tools/content/load';
import { beforeAll, expect, test, vi } from 'vitest';

const { GREEN, YELLOW, GRAY } = BTN_COLOR;
const BADGE = 30001001;

beforeAll(loadContent);

/** After the section that opens the tasks. */
async function enter(deed: Deed, times: number): Promise<Game> {
  const game = await enterSection(4);
  const { game: server } = game.host.gameServer;
  server.change(() => did(game.player, deed, times));
  await game.pass(0.2);
  return game;
}

async function openTasks(game: Game, tab = TaskViewType.DailyTask): Promise<void> {
  openView('TaskView', UILayerType.View, { tab });
  await game.pass(1);
}

const rowOf = (game: Game, text: string) => game.view('TaskView').items('list_task').find((row) => row.shows(text))!;

test('a done task pays once, also for two taps, and keeps its stamp', async () => {
  const game = await enter(Deed.HeroUpGradeTimes, 5);
  await game.tap('btn_left_bottom');
  await game.tap('任务');
  const task = rowOf(game, '陪宠物练5级');
  expect([task.label('label'), task.part('go_btn').node.getComponent(CommonButtonComponent)!.color]).toEqual(['领 取', GREEN]);
  const { middle } = task.part('go_btn').node;
  game.touch(middle);
  game.touch(middle);
  await game.pass(1);
  await game.tap('点击任意空白地方关闭');
  for (const isAgain of [false, true]) {
    if (isAgain) {
      await game.reload();
      await game.tap('gp_start');
      await openTasks(game);
    }
    const stamped = rowOf(game, '陪宠物练5级');
    expect([stamped.shows('gone_img'), stamped.shows('go_btn'), BagModule.Ins.getItemNumByID(BADGE)]).toEqual([true, false, 10]);
  }
});

test('whoever takes all while one ticket is being stamped hears of no refusal', async () => {
  const game = await enter(Deed.HeroUpGradeTimes, 5);
  await openTasks(game);
  for (const button of [rowOf(game, '陪宠物练5级').part('go_btn'), game.part('btn_all')]) {
    game.touch(button.node.middle);
    await game.pass(0.1);
  }
  const said = game.messages.length;
  await game.pass(2);
  expect(game.messages.slice(said)).toEqual([]);
});

test('a ticket that was stamped in vain is whole again', async () => {
  const game = await enter(Deed.HeroUpGradeTimes, 5);
  await openTasks(game);
  await game.host.control.run('fail', { reply: 'GetTaskRewardR_Task_S2C', err: ErrorCode.NotNow });
  const state = () => ['stub', 'go_btn', 'gone_img'].map((part) => rowOf(game, '陪宠物练5级').shows(part));
  await rowOf(game, '陪宠物练5级').tap('go_btn');
  expect(state()).toEqual([false, false, true]);
  await game.pass(2);
  expect(state()).toEqual([true, true, false]);
});

test('all that is done is taken at once, opens lamps, and the rest leads to where it is done', async () => {
  const game = await enter(Deed.HangUpSystemClickTimes, 100);
  await openTasks(game);
  await game.tap('一键领取');
  await game.tap('点击任意空白地方关闭');
  expect(game.label('lb_points')).toBe('30');
  expect(TaskModule.Ins.getBoxes(List.Daily).map(({ isOpened }) => isOpened)).toEqual([true, false, false, false, false]);
  await rowOf(game, '陪宠物练5级').tap('go_btn');
  expect([UIMgr.Ins.isOpen('TaskView'), UIMgr.Ins.isOpen('HeroMainView')]).toEqual([false, true]);
});

test('no task is dealt that leads nowhere', async () => {
  const game = await play({ account: 'late game' });
  await game.tap('gp_start');
  const tasks = [List.Daily, List.Week, List.SecondAchievement].flatMap((list) => TaskModule.Ins.getTasks(list));
  expect(tasks.length).toBeGreaterThan(20);
  expect(tasks.filter(({ config: { jumpModule } }) => jumpModule && !JumpMgr.Ins.leadsTo(jumpModule)).map(({ config }) => config.desc)).toEqual([]);
});

test('the row of a task says how far it is, and what its button does', async () => {
  const game = await enter(Deed.ChatTimes, 1);
  const RANK = Deed.HangUpSectionRank;
  const cases: [string, Partial<TaskVo>, Partial<TaskLO>, [text: string, color: BTN_COLOR] | null, string][] = [
    ['on its way', { key: 3 }, { jumpModule: 1701 }, ['前 往', YELLOW], '3/5'],
    ['leads nowhere', { key: 3 }, { jumpModule: 0 }, ['未达成', GRAY], '3/5'],
    ['shared with friends', { key: 0 }, { jumpModule: 0, subType: Deed.FriendShare }, ['前 往', YELLOW], '0/5'],
    ['a rank', { key: 3 }, { subType: RANK, jumpModule: 0 }, ['未达成', GRAY], '0/1'],
    ['a rank that is reached', { key: 3, isDone: true }, { subType: RANK }, ['领 取', GREEN], '1/1'],
    ['a rank that has paid', { key: 3, isTarget: true }, { subType: RANK }, null, '1/1'],
  ];
  const { type, desc, rewards } = TaskLO.get(10001)!;
  for (const [name, state, row, button, progress] of cases) {
    const config = { type, desc, rewards, ...row } as TaskLO;
    const task = { code: 10001, key: 0, target: 5, isDone: false, isTarget: false, dt: 0, ...state, config };
    vi.spyOn(TaskModule.Ins, 'getTasks').mockReturnValue([task]);
    await openTasks(game);
    const [item] = game.view('TaskView').items('list_task');
    const shown = item!.shows('go_btn') ? [item!.label('label'), item!.part('go_btn').node.getComponent(CommonButtonComponent)!.color] : null;
    expect([shown, item!.label('lb_progress')], name).toEqual([button, progress]);
  }
});

test('the album tells how much its next present lacks', async () => {
  const game = await enter(Deed.ChatTimes, 1);
  const store = new Dictionary<number, SecondAchievementLevelLO>();
  for (const [index, points] of [10, 20, 30, 40].entries()) store.add(index + 1, { level: index + 1, exp: points } as SecondAchievementLevelLO);
  vi.spyOn(SecondAchievementLevelLO, 'store', 'get').mockReturnValue(store);
  for (const { level, exp, reached, missing, have, bar, box } of [
    { level: 2, exp: 5, reached: 2, missing: '15', have: '15/30', bar: [5, 20], box: true },
    { level: 3, exp: 0, reached: 2, missing: '0', have: '30/30', bar: [30, 30], box: true },
    { level: 4, exp: 0, reached: 4, missing: '', have: '60/60', bar: [40, 40], box: false },
  ]) {
    const levelTargeted = Array.from({ length: reached }, (_, index) => index + 1);
    TaskModule.Ins.updateAchievementInfo(new SecondAchievementTask_Task_S2C({ level, exp, levelTargeted }));
    await openTasks(game, TaskViewType.Achievement);
    const album = game.view('TaskView');
    const { curValue, maxValue } = album.part('taskProgressBar').node.getComponent(commonProgressBar)!;
    const hasPresent = album.node.getComponentsInChildren(GrayEffect).some(({ node }) => node.activeInTree);
    const label = (name: string) => (album.shows(name) ? album.label(name) : '');
    expect([label('grade_lb1_2'), label('grade_lb2_2') + label('grade_lb2_3'), curValue, maxValue, hasPresent], `level ${level}`)
      .toEqual([missing, have, ...bar, box]);
  }
});

test('an achievement is told at home, and a tap leads to the album', async () => {
  const game = await enter(Deed.HangUpSystemClickTimes, 500);
  await game.pass(0.5);
  expect(game.view('HangUpView').label('desc_lb')).toBe('亲手揍怪兽500下');
  await game.tap('toast');
  expect(game.view('TaskView').label('titleLb')).toBe('成 就');
  await game.pass(1);
  expect(game.view('HangUpView').shows('toast')).toBe(false);
});

test('what the album gets while a window is open is told as one afterwards', async () => {
  const game = await enterSection(4);
  openView('SettingPanel');
  const { game: server } = game.host.gameServer;
  for (const [deed, times] of [[Deed.HangUpSystemClickTimes, 500], [Deed.HeroMaxUpGrade, 10]] as const) {
    server.change(() => did(game.player, deed, times));
    await game.pass(1);
  }
  const home = game.view('HangUpView');
  expect(home.shows('toast')).toBe(false);
  UIMgr.Ins.closeByLayerType(UILayerType.View);
  await game.pass(1.5);
  expect([home.label('title_lb'), home.label('desc_lb')]).toEqual(['相册又多了2张！', '亲手揍怪兽500下、把一只宠物养到10级']);
  await game.pass(4);
  expect(home.shows('toast')).toBe(false);
});
