import { RuneLO } from '#client/config/lo/RuneLO';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { ActivityProxy } from '#client/module/activity/ActivityProxy';
import { ActView356 } from '#client/module/activity/flowers/ActView356';
import { lookOf } from '#client/module/activity/flowers/looks';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import { heroCode } from '#content/tables/hero/codes';
import { ITEM } from '#content/tables/items/codes';
import { diamonds, item } from '#content/tables/values';
import { grant, itemsOf } from '#host/game/booking';
import { runesOf } from '#host/module/rune/Rune';
import { play } from '#tests/play';
import { loadContent } from '#tools/content/load';
import { beforeAll, expect, test, vi } from 'vitest';

beforeAll(loadContent);

/** Somebody who has got far opens an event, with these things in his bag. */
async function visit(code: number, items: Record<number, number>, content?: unknown) {
  const game = await play({ account: 'late game' });
  await game.host.control.run('activity', { code, begins: -1000, lasts: 400_000, content });
  const enter = async () => {
    await game.tap('gp_start');
    await game.pass(1);
  };
  const open = async () => {
    await game.reload();
    await enter();
    openView('ActEntranceView', UILayerType.View, { entrance: 5, activityCode: code });
    await game.pass(1);
  };
  await enter();
  game.host.gameServer.game.change(() => Object.assign(itemsOf(game.player), items));
  await open();
  const ask = vi.spyOn(ActivityProxy.Ins, 'DoCommonOperationRequest');
  return { game, page: game.view('ActEntranceView'), ask, open };
}

test('presents: the third gain rises from its place; of one whose heart is full one is asked, and can think better of it', async () => {
  const [ROSE, , BEAR] = ITEM.presents;
  const guest = [heroCode(3), ITEM.presents.map((code) => [item(code, 1), 5]), [[1, 5, [diamonds(1)]]]];
  const { game, page, ask } = await visit(Activity.IWD_IntimacyGift, { [ROSE!]: 5, [BEAR!]: 5 }, [guest]);
  const give = async () => {
    await page.items('list_gifts')[2]!.tap();
    await page.tap('_btn_give');
  };
  await give();
  for (let tenths = 0; tenths < 40 && !page.shows('_showTipsNode'); tenths++) await game.pass(0.1);
  expect([page.part('_showTipsNode').node.x, ask.mock.calls.length]).toEqual([89, 1]);
  UIMgr.Ins.close('CommonRewardView');
  await game.pass(1);
  for (let time = 0; time < 2; time++) {
    await give();
    await game.pass(2);
    await game.view('CommonTipsDialog').tap('取 消');
  }
  expect(ask).toHaveBeenCalledTimes(1);
});

test('runes: too poor, one sees where dye is found; else both slots want something first', async () => {
  const poor = await visit(Activity.Replacement, { [ITEM.dye]: 0 });
  await poor.page.tap('btn_displace');
  await poor.game.pass(1);
  expect(poor.game.view('ItemDetailView').shows('任务')).toBe(true);
  const rich = await visit(Activity.Replacement, { [ITEM.dye]: 2 });
  await rich.page.tap('btn_displace');
  expect([rich.game.messages.at(-1), rich.ask.mock.calls.length]).toEqual(['请正确放入符文', 0]);
});

test('runes: chosen for both slots and tapped twice, one of five is swapped, by one request', async () => {
  const { game, open } = await visit(Activity.Replacement, { [ITEM.dye]: 2 });
  game.host.gameServer.game.change(() => grant(game.player, [[7, RuneLO.store.getValues()[0]!.code, 5]]));
  await open();
  await game.pass(2);
  const page = game.view('ActEntranceView');
  const ask = vi.spyOn(ActivityProxy.Ins, 'DoCommonOperationRequest');
  const before = { ...runesOf(game.player).stock };
  for (const slot of ['item_mask0', 'item_mask1']) {
    await page.tap(slot);
    await game.pass(2);
    await game.view('ActView338RuneSelect').items('runeScrollView')[0]!.tap('btn_Node');
    await game.pass(1);
  }
  const { middle } = page.part('btn_displace').node;
  for (let tap = 0; tap < 2; tap++) {
    game.touch(middle);
    await game.pass(0.2);
  }
  await game.pass(5);
  const after = runesOf(game.player).stock;
  const changes = [...new Set([...Object.keys(before), ...Object.keys(after)])].map((code) => (after[Number(code)] ?? 0) - (before[Number(code)] ?? 0)).filter(
    Boolean,
  );
  expect([ask.mock.calls.length, changes.sort(), itemsOf(game.player)[ITEM.dye]]).toEqual([1, [-1, 1], 1]);
});

test('flowers: each code has its words, one without a look takes the first one, and buds open in slanting waves', async () => {
  const { page } = await visit(2356, {});
  expect(['btn_once', 'btn_ten'].map((name) => page.part(name).label('label'))).toEqual(['赶海一次', '赶海十次']);
  expect(lookOf(9356)).toBe(lookOf(Activity.IWD_DogSendFlowers));
  expect([0, 7].map((cell) => ActView356.prototype._getItemEffectDelay(cell))).toEqual([150, 600]);
});

test('the bridge: a stall names what is paid of the price and what is sold out, and the way goes on where it was left', async () => {
  const { game, page, open } = await visit(Activity.NewMagpie, { [ITEM.thread]: 40 });
  for (let lantern = 0; lantern < 3; lantern++) {
    await page.tap('btn_go');
    await game.pass(2);
    UIMgr.Ins.close('CommonRewardView');
    await game.pass(1);
  }
  await page.tap('btn_stall');
  const stall = () => game.view('ActView348ShopView').items('list_goods')[0]!;
  expect([stall().label('blb_discount'), stall().label('limitLb'), stall().label('costNum'), stall().label('label')]).toEqual(['8折', '0/3', 'x4', '兑 换']);
  await stall().tap('node_purchase');
  await game.view('Actview88UseView').tap('最大');
  await game.view('Actview88UseView').tap('btn_buy');
  await game.pass(1);
  expect([stall().label('limitLb'), stall().label('label')]).toEqual(['3/3', '已兑换']);
  await open();
  expect(game.view('ActEntranceView').shows('btn_stall')).toBe(true);
});
