import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { CommonModule } from '#client/module/common/CommonModule';
import { ITEM } from '#content/tables/items/codes';
import { play } from '#tests/play';
import { expect, test } from 'vitest';

const GOLD = { type: 1, code: 1 };

test('attempts are bought as many as the day allows, at the price of all of them', async () => {
  const game = await play({ account: 'rich' });
  await game.tap('gp_start');
  const bought: number[] = [];
  const offer = {
    itemCfg: GOLD,
    maxBuyNum: 3,
    bottom_tips: '今日还可购买3次',
    costsOf: (num: number) => [[1, 1, num * 20] as const],
    buy: (num: number) => void bought.push(num),
  };
  openView('CommonBuyTimesPanel', UILayerType.View, offer);
  await game.pass(1);
  const panel = game.view('CommonBuyTimesPanel');
  expect(panel.shows('今日还可购买3次')).toBe(true);
  await panel.tap('addMax');
  expect([panel.label('useNum'), panel.part('btn_buy').label('costNum')]).toEqual(['3', 'x60']);
  await panel.tap('btn_buy');
  expect([bought, UIMgr.Ins.isOpen('CommonBuyTimesPanel')]).toEqual([[3], false]);

  openView('CommonBuyTimesPanel', UILayerType.View, { ...offer, maxBuyNum: 0 });
  await game.pass(1);
  await game.view('CommonBuyTimesPanel').tap('btn_buy');
  expect([game.messages.at(-1), bought]).toEqual(['今日购买次数已用完', [3]]);
});

test('an exchange goes as far as the offer and the purse', async () => {
  const game = await play({ account: 'rich' });
  await game.tap('gp_start');
  const bought: number[] = [];
  const offer = {
    entity: { type: 3, code: ITEM.heroSection, num: 1 },
    price: [1, 1, 10] as const,
    limit: 5,
    left: 2,
    buy: (num: number) => void bought.push(num),
  };
  openView('ItemBuyView', UILayerType.View, offer);
  await game.pass(1);
  const panel = game.view('ItemBuyView');
  expect([panel.label('lb_name'), panel.label('lb_limit')]).toEqual(['进阶奖牌', '限购：2/5']);
  await panel.tap('addMax');
  expect(panel.part('btn_ope').label('costNum')).toBe('x20');
  await panel.tap('btn_ope');
  expect([bought, UIMgr.Ins.isOpen('ItemBuyView')]).toEqual([[2], false]);
});

test('who gives something up sees what comes back, and may be asked no more today', async () => {
  const game = await play({ account: 'rich' });
  await game.tap('gp_start');
  const answers: number[] = [];
  const ask = async (): Promise<void> => {
    CommonModule.Ins.showSellReward({
      tips: '确定要分解吗？',
      rewards: [{ ...GOLD, num: 50 }],
      source: 'test',
      clickCB: (answer) => void answers.push(answer),
    });
    await game.pass(1);
  };
  await ask();
  expect(game.view('CommonSellRewardView').items('rewardList').map((item) => item.label('num'))).toEqual(['x50']);
  await game.tap('取 消');
  await ask();
  await game.tap('今日不再提示');
  await game.tap('确 认');
  await ask();
  expect([answers, UIMgr.Ins.isOpen('CommonSellRewardView')]).toEqual([[0, 1, 1], false]);
});
