import { ACTIVITY_ENTRANCE } from '#client/core/constant/activity';
import { GameLabel } from '#client/extension/display/GameLabel';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { ActivityModule } from '#client/module/activity/ActivityModule';
import { hasLoginRewardLeft } from '#client/module/main/activityRules';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import { TaskSubType_Task_Enum as Deed } from '#client/proxy/proto/TaskProto';
import { carnivalDay, type CarnivalConfig } from '#client/rules/carnival';
import { ErrorCode } from '#client/rules/ErrorCode';
import { carnivalRows, SECTIONS } from '#content/tables/activity/carnival';
import { PACES } from '#content/tables/curves';
import { gold } from '#content/tables/values';
import { present } from '#host/game/booking';
import { did } from '#host/game/deeds';
import { runOf } from '#host/module/activity/runs';
import { tellActivity } from '#host/module/activity/tell';
import type { Part } from '#tests/Part';
import { play, type Game } from '#tests/play';
import { loadContent } from '#tools/content/load';
import { beforeAll, expect, test } from 'vitest';

beforeAll(loadContent);

const DAY = 86_400;

async function enter(code: number, change: object = {}) {
  const game = await play({ account: 'late game' });
  await game.host.control.run('activity', { code, ...change });
  await game.tap('gp_start');
  await game.pass(1);
  for (const view of ['ActView12', 'ActPLTView'] as const) UIMgr.Ins.close(view);
  const remember = async (data: object) => {
    game.host.gameServer.game.change(() => {
      const run = runOf(game.player, code)!;
      Object.assign(run.data, data);
      tellActivity(run);
    });
    await game.pass(1);
  };
  return { game, remember };
}

/** Two quick taps, and the rewards are put away. */
async function twice(game: Game, part: Part) {
  const { middle } = part.node;
  game.touch(middle);
  game.touch(middle);
  await game.pass(1);
  UIMgr.Ins.close('CommonRewardView');
  await game.pass(1);
}

test('the carnival is at day 1 until a second after its first day, and keeps later days closed', async () => {
  expect([0, 1, DAY, DAY + 1].map((later) => carnivalDay(1000, 1000 + later))).toEqual([0, 1, 1, 2]);
  const code = Activity.SevenDayCarnival;
  const { game, remember } = await enter(code, { begins: -3600, lasts: 7 * DAY });
  ActivityModule.Ins.openViewByCode(code);
  await game.pass(2);
  const page = game.view('ActView407');
  await page.tap('2天');
  expect([game.messages.at(-1), page.shows('累计登录1天')]).toEqual(['活动尚未开启', true]);
  await remember({ start: { [Deed.LoginDay]: -40 } });
  ActivityModule.Ins.doCommonOperation({ code, jsonArgs: '{"operType":1,"code":201}' });
  await game.pass(1);
  expect(game.messages.at(-1)).toBe('当前无法进行该操作');

  const task = () => page.items('taskList').find((row) => row.shows('累计登录1天'))!;
  const diamonds = game.player.state.money[0]!;
  expect(task().label('label')).toBe('领取');
  await twice(game, task().part('taskOperateBtn'));
  // One tap takes all that is reached: the task of the first day, too.
  expect([task().shows('taskReceiveImg'), task().shows('taskOperateBtn'), page.label('curScoreTxt')]).toEqual([true, false, '40']);
  expect(game.player.state.money[0]! - diamonds).toBe(15);
  await remember({ gifts: [{ code: 12, times: 3 }] });
  await page.tap('超值特惠');
  const gift = page.items('taskList').find((row) => row.shows('招募加一把'))!;
  expect([gift.label('buyLimitTxt'), gift.shows('giftReceiveImg'), gift.shows('buyBtn')]).toEqual(['限购：3/3', true, false]);
  expect(gift.part('buyLimitTxt').node.getComponent(GameLabel)!.color).toBe('#39E3DD');
});

test('a reward for 100 points shows what it is at 99, and is paid once at 100', async () => {
  const code = Activity.SevenDayCarnival;
  const content = { ...(carnivalRows[0]!.content as CarnivalConfig), t_prog_reward: [{ id: 1, num: 100, rewards: [gold(70)] }] };
  const { game, remember } = await enter(code, { begins: -3600, lasts: 7 * DAY, content });
  ActivityModule.Ins.openViewByCode(code);
  await game.pass(2);
  const reward = () => game.view('ActView407').items('pbRewardList')[0]!;
  const purse = game.player.state.money[1]!;
  await remember({ score: 99 });
  await reward().tap();
  expect(game.view('ItemSimpleDetailView').shows('金币')).toBe(true);
  UIMgr.Ins.close('ItemSimpleDetailView');
  await remember({ score: 100 });
  await twice(game, reward());
  expect([reward().shows('receiveImg'), game.player.state.money[1]! - purse]).toEqual([true, 70]);
});

test('seven logins bring seven rewards, however many days lie between, and the button goes', async () => {
  const { game, remember } = await enter(Activity.SevenLoginDay, { begins: -3600 });
  const claim = async () => {
    ActivityModule.Ins.openViewByCode(Activity.SevenLoginDay);
    await game.pass(1);
    await game.view('ActView12').tap('_getBtn');
    for (const view of ['CommonRewardView', 'ActView12'] as const) UIMgr.Ins.close(view);
    await game.pass(1);
  };
  const taken = () => ActivityModule.Ins.getData(Activity.SevenLoginDay)!.tasks.filter(({ targeted }: { targeted: boolean }) => targeted).length;
  await claim();
  expect([taken(), hasLoginRewardLeft()]).toEqual([1, true]);
  await game.host.control.run('clock', { days: 2 });
  await game.pass(2);
  await claim();
  expect([taken(), hasLoginRewardLeft()]).toEqual([2, true]);
  await remember({ days: 6, taken: 6 });
  // Midnight passes while he looks at the stamps.
  ActivityModule.Ins.openViewByCode(Activity.SevenLoginDay);
  await game.pass(1);
  await game.view('ActView12').tap('_getBtn');
  expect([taken(), game.messages.at(-1)]).toEqual([6, '明天再来，还有下一份']);
  await game.host.control.run('clock', { days: 1 });
  await game.pass(2);
  await game.view('ActView12').tap('_getBtn');
  expect([taken(), hasLoginRewardLeft()]).toEqual([7, false]);
});

test('the second carnival shows the days from the eighth on, whenever the player came', async () => {
  const { game } = await enter(Activity.SevenDayCarnival2);
  const { clock, parts } = game.host.gameServer.game;
  // The server was 40 days old when he came.
  parts.servers.change(1, { openTime: clock.now - 47 * DAY });
  game.host.gameServer.game.change(() => (game.player.state.createDt = clock.now - 7 * DAY));
  await game.reload();
  await game.tap('gp_start');
  await game.pass(1);
  ActivityModule.Ins.openViewByCode(Activity.SevenDayCarnival2);
  await game.pass(2);
  const page = game.view('ActView407');
  expect([page.label('tipsTxt1'), page.label('tipsTxt2'), page.shows('8天'), page.shows('14天')]).toEqual(['半月', '目标送福利', true, true]);
});

test('a present opens once, when all tasks on its label are done', async () => {
  const { game, remember } = await enter(Activity.SdBlessing, { begins: -60, lasts: DAY });
  ActivityModule.Ins.openViewByCode(Activity.SdBlessing);
  await game.pass(2);
  const boxes = () => ActivityModule.Ins.getData(Activity.SdBlessing)!.gRewards;
  const first = async () => {
    game.touch(game.part('_gp_boxs').node.children[0]!.middle);
    await game.pass(1);
  };
  await remember({ start: { [Deed.LoginDay]: -2 } });
  await first();
  expect([boxes()[0], game.shows('commonRewardPreviewView') || UIMgr.Ins.isOpen('CommonRewardPreviewView')]).toEqual([0, true]);
  UIMgr.Ins.close('CommonRewardPreviewView');
  game.host.gameServer.game.change(() => did(game.player, Deed.HangUpSystemPassSection, 5));
  await game.pass(1);
  await first();
  UIMgr.Ins.close('CommonRewardView');
  await game.pass(1);
  await first();
  expect([boxes(), game.messages.at(-1)]).toEqual([[1, 0, 0, 0], '已领取']);
});

test('errands come in rounds, and each counts from where the last one has ended', async () => {
  const code = Activity.DailyCommonTask2;
  const errands = [10, 20, 30, 40, 50, 60].map((goal, index) => [index + 1, [goal], [gold(10)], Deed.HighGashaponTimes, `跑${goal}趟`]);
  const { game, remember } = await enter(code, { begins: -60, lasts: DAY, content: [3, errands] });
  ActivityModule.Ins.openViewByCode(code);
  await game.pass(2);
  await remember({ start: { [Deed.HighGashaponTimes]: -25 }, taken: [1, 2] });
  const page = game.view('ActEntranceView');
  // The first target stands lowest.
  const shown = () => page.items('_list').map((row) => row.label('lb_tip_cur') + row.label('lb_tip_max')).reverse();
  expect([page.shows('已完成轮次 : 1/3'), ...shown()]).toEqual([true, '5/10', '5/20']);
  ActivityModule.Ins.onData({ code, info: JSON.stringify({ tasks: [1, 2].map((task) => ({ code: task, key: 25, targeted: true })) }) });
  await game.pass(1);
  expect(shown()).toEqual(['0/10', '0/20']);
});

test('a thousand recruits wait behind section 35', async () => {
  const { game } = await enter(Activity.HundredDaysLogin, { begins: -60 });
  const goTo = async (section: number) => {
    game.host.gameServer.game.change(() => (game.player.state.riskLayer = section));
    await game.reload();
    await game.tap('gp_start');
    await game.pass(1);
    for (const view of ['ActView12', 'ActPLTView'] as const) UIMgr.Ins.close(view);
    ActivityModule.Ins.openViewByCode(Activity.HundredDaysLogin);
    await game.pass(1);
  };
  await goTo(35);
  await game.view('ActEntranceView').tap('_getBtn');
  expect(game.messages.at(-1)).toBe('通关35关后，可领取');
  await goTo(36);
  await game.view('ActEntranceView').tap('_getBtn');
  expect(game.shows('lb_reward_tip2')).toBe(false);
  UIMgr.Ins.close('CommonRewardView');
  ActivityModule.Ins.openViewByCode(Activity.HundredDaysLogin);
  await game.pass(1);
  expect(game.view('ActEntranceView').label('lb_reward_tip2')).toBe('10/1000');
});

test('the page of the recruits makes room for its own rewards only, and takes the hub along', async () => {
  const { game } = await enter(Activity.HundredDaysLogin, { begins: -60 });
  openView('ActEntranceView', UILayerType.View, { entrance: ACTIVITY_ENTRANCE.QIANCHOU, activityCode: Activity.HundredDaysLogin });
  await game.pass(2);
  const areOpen = () => [UIMgr.Ins.isOpen('ActEntranceView'), UIMgr.Ins.isOpen('CommonRewardView'), game.shows('lb_reward_tip2')];
  await game.host.control.run('fail', { reply: 'DoCommonOperationR_Activity_S2C', err: ErrorCode.NotNow });
  await game.view('ActEntranceView').tap('_getBtn');
  game.host.gameServer.game.change(() => present(game.player, [gold(1)]));
  await game.pass(1);
  expect(areOpen()).toEqual([true, true, true]);
  UIMgr.Ins.close('CommonRewardView');
  await game.pass(1);
  await game.view('ActEntranceView').tap('_getBtn');
  expect(areOpen()).toEqual([false, true, false]);
});

test("the carnival asks for no section that somebody who plays twice a day can't have reached", () => {
  const [, twice] = PACES;
  const late = [...SECTIONS.first, ...SECTIONS.second].filter((section, day) => section > twice![day]!);
  expect(late).toEqual([]);
});
