/*
 * Plays the black market through the client while reaching into the host's game for what a player
 * can't arrange: random numbers, the clock and the stored shop state. enter() gives a game past
 * the start button with repeatable draws. Where a test changes the server's state directly, it
 * reloads and walks back to the shop, so that the client reads the new state. Expected prices,
 * limits and goods come from ShopLO and the shop rules, not from fixed numbers.
 */
import { ShopLO } from '#client/config/lo/ShopLO';
import type { RewardTriple } from '#client/config/RewardList';
import { NumberFormatUtils } from '#client/core/utils/NumberFormatUtils';
import { SDKMgr } from '#client/core/utils/SDKMgr';
import { SDKMgrEvents } from '#client/core/utils/SDKMgrEvents';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { WalletModule } from '#client/module/recharge/WalletModule';
import { ShopModule } from '#client/module/shop/ShopModule';
import { EPropertyType_Property_Enum as Currency } from '#client/proxy/proto/PropertyProto';
import { seeded } from '#client/rules/random';
import { priceOf } from '#client/rules/shop';
import { itemsOf } from '#host/game/booking';
import { play, type Game } from '#tests/play';
import { loadContent } from '#tools/content/load';
import { beforeAll, expect, test, vi } from 'vitest';

// The tests read ShopLO themselves, so the tables have to be there before the first of them runs.
beforeAll(loadContent);

/** Of both kinds: the bound ones are spent first. */
const diamonds = () => WalletModule.Ins.getCurrency(Currency.EPropertyTypeDiamond) + WalletModule.Ins.getCurrency(Currency.EPropertyTypeDiamond2);

async function enter(switches = {}): Promise<Game> {
  const game = await play({ account: 'late game', switches });
  // Replaced before the start button is tapped, so that whatever the server draws from then on is
  // the same in each run.
  game.host.gameServer.game.random = seeded(21);
  await game.tap('gp_start');
  return game;
}

test('goods hang in the coat until they are sold out, and a refresh costs what its button says', async () => {
  const game = await enter();
  await game.tap('黑市');
  const shop = game.view('ShopRefreshView');
  // The list has two shelves: nine changing finds, then the steady goods.
  const [finds, steady] = shop.items('list_items');
  expect([finds!.items('goods_list').length, steady!.items('goods_list')[0]!.label('lab_name')]).toEqual([9, '强化螺丝']);
  // He has diamonds for all that there is of one, and gold for some of it only.
  const { id, grid } = [...ShopModule.Ins.infoOf(1)!.buyRecords].find((offer) => {
    const { limit, costs } = ShopLO.get(offer.id)!;
    return offer.grid <= 9 && limit > 1 && costs.triples[0]![1] === Currency.EPropertyTypeDiamond;
  })!;
  // Grids count from 1 and the list from 0, so grid 3 is the item at index 2.
  const find = finds!.items('goods_list')[grid - 1]!;
  const { limit, goods } = ShopLO.get(id)!;
  const [[, code, num]] = goods.triples as [RewardTriple];
  expect(find.label('lb_limit')).toBe(`限购 ${limit}/${limit}`);
  // Read from the host, not from the client; a code that the player has none of counts as 0. One
  // purchase brings num pieces, so with num 5 and limit 2 the count must grow by 10.
  const owned = () => game.host.gameServer.game.change(() => itemsOf(game.player)[code] ?? 0);
  const before = owned();
  await find.tap('node_purchase');
  await game.view('ShopBuyNumView').tap('最大');
  await game.view('ShopBuyNumView').tap('btn_buy');
  UIMgr.Ins.close('CommonRewardView');
  await game.pass(1);
  expect([find.shows('已售罄'), find.shows('node_purchase')]).toEqual([true, false]);
  expect(owned() - before).toBe(num * limit);

  await shop.tap('免费刷新');
  expect(game.messages.at(-1)).toBe('刷新成功');
  // Read before the tap, because the button shows a higher price once the refresh is paid.
  const price = Number(shop.part('btn_refresh').label('costNum'));
  const purse = diamonds();
  await shop.tap('btn_refresh');
  expect(['取 消', 'ad_node'].map((name) => game.view('CommonTipsDialog').shows(name))).toEqual([true, false]);
  await game.view('CommonTipsDialog').tap('确 定');
  expect(purse - diamonds()).toBe(price);
  expect(Number(shop.part('btn_refresh').label('costNum'))).toBeGreaterThan(price);
});

test('the button says so as soon as a refresh is free again', async () => {
  const game = await enter();
  const { game: server } = game.host.gameServer;
  const [SIX_HOURS, MOMENT] = [6 * 3600, 60];
  // Back-dates the start of the six hours: now - 21600 + 60 leaves 60 s until the next free
  // refresh. The 120 s away from the game then pass that point.
  server.change(() =>
    Object.assign(game.player.part<Record<number, object>>('Shop', () => ({}))[1]!, { free: 0, freeSince: server.clock.now - SIX_HOURS + MOMENT })
  );
  // The state was changed behind the client's back, so it has to load anew to see it.
  await game.reload();
  await game.tap('gp_start');
  await game.tap('黑市');
  expect(game.view('ShopRefreshView').label('lb_refresh')).toBe('刷新');
  await game.leave(2 * MOMENT);
  await game.pass(1);
  expect(game.view('ShopRefreshView').label('lb_refresh')).toBe('免费刷新');
});

test('what is on the shopping list is bought with the goods of the next day', async () => {
  const game = await enter();
  await game.tap('黑市');
  await game.tap('check_autoBuy');
  const list = game.view('ShopAutoBuyPanel');
  for (const row of list.items('autoBuyList').slice(0, 5)) await row.tap('check_autoBuy');
  await list.tap('确 定');
  // A copy, so that the comparison after midnight uses the list as it was confirmed.
  const wanted = [...ShopModule.Ins.infoOf(1)!.autoBuyIds];
  expect([wanted.length, ShopModule.Ins.infoOf(1)!.isAutoBuy]).toEqual([5, true]);
  const { game: server } = game.host.gameServer;
  // Replaces the seeded numbers, so the goods of the next day are the same in each run. The check
  // needs at least one of the five wishes among them.
  server.random = () => 0;
  await game.host.control.run('clock', { days: 1 });
  await game.pass(2);
  // num is how many were bought. The reward view must show one entry for each wanted find with a
  // purchase, no more and no less.
  const bought = [...ShopModule.Ins.infoOf(1)!.buyRecords].filter(({ id, grid, num }) => grid <= 9 && wanted.includes(id) && num > 0);
  expect([bought.length > 0, game.view('CommonRewardView').items('list').length]).toEqual([true, bought.length]);
});

test('a bargain shows what is paid for it, and when other goods come once it is sold out', async () => {
  const game = await enter();
  const { game: server } = game.host.gameServer;
  // It is always there, too, at its full price, and comes back at midnight.
  const badge = ShopLO.get(11007)!;
  // Puts the badge in the first place of the shop with num already bought and a discount of 80,
  // then returns that item from a freshly loaded client. hang(0) gives an offer still for sale,
  // hang(badge.limit) one that is sold out.
  const hang = async (num: number) => {
    server.change(() => {
      game.player.part<Record<number, { places: object[] }>>('Shop', () => ({}))[1]!.places[0] = { id: badge.id, num, discount: 80 };
    });
    await game.reload();
    await game.tap('gp_start');
    await game.tap('黑市');
    return game.view('ShopRefreshView').items('list_items')[0]!.items('goods_list')[0]!;
  };
  // The price follows the player's riskLayer, so it is worked out by the same rule as in the shop.
  // A discount of 80 means paying 80 percent, which the list writes as '8折'.
  const price = NumberFormatUtils.formatNumStyle1(priceOf(badge, 80, game.player.state.riskLayer)[0]![2]);
  const find = await hang(0);
  const [name, asked] = [find.label('lab_name'), find.part('node_purchase').label('costNum')];
  await game.tap('check_autoBuy');
  const row = game.view('ShopAutoBuyPanel').items('autoBuyList').find((each) => each.label('item_name') === name)!;
  expect([asked, row.label('blb_discount'), row.part('costBar').label('lb_num')]).toEqual([price, '8折', price]);

  const soldOut = await hang(badge.limit);
  const left = ShopModule.Ins.infoOf(1)!.renewDt - server.clock.now;
  const [hours, minutes, seconds] = soldOut.label('lb_time').split(':').map(Number) as [number, number, number];
  // A label of 01:02:03 is 3600 + 120 + 3 = 3723 s. The few seconds of tolerance allow for a label
  // that is not redrawn at the very moment the clock is read.
  expect(Math.abs(hours * 3600 + minutes * 60 + seconds - left)).toBeLessThan(5);
});

test('advertisements bring new goods, one after the other, until the day has had enough of them', async () => {
  const game = await enter({ AdvFunction: 1 });
  // Reports the advertisement as watched at once, within the call itself, so the refresh follows
  // without waiting.
  vi.spyOn(SDKMgr.prototype, 'playAds').mockImplementation((ad) => SDKMgr.Ins.dispatchEvent(SDKMgrEvents.AdWatchDone, ad));
  await game.tap('黑市');
  // The free refresh must be used up first; after that the button asks through the dialog.
  await game.tap('免费刷新');
  const ask = async () => {
    await game.tap('btn_refresh');
    return game.view('CommonTipsDialog');
  };
  // The label counts what is left, from (5/5) down to (1/5). While any is left the dialog has no
  // cancel button; its return after the loop shows that the paid dialog is back.
  for (const left of [5, 4, 3, 2, 1]) {
    const dialog = await ask();
    expect([dialog.label('btn_adv_label'), dialog.shows('取 消')]).toEqual([`(${left}/5)`, false]);
    await dialog.tap('btn_ad');
    expect(game.messages.at(-1)).toBe('刷新成功');
    // A second advertisement straight away is refused and doesn't count: the next round finds just
    // one fewer.
    await dialog.tap('btn_ad');
    expect(game.messages.at(-1)).toBe('正在冷却中，请稍后');
    await dialog.tap('btn_close');
    // Ten minutes take the server past the cooldown, so the next round is allowed again.
    await game.host.gameServer.game.parts.control.run('clock', { seconds: 600 });
    await game.reload();
    await game.tap('gp_start');
    await game.tap('黑市');
  }
  expect((await ask()).shows('取 消')).toBe(true);
});
