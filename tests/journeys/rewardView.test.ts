import { PerformType } from '#client/core/constant/platform';
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { EntityDataParser } from '#client/core/entity/EntityDataParser';
import { serverTime } from '#client/core/manager/TimerManager';
import { SDKMgr } from '#client/core/utils/SDKMgr';
import { List } from '#client/extension/basecore/List';
import { TimeMgr } from '#client/extension/time/TimeMgr';
import { prefabs } from '#client/extension/ui/prefabs';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { Winnings } from '#client/module/activity/events/Winnings';
import { BagModule } from '#client/module/bag/BagModule';
import { CommonRewardView, type RewardViewData } from '#client/module/common/entites/CommonRewardView';
import { heroCode } from '#content/tables/hero/codes';
import { ITEM } from '#content/tables/items/codes';
import { present } from '#host/game/booking';
import { play, type Game } from '#tests/play';
import { expect, test, vi } from 'vitest';

const things = (count: number) => EntityDataLoader.Ins.getRewardList(Array.from({ length: count }, () => ({ type: 1, code: 4, num: 5 })));

async function show(data: Omit<RewardViewData, 'entityList'>, count = 1): Promise<Game> {
  const game = await play({ account: 'new' });
  await game.tap('gp_start');
  SDKMgr.Ins.performConfig.set(PerformType.AdvFunction, 1);
  UIMgr.Ins.open(CommonRewardView, UILayerType.View, { entityList: things(count), ...data } satisfies RewardViewData);
  await game.pass(2);
  return game;
}

test("the same thing twice is two entries, and is the player's once he has seen them", async () => {
  const game = await play({ account: 'new' });
  await game.tap('gp_start');
  const code = ITEM.heroSection;
  game.host.gameServer.game.change(() => present(game.player, [[3, code, 2], [3, code, 3]]));
  await game.pass(1);
  const counts = [BagModule.Ins.getItemNumByID(code)];
  expect(game.view('CommonRewardView').items('list').map((item) => item.label('num'))).toEqual(['x2', 'x3']);
  for (let close = 0; close < 2; close++) {
    UIMgr.Ins.close(CommonRewardView);
    counts.push(BagModule.Ins.getItemNumByID(code));
  }
  expect(counts).toEqual([0, 5, 5]);
});

test('whoever opens the view himself has the rewards booked with it, also those that others came to cover', async () => {
  const game = await play({ account: 'new' });
  await game.tap('gp_start');
  const code = ITEM.heroSection;
  for (const num of [2, 3]) {
    const serverReward = EntityDataParser.Ins.getRewardFromSClientReward({ items: List.fromValues([{ type: 3, code, num }]) } as never);
    UIMgr.Ins.open(CommonRewardView, UILayerType.View, { entityList: serverReward.rewardList, serverReward } satisfies RewardViewData);
  }
  await game.pass(1);
  const counts = [BagModule.Ins.getItemNumByID(code)];
  for (let close = 0; close < 2; close++) {
    UIMgr.Ins.close(CommonRewardView);
    counts.push(BagModule.Ins.getItemNumByID(code));
  }
  expect(counts).toEqual([0, 5, 5]);
});

test('who taps while somebody new is still on his way misses neither him nor the rewards', async () => {
  const game = await play({ account: 'new' });
  await game.tap('gp_start');
  const { load } = prefabs;
  const loads = vi.spyOn(prefabs, 'load').mockImplementation((path, done) => load(path, (...loaded) => {
    if (path.includes('heroGetView')) TimeMgr.Ins.callLater(2, () => done(...loaded));
    else done(...loaded);
  }));
  game.host.gameServer.game.change(() => present(game.player, [[2, heroCode(40, 1), 1], [1, 1, 5]]));
  await game.pass(1);
  game.touch({ x: 0, y: 0 });
  await game.pass(2);
  loads.mockRestore();
  await game.view('HeroGetView').tap('closeBtn');
  expect(game.view('CommonRewardView').items('list')).toHaveLength(2);
});

test('small things go into the purse by themselves, later where there is more to read', async () => {
  const game = await show({}, 8);
  await game.pass(2);
  expect(UIMgr.Ins.isOpen(CommonRewardView)).toBe(true);
  await game.pass(2);
  expect(UIMgr.Ins.isOpen(CommonRewardView)).toBe(false);
});

test('what has cost something, or was left to chance, waits for the player, also with a gift behind it', async () => {
  const game = await show({}, 1);
  await game.pass(4);
  const [gift, price] = [{ items: [{ type: 1, code: 1, num: 5 }] }, { items: [{ type: 1, code: 2, num: 1 }] }] as never[];
  const winnings = new Winnings();
  winnings.hold({ clientReward: gift });
  for (const receive of [() => EntityDataParser.Ins.handleClientRewardAndCost(gift, price), () => winnings.take()]) {
    receive();
    EntityDataParser.Ins.handleClientRewardAndCost(gift, null);
    await game.pass(10);
    expect(UIMgr.Ins.isOpen(CommonRewardView)).toBe(true);
    UIMgr.Ins.close(CommonRewardView);
  }
});

test('a multiplier stands on its entry', async () => {
  const game = await show({ critTimes: [1, 1.25, 2, 3] }, 4);
  const flags = game.view('CommonRewardView').items('list').map((item) => (item.shows('rateLb') ? item.label('rateLb') : ''));
  expect(flags).toEqual(['', '1.3倍', '2倍', '3倍']);
});

test('another go costs what its button says, and leaves the view open', async () => {
  const goes: number[] = [];
  const game = await show({
    mulConfig: {
      toggleTag: 'TestSkip',
      getTip1: () => '确 定',
      getTip2: () => '再开10次',
      getCost1: () => null,
      getCost2: () => ({ type: 1, code: 1 }),
      confirmHandle: (times) => void goes.push(times),
    },
  }, 20);
  const view = game.view('CommonRewardView');
  expect([view.part('open_crystal_btn').label('costNum'), view.part('sure_btn').shows('costNum')]).toEqual(['x10', false]);
  await view.tap('再开10次');
  await view.tap('确 定');
  expect([goes, view.shows('再开10次')]).toEqual([[10, 1], true]);
  await view.tap('跳过动画');
  UIMgr.Ins.close(CommonRewardView);
});

test('an advertisement is offered while some are left, and waits for its time', async () => {
  const played: unknown[] = [];
  let lastWatch = serverTime();
  const config = { advWatchMaxTimes: 3, advWatchCd: 60, ad_position: 'TouchGoldReward', advTipsTxt: '观看后本次收益双倍' } as const;
  const game = await show({ advConfig: { ...config, getCurAdvWatchTimes: () => played.length + 1, getLastWatchAdvDt: () => lastWatch } });
  SDKMgr.Ins.playAds = (params) => void played.push(params);
  lastWatch = serverTime();
  await game.pass(1);
  expect(game.label('lb_ad2')).toContain('后可继续观看');
  await game.tap('btn_ad');
  expect(game.messages.at(-1)).toBe('正在冷却中，请稍后');
  lastWatch -= 100;
  await game.pass(1);
  expect([game.label('btn_adv_label'), game.label('lb_ad2')]).toEqual(['(2/3)', '']);
  await game.tap('btn_ad');
  expect(played).toEqual([{ ad_position: 'TouchGoldReward', ad_key: 'dogfood' }]);
  played.push('another');
  await game.pass(1);
  expect(game.shows('btn_ad')).toBe(false);
});

test('a sweep closes by itself', async () => {
  const game = await show({ sweepTip: '扫荡结束，共通关3关，获得以下奖励' });
  expect(game.shows('秒后自动关闭')).toBe(true);
  await game.pass(3);
  expect(UIMgr.Ins.isOpen('CommonRewardView')).toBe(false);
});
