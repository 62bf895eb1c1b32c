import { newWorld } from '#client/extension/basecore/Single';
import { GameLabel } from '#client/extension/display/GameLabel';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { ActivityModule } from '#client/module/activity/ActivityModule';
import { isBountyDue } from '#client/module/activity/bounties/bountyState';
import { HANDUP_BTN_GROUP_CONFIG } from '#client/module/hangup/HangUpToolsBtnConfig';
import { HomeNews } from '#client/module/main/HomeNews';
import { MainBtnConfig } from '#client/module/main/MainBtnConfig';
import { BTN_ID } from '#client/module/main/MainBtnRow';
import { RechargeMgr } from '#client/module/recharge/RechargeMgr';
import { UnequalProgressBar } from '#client/pieces/progressBar/UnequalProgressBar';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import { TaskSubType_Task_Enum as Deed } from '#client/proxy/proto/TaskProto';
import { serverDaysBetween } from '#client/rules/serverDate';
import { diamonds } from '#content/tables/values';
import { did, achieved } from '#host/game/deeds';
import { runOf } from '#host/module/activity/runs';
import { tellActivity } from '#host/module/activity/tell';
import { payAtOnce } from '#tests/payAtOnce';
import { play, type Game, type PlayOptions } from '#tests/play';
import { loadContent } from '#tools/content/load';
import { beforeAll, expect, test } from 'vitest';

beforeAll(loadContent);

const DAY = 86_400;
/** What opens by itself and costs money. */
const OFFERS = ['ActView16', 'ActView32', 'ActView90', 'ActView334', 'ActView345', 'ActView2', 'ActView3', 'ActView341', 'ActView1016'];

/** Nobody is asked for anything before he has touched something at home. */
const settleIn = (game: Game): void => game.touch({ x: 0, y: 0 });

/** Whatever is ordered is paid at once. */
async function enter(options: PlayOptions = {}) {
  const game = await play({ account: 'late game', ...options });
  payAtOnce(game);
  const change = (code: number, data: object) => game.host.gameServer.game.change(() => {
    const run = runOf(game.player, code)!;
    Object.assign(run.data, data);
    tellActivity(run);
  });
  const seeRewards = async () => {
    UIMgr.Ins.close('CommonRewardView');
    await game.pass(1);
  };
  return { game, change, seeRewards };
}

/** The buttons of activities that stand on the right, by their names. */
const buttons = (): string[] =>
  HANDUP_BTN_GROUP_CONFIG().RIGHT.filter((id) => id !== BTN_ID.FETCH_ALL).map((id) => MainBtnConfig.BTN_CONFIG[id]!).filter((row) => row.isOpenFunc()).map((
    { name },
  ) => name);
const now = (): number => Math.floor(Date.now() / 1000);

test('of two gifts for newcomers one has a button, which gives way to the other when it is bought or out of time', async () => {
  const { game, change, seeRewards } = await enter();
  await game.tap('gp_start');
  change(Activity.NewRole, { giftL: [[1, now() + 60], [2, now() + DAY], [3, now() + DAY]] });
  await game.pass(1);
  expect(buttons().filter((name) => name.startsWith('Activity16'))).toEqual(['Activity16_1']);
  ActivityModule.Ins.openViewByCode(Activity.NewRole, { giftCode: 1 });
  await game.pass(50);
  expect(game.view('ActView16').label('_lb_title')).toBe('新人礼包');
  await game.pass(11);
  expect(UIMgr.Ins.isOpen('ActView16')).toBe(false);
  expect(buttons().filter((name) => name.startsWith('Activity16'))).toEqual(['Activity16_2']);
  ActivityModule.Ins.openViewByCode(Activity.NewRole, { giftCode: 2 });
  await game.pass(1);
  const value = ActivityModule.Ins.getInfo(Activity.NewRole)!.config[1]![7];
  expect([game.view('ActView16').label('_lb_title'), game.view('ActView16').label('_old_lb_price')]).toEqual(['练功礼包', `${value}元`]);
  await game.view('ActView16').tap('btn_buy');
  await seeRewards();
  expect([UIMgr.Ins.isOpen('ActView16'), buttons().filter((name) => name.startsWith('Activity16'))]).toEqual([false, ['Activity16_3']]);
});

test('the next start of the game knows nothing of the buttons that an activity has added', async () => {
  const counts = () => [HANDUP_BTN_GROUP_CONFIG().RIGHT.length, Object.keys(MainBtnConfig.BTN_CONFIG).length];
  const usual = counts();
  const { game, change } = await enter();
  await game.tap('gp_start');
  change(Activity.NewRole, { giftL: [[1, now() + 60]] });
  await game.pass(1);
  expect(counts()).toEqual(usual.map((count) => count + 1));
  newWorld();
  expect(counts()).toEqual(usual);
});

test('the first recharge pays day by day, then its button goes; what follows it stands there at once', async () => {
  const { game, seeRewards } = await enter();
  await game.tap('gp_start');
  expect(buttons().filter((name) => /^Activity(?:2|345)$/.test(name))).toEqual(['Activity345']);
  for (const [index, day] of ['一', '二', '三'].entries()) {
    ActivityModule.Ins.openViewByCode(Activity.Newfirstrecharge);
    await game.pass(1);
    const panel = game.view('ActView345');
    if (!index) {
      await panel.tap('buyBtn');
      expect(buttons().slice(0, 2)).toEqual(['Activity345', 'Activity2']);
    }
    expect([panel.part('buyBtn').label('label'), panel.shows('hint_title')]).toEqual(['已购买', false]);
    const rows = panel.items('rewards_list');
    expect([rows[index]!.label('item_title'), rows.filter((row) => row.shows('btn_get')).length]).toEqual([`第${day}天领取`, 1]);
    await rows[index]!.tap('btn_get');
    await seeRewards();
    UIMgr.Ins.close('ActView345');
    if (index < 2) await game.host.control.run('clock', { days: 1 });
    // The next ping tells what time it is.
    await game.pass(11);
  }
  expect(buttons()).not.toContain('Activity345');
  expect(buttons()).toContain('FIRST_RECHARGE');
});

test.each([['KR', '_kr', 'kr'], ['JA', '_ja', 'ja'], ['SEA', '', 'tw']])('shop window and first recharge look as they do in zone %s',
  async (zone, window, chest) => {
    const { game } = await enter({ agent: { zone } });
    await game.host.control.run('activity', { code: Activity.CareerGift, begins: 0, lasts: DAY });
    await game.tap('gp_start');
    for (const [view, root] of [['ActView2', `ActView2${window}`], ['ActView345', `ActView345_${chest}`]] as const) {
      openView(view as never, UILayerType.View);
      await game.pass(2);
      expect(game.view(view).shows(root)).toBe(true);
      UIMgr.Ins.close(view);
    }
  });

test('a line on the home screen tells once that the first recharge is open, and leads there', async () => {
  const { game } = await enter({ guide: true });
  await game.host.control.run('activity', { code: Activity.HangUpSystemWarOrder, begins: null });
  await game.tap('gp_start');
  await game.pass(2);
  const line = () => game.view('HangUpView').shows('「首次充值」开张了');
  expect(line()).toBe(true);
  UIMgr.Ins.closeByLayerType(UILayerType.View);
  HomeNews.Ins.next!.open();
  await game.pass(1);
  expect(UIMgr.Ins.isOpen('ActView345')).toBe(true);
  await game.reload();
  await game.tap('gp_start');
  await game.pass(2);
  expect(line()).toBe(false);
});

test('a milestone’s gift opens by itself once the player is at home, and never again', async () => {
  const { game } = await enter({ guide: true });
  for (const code of [Activity.SevenLoginDay, Activity.HangUpSystemWarOrder, Activity.NewRole]) await game.host.control.run('activity', { code, begins: null });
  await game.tap('gp_start');
  await game.pass(4);
  openView('BagView', UILayerType.View);
  await game.pass(1);
  game.host.gameServer.game.change(() => achieved(game.player, Deed.HangUpSystemSection, 300));
  await game.pass(4);
  expect(UIMgr.Ins.isOpen('ActView334')).toBe(false);
  UIMgr.Ins.close('BagView');
  const opens = async () => {
    settleIn(game);
    for (let i = 0; i < 12 && !UIMgr.Ins.isOpen('ActView334'); i++) await game.pass(1);
    return UIMgr.Ins.isOpen('ActView334');
  };
  expect([await opens(), game.view('ActView334').label('topTipsTxt')]).toEqual([true, '冒险第300关']);
  await game.reload();
  await game.tap('gp_start');
  expect([await opens(), buttons().includes('Activity334')]).toEqual([false, true]);
});

test('a fresh list of goods selects the newest gift; others in the place of as many are seen', async () => {
  const { game, change } = await enter();
  const content = [3, 7, 9].map((gift) => [gift, 334_100, 0, [diamonds(gift)], 1, gift * 10]);
  await game.host.control.run('activity', { code: Activity.PassGift, begins: -60, content });
  await game.tap('gp_start');
  const live = (...gifts: number[]) =>
    change(Activity.PassGift, { timeLimit: Object.fromEntries(gifts.map((gift) => [gift, { endDt: now() + DAY, giftType: 1 }])) });
  live(3, 7);
  await game.pass(1);
  ActivityModule.Ins.openViewByCode(Activity.PassGift, { giftCode: 3 });
  await game.pass(1);
  const shown = () => game.view('ActView334').label('topTipsTxt');
  expect(shown()).toBe('冒险第30关');
  RechargeMgr.Ins.getGoodList();
  await game.pass(1);
  expect(shown()).toBe('冒险第70关');
  live(3, 9);
  await game.pass(1);
  expect([shown(), game.view('ActView334').shows('90')]).toEqual(['冒险第30关', true]);
});

test('the special of the day says what it costs elsewhere, until it is bought', async () => {
  const { game, seeRewards } = await enter();
  const content = [1, 2, 3].map((gift) => [gift, 341_000 + gift, [diamonds(30)], 0, 0, 5]);
  await game.host.control.run('activity', { code: Activity.SmallGift, begins: -60, lasts: 7 * DAY, content });
  await game.tap('gp_start');
  ActivityModule.Ins.openViewByCode(Activity.SmallGift);
  await game.pass(1);
  const panel = game.view('ActView341');
  expect([panel.label('_curGiftTips'), panel.label('_originPrice'), panel.shows('_priceLine')]).toEqual(['第1日特惠', '原价：5元', true]);
  await panel.tap('_buyBtn');
  await seeRewards();
  expect([panel.part('_buyBtn').label('label'), panel.shows('_priceLine')]).toEqual(['已购买', false]);
  await panel.tap('第3日');
  expect([panel.part('_buyBtn').label('label'), panel.shows('_unopenTips')]).toEqual(['未开启', true]);
});

test('with twelve around the pot the second price holds, and the third one beckons', async () => {
  const { game, change } = await enter();
  const content = [[1, [diamonds(99)], [diamonds(1)], 2, [[0, 10_000], [10, 8000], [50, 6000]]], [[2, [], [diamonds(5)], 1, 20, 0, '小菜一碟']]];
  await game.host.control.run('activity', { code: Activity.GroupBuying, begins: 0, lasts: 7 * DAY, content });
  await game.tap('gp_start');
  const { startDt } = ActivityModule.Ins.getInfo(Activity.GroupBuying)!;
  game.host.gameServer.game.change(() => {
    const purchases = Array.from({ length: 12 }, () => ({ id: game.player.id, at: startDt }));
    Object.assign(game.player.realm.part('GroupBuying', () => ({})), { startDt, purchases });
  });
  change(Activity.GroupBuying, {});
  openView('ActEntranceView', UILayerType.View, { entrance: 2, activityCode: Activity.GroupBuying });
  await game.pass(2);
  const page = game.view('ActEntranceView');
  expect(['_discountNum', '_groupGiftPrice', '_giftLimit', '_groupGiftBuyTips'].map((label) => page.label(label))).toEqual(['8折', '80', '玩家仅限购二次',
    '等12人正在拼团']);
  const bar = page.part('_progressBar').node.getComponent(UnequalProgressBar)!;
  expect([bar.maxValue, bar.sections]).toEqual([50, [10, 50]]);
  const labels = page.items('_pbDiscountList').map((item) => [item.label('lb_discount'), item.part('lb_discount').node.getComponent(GameLabel)!.color]);
  expect(labels).toEqual([['10折', '#7ff88e'], ['8折', '#7ff88e'], ['6折', '#e69aff']]);
  // A price that never falls has no sections.
  const steady = [[1, [diamonds(99)], [diamonds(1)], 2, [[0, 10_000]]], []];
  await game.host.control.run('activity', { code: Activity.GroupBuying, begins: 0, lasts: 7 * DAY, content: steady });
  await game.pass(2);
  expect([page.shows('_discountNum'), page.items('_pbDiscountList').map(({ node }) => node.x)]).toEqual([false, [-260]]);
});

test('the second bounty opens on its day, is announced once in a lifetime, and pays each target once', async () => {
  const { game, seeRewards } = await enter({ guide: true });
  const { clock, parts } = game.host.gameServer.game;
  for (const code of [Activity.SevenLoginDay, Activity.HangUpSystemWarOrder, Activity.NewRole, Activity.NewRole1016])
    await game.host.control.run('activity', { code, begins: null });
  await game.tap('gp_start');
  await game.host.control.run('clock', { days: 4 });
  await game.pass(2);
  const openDays = serverDaysBetween(parts.servers.find(1)!.openTime, clock.now);
  const content = [[[Deed.ConsumeDiamond, [[1, [100], [diamonds(5)]]], [diamonds(5)]]], [[0, 0, 0, 0, openDays + 1, 705, 'raccoon', '黑市悬赏', '点券消耗',
    '点券消耗进度', '点券悬赏']]];
  await game.host.control.run('activity', { code: Activity.ConsumerReward2, begins: 0, lasts: 9 * DAY, content });
  const isRed = () => isBountyDue(Activity.ConsumerReward2);
  const announced = async () => {
    settleIn(game);
    for (let i = 0; i < 12 && !UIMgr.Ins.isOpen('ActView405JumpView'); i++) await game.pass(1);
    return UIMgr.Ins.isOpen('ActView405JumpView');
  };
  await game.reload();
  await game.tap('gp_start');
  expect([ActivityModule.Ins.isOpen(Activity.ConsumerReward2), await announced()]).toEqual([false, false]);
  await game.host.control.run('clock', { days: 1 });
  await game.pass(2);
  await game.reload();
  await game.tap('gp_start');
  expect([ActivityModule.Ins.isOpen(Activity.ConsumerReward2), await announced(), isRed()]).toEqual([true, true, true]);
  await game.view('ActView405JumpView').tap('btn_go');
  await game.pass(1);
  expect(isRed()).toBe(false);
  game.host.gameServer.game.change(() => did(game.player, Deed.ConsumeDiamond, 100));
  await game.pass(1);
  expect(isRed()).toBe(true);
  await game.view('ActEntranceView').tap('_ColorCostBtn');
  await seeRewards();
  expect([isRed(), game.view('ActEntranceView').shows('receive_flag')]).toEqual([false, true]);
  await game.pass(5);
  await game.reload();
  await game.tap('gp_start');
  expect(await announced()).toBe(false);
});

test('however much happens, one offer a day opens by itself, and none twice', async () => {
  const { game } = await enter({ guide: true });
  for (const code of [Activity.SevenLoginDay, Activity.HangUpSystemWarOrder]) await game.host.control.run('activity', { code, begins: null });
  const content = Array.from({ length: 40 }, (_, step) => [step + 1, 334_100, 0, [diamonds(1)], 1, 301 + step]);
  await game.host.control.run('activity', { code: Activity.PassGift, begins: -60, content });
  await game.tap('gp_start');
  const seen: string[][] = [[], [], []];
  let section = 300;
  for (const today of seen) {
    for (const button of ['btn_bag', 'btn_risk']) await game.view('MainView').tap(button);
    settleIn(game);
    for (let second = 0; second < 30; second++) {
      if (second % 3 === 0) game.host.gameServer.game.change(() => achieved(game.player, Deed.HangUpSystemSection, ++section));
      await game.pass(1);
      const open = OFFERS.filter((view) => UIMgr.Ins.isOpenAndShowed(view));
      expect(open.length).toBeLessThan(2);
      today.push(...open.map((view) => `${view} ${game.view(view)}`));
      for (const view of open) UIMgr.Ins.close(view);
    }
    await game.host.control.run('clock', { days: 1 });
    await game.pass(60);
  }
  expect(seen.map(({ length }) => length)).toEqual([1, 1, 1]);
  expect(new Set(seen.flat()).size).toBe(3);
});
