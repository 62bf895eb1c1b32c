import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { CommonModule } from '#client/module/common/CommonModule';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { attemptCosts } from '#client/rules/attempts';
import { ITEM } from '#content/tables/items/codes';
import { play, type Game } from '#tests/play';
import { expect, test } from 'vitest';

async function enter(account: 'new' | 'rich'): Promise<Game> {
  const game = await play({ account });
  await game.tap('gp_start');
  return game;
}

test('further attempts cost more and more, and are bought as many as are left', async () => {
  const game = await enter('rich');
  const bought: number[] = [];
  const offer = {
    itemCfg: { type: 3, code: ITEM.towerKey },
    maxBuyNum: 3,
    costsOf: (num: number) => attemptCosts(Module.Canyon, 1, num),
    buy: (num: number) => void bought.push(num),
  };
  openView('CommonBuyTimesPanel', UILayerType.View, offer);
  await game.pass(1);
  const prices = [game.label('costNum')];
  for (const button of ['add1', 'addMax']) {
    await game.tap(button);
    prices.push(game.label('costNum'));
  }
  expect(prices).toEqual(['x100', 'x250', 'x400']);
  await game.tap('btn_buy');
  expect([bought, game.shows('commonBuyTimesPanel')]).toEqual([[3], false]);

  openView('CommonBuyTimesPanel', UILayerType.View, { ...offer, itemCfg: undefined, module: Module.Canyon, hasBuyNum: 0 });
  await game.tap('btn_buy');
  expect([bought, game.label('lb_name'), game.label('useNum'), game.messages.at(-1)]).toEqual([[3], '狗神保卫战', '1', '今日购买次数已用完']);

  openView('CommonBuyTimesPanel', UILayerType.View, { itemCfg: offer.itemCfg });
  await game.pass(1);
  expect([game.label('lb_name'), game.shows('costNum')]).toEqual(['塔楼钥匙', false]);
});

test('an exchange goes as far as money and limit reach', async () => {
  const game = await enter('new');
  const offer = {
    entity: { type: 3, code: ITEM.towerKey },
    price: [1, 1, 50] as const,
    limit: 5,
    left: 2,
    buy: () => {
      throw new Error('no money');
    },
  };
  openView('ItemBuyView', UILayerType.View, offer);
  await game.tap('btn_ope');
  expect([game.label('lb_limit'), game.messages.at(-1)]).toEqual(['限购：2/5', '点券不足']);
});

test("who doesn't want to be asked again today isn't", async () => {
  const game = await enter('new');
  const answers: number[] = [];
  const question = { tips: '放生吗？', rewards: [{ type: 1, code: 1, num: 5 }], source: 'test', clickCB: (answer: number) => void answers.push(answer) };
  for (const button of ['取 消', '确 认', null]) {
    CommonModule.Ins.showSellReward(question);
    await game.pass(1);
    if (!button) break;
    if (button === '确 认') await game.tap('cb_tips');
    await game.tap(button);
  }
  expect([answers, game.shows('commonSellRewardView')]).toEqual([[0, 1, 1], false]);
});
