import { withClass } from '#client/extension/basecore/RefDecorator';
import type { BaseView } from '#client/extension/ui/BaseView';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { ActivityConfig } from '#client/module/activity/ActivityConfig';
import { ActivityModule } from '#client/module/activity/ActivityModule';
import { HangUpModule } from '#client/module/hangup/HangUpModule';
import { NoticeMgr } from '#client/module/notice/NoticeMgr';
import { NoticeType } from '#client/module/notice/NoticeType';
import { WalletModule } from '#client/module/recharge/WalletModule';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import { EPropertyType_Property_Enum } from '#client/proxy/proto/PropertyProto';
import { EVENTS_FROM } from '#content/tables/activity/calendar';
import { gold } from '#content/tables/values';
import { play } from '#tests/play';
import { loadContent } from '#tools/content/load';
import { beforeAll, expect, test, vi } from 'vitest';

beforeAll(loadContent);

const [DAILY_GIFTS, FESTIVAL, DAY] = [6, 7006, 86_400];

test('the entrance stands on the home screen while it lists an activity, and goes with the last one', async () => {
  const game = await play({ account: 'late game' });
  // Their buttons would take the first place, and the others lie behind it.
  for (const code of [Activity.SevenLoginDay, Activity.Newfirstrecharge, Activity.NewRole]) await game.host.control.run('activity', { code, begins: null });
  await game.tap('gp_start');
  await game.pass(2);
  /** A battle may cover the buttons for a moment; what waits to be fetched takes the place until it is. */
  const stands = async () => {
    for (let i = 0; i < 8 && !game.shows('精彩福利'); i++) {
      if (game.shows('一键领取')) await game.tap('一键领取');
      await game.pass(1);
    }
    return game.shows('精彩福利');
  };
  const open = ActivityModule.Ins.getActivityImgByEntrance(1).map(({ id }) => id);
  expect([open.length > 0, await stands()]).toEqual([true, true]);
  for (const code of open) await game.host.control.run('activity', { code, begins: -60, lasts: 80 });
  await game.pass(4);
  expect(await stands()).toBe(true);
  await game.pass(18);
  expect([ActivityModule.Ins.getActivityImgByEntrance(1), await stands()]).toEqual([[], false]);
});

test('when the page in the hub ends, another one takes its place; a pop-up never opens by itself', async () => {
  const game = await play({ account: 'late game' });
  await game.tap('gp_start');
  const lets = (code: number, seconds: number) => game.host.control.run('activity', { code, begins: seconds ? -60 : null, lasts: 60 + seconds });
  for (const { id } of ActivityModule.Ins.getActivityImgByEntrance(2)) await lets(id, 0);
  for (const [code, seconds] of [[Activity.UltimateJump, DAY], [Activity.LiveRefreshShop, 20], [Activity.LeftoverExchange, 40]] as const)
    await lets(code, seconds);
  await game.pass(1);
  openView('ActEntranceView', UILayerType.View, { entrance: 2, activityCode: Activity.LiveRefreshShop });
  const { length } = game.messages;
  const seen = async () => {
    await game.pass(22);
    return [game.shows('零钱兑换'), UIMgr.Ins.isOpen('ActEntranceView'), UIMgr.Ins.isOpen('ActView71')];
  };
  expect([await seen(), await seen(), game.messages.slice(length)]).toEqual([[true, true, false], [false, false, false], []]);
});

test('a festival invites once a day, also after a reload', async () => {
  const game = await play({ account: 'late game', guide: true });
  await game.host.control.run('activity', { code: FESTIVAL, begins: -60, lasts: 3 * DAY });
  // They would invite first.
  for (const code of [Activity.SevenLoginDay, Activity.NewRole]) await game.host.control.run('activity', { code, begins: null });
  /** Nobody is asked before his first tap. */
  const isInvited = async () => {
    await game.pass(3);
    game.touch({ x: 0, y: 0 });
    await game.pass(5);
    return game.shows('花车进城啦');
  };
  await game.tap('gp_start');
  expect(await isInvited()).toBe(true);
  expect(game.view('ActPLTView').label('lb_time')).toMatch(/^2天/);
  await game.view('ActPLTView').tap('去看看');
  expect(game.shows('撒糖')).toBe(true);
  await game.reload();
  await game.tap('gp_start');
  expect(await isInvited()).toBe(false);
  await game.host.control.run('clock', { days: 1 });
  await game.reload();
  await game.tap('gp_start');
  expect(await isInvited()).toBe(true);
});

test('an activity calls from the moment it opens', async () => {
  const game = await play({ account: 'new' });
  await game.tap('gp_start');
  await game.pass(2);
  const calls = () => NoticeMgr.Ins.isOn(NoticeType.makeActivityType(Activity.DailySignIn));
  const before = calls();
  HangUpModule.Ins.updateChallengeInfo({ ...HangUpModule.Ins.challengeInfo!, sectionId: EVENTS_FROM + 1 });
  expect([before, calls()]).toEqual([false, true]);
});

test.each([true, false])('what is claimed comes once, with page and pop-up open or (%s) closed before the reply', async (areOpen) => {
  const game = await play({ account: 'late game' });
  await game.host.control.run('activity', { code: DAILY_GIFTS, content: [[1, 0, [gold(500)], 3, 0, '早安', null, 0]] });
  await game.host.control.run('activity', { code: FESTIVAL, begins: null });
  await game.tap('gp_start');
  openView('ActEntranceView', UILayerType.View, { entrance: 1, activityCode: DAILY_GIFTS });
  withClass<BaseView>('ActView41', (view) => UIMgr.Ins.open(view, UILayerType.View, { activityCode: DAILY_GIFTS }));
  await game.pass(1);
  const money = () => WalletModule.Ins.getCurrency(EPropertyType_Property_Enum.EPropertyTypeGold);
  const before = money();
  ActivityModule.Ins.getCommonReward({ code: DAILY_GIFTS, jsonArgs: '{"code":1}' });
  if (!areOpen) { for (const view of ['ActEntranceView', 'ActView41']) UIMgr.Ins.close(view); }
  await game.pass(1);
  UIMgr.Ins.close('CommonRewardView');
  await game.pass(1);
  expect(money() - before).toBe(500);
});

test('an activity has a say in what is kept of it, and hears of each new day', async () => {
  const game = await play({ account: 'late game' });
  await game.tap('gp_start');
  const config = ActivityConfig.Ins.getConfig(DAILY_GIFTS)!;
  const onPassDay = vi.fn();
  config.moduleInfo = { onDataUpdate: (code, old, data) => Object.assign({}, data, { kept: [code, old !== null] }), onPassDay };
  await game.host.control.run('activity', { code: DAILY_GIFTS, begins: -60, lasts: 3 * DAY });
  await game.pass(1);
  expect([config.code, ActivityModule.Ins.getData(DAILY_GIFTS)]).toEqual([DAILY_GIFTS, expect.objectContaining({ kept: [DAILY_GIFTS, true] })]);
  await game.host.control.run('clock', { days: 1 });
  await game.pass(2);
  expect(onPassDay).toHaveBeenCalledTimes(1);
});

test('the boss of an event fights under the name of that event', async () => {
  const game = await play({ account: 'late game' });
  await game.tap('gp_start');
  for (const code of [9027, Activity.LanternExtremeBattle]) await game.host.control.run('activity', { code, begins: -60, lasts: DAY });
  await game.pass(1);
  ActivityModule.Ins.openViewByCode(Activity.LanternExtremeBattle);
  await game.pass(2);
  await game.tap('挑 战');
  await game.pass(1);
  expect(game.view('BattleShellView').shows('灯会擂台')).toBe(true);
});
