/*
 * Plays the shops through a client's requests against a game server with a moved clock. Each test
 * gets its own server, a fixed seed and a rich player at layer 60, and a request that is refused
 * comes back as a bare `err`. Goods are exchanged when a shop is visited, not when the clock
 * moves, so a test passes time first and then looks or buys.
 */
import { ShopLO } from '#client/config/lo/ShopLO';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import * as Proto from '#client/proxy/proto/ShopProto';
import { attemptCosts } from '#client/rules/attempts';
import { ErrorCode } from '#client/rules/ErrorCode';
import { seeded } from '#client/rules/random';
import { priceOf } from '#client/rules/shop';
import { itemsOf } from '#host/game/booking';
import { GameServer } from '#host/game/GameServer';
import type { Player } from '#host/game/Player';
import { hostParts } from '#tests/hostParts';
import { TestPlayer } from '#tests/TestPlayer';
import { loadContent } from '#tools/content/load';
import { beforeAll, beforeEach, expect, test } from 'vitest';

const { ShopTypeRefresh: BLACK_MARKET, ShopTypeToyGash: TOYS, ShopTypeBait: BAITS } = Proto.ShopType_Shop_Enum;
const BOOKS = 30001007;
const [HOUR, RICH] = [3600, 1_000_000_000];

let server: GameServer;
let ann: TestPlayer;
let player: Player;

beforeAll(loadContent);
beforeEach(async () => {
  server = new GameServer(hostParts());
  // With a fixed seed the same goods are drawn in every run of the tests.
  server.game.random = seeded(12);
  ann = await new TestPlayer(server, 'ann').enter();
  player = server.game.playerOf('ann', 1)!;
  // Set before the first visit, because a shop draws only goods that are open to the player and
  // keeps the layer of that moment for its prices.
  server.game.change(() => (player.state.riskLayer = 60));
  earn(RICH);
  await pass({ days: 1 });
});

/**
 * Sets both kinds of money rather than adding to them, so `earn(0)` makes the player poor.
 */
const earn = (num: number) => server.game.change(() => [1, 2].forEach((code) => (player.state.money[code - 1] = num)));
const pass = (time: object) => server.game.parts.control.run('clock', time);
const look = async (type = BLACK_MARKET) => (await ann.ask(new Proto.GetShopInfo_Shop_C2S({ type }), Proto.GetShopInfoR_Shop_S2C)).shopInfo;
const buy = ({ id, grid }: { id: number; grid: number }, num = 1, type = BLACK_MARKET) =>
  ann.ask(new Proto.BuyGoods_Shop_C2S({ type, id, grid, num }), Proto.BuyGoodsR_Shop_S2C);
const refresh = (buyCount: number, isFree = false) =>
  ann.ask(new Proto.RefreshGoods_Shop_C2S({ type: BLACK_MARKET, isFree, buyCount }), Proto.RefreshGoodsR_Shop_S2C);
/**
 * The nine drawn places come first in the grid. Sold out goods are moved to the end of the
 * records, so they are sorted back by grid before two looks are compared.
 */
const drawn = ({ buyRecords }: Proto.ShopInfo_Shop_S2C) => [...buyRecords].filter(({ grid }) => grid <= 9).sort((a, b) => a.grid - b.grid);
/**
 * Finds a thing that is always there by the item it brings. The grid has to be above 9, since the
 * same item may also have been drawn as a bargain.
 */
const alwaysOf = ({ buyRecords }: Proto.ShopInfo_Shop_S2C, item: number) =>
  [...buyRecords].find(({ grid, id }) => grid > 9 && ShopLO.get(id)!.goods.triples[0]![1] === item)!;

test('a clock that is set right by some minutes closes no shop', async () => {
  const before = await Promise.all([BLACK_MARKET, TOYS, BAITS].map(look));
  // The goods then seem to have come in the future and the free refresh to have begun ripening
  // there. Neither may lead to an exchange of goods or a lost refresh.
  await pass({ seconds: -300 });
  const after = await Promise.all([BLACK_MARKET, TOYS, BAITS].map(look));
  expect(after.map(({ type, freeRefreshTimes }) => [type, freeRefreshTimes])).toEqual(before.map(({ type, freeRefreshTimes }) => [type, freeRefreshTimes]));
});

test('sells what was drawn at its price, as often as its limit says, and anew on the next day', async () => {
  const books = alwaysOf(await look(), BOOKS);
  const { limit, goods } = ShopLO.get(books.id)!;
  // One too many refuses the whole purchase, and the limit is still untouched for the one below.
  expect(await buy(books, limit + 1)).toEqual({ err: ErrorCode.LimitReached });
  expect(await buy(books, 0)).toEqual({ err: ErrorCode.BadValue });
  const { clientCost, shopInfo } = await buy(books, limit);
  expect(clientCost.items[0]!.num).toBe(priceOf(ShopLO.get(books.id)!, 100, player.state.riskLayer)[0]![2] * limit);
  expect(server.game.change(() => itemsOf(player)[BOOKS])).toBe(goods.triples[0]![2] * limit);
  // Sold out goods are listed last.
  expect(shopInfo.buyRecords.at(-1)!.id).toBe(books.id);
  expect(await buy(books)).toEqual({ err: ErrorCode.LimitReached });
  // Still the same day: even if the drawn goods have changed, the count of what is always there is
  // carried over.
  await pass({ seconds: 8 * HOUR });
  await look();
  expect(await buy(books)).toEqual({ err: ErrorCode.LimitReached });
  // No look is needed in between, as buying is a visit too and sets the counts back on a new day.
  await pass({ days: 1 });
  expect((await buy(books)).err).toBeUndefined();
});

test('the goods change with time and at midnight; what is gone is not sold, nor what opens later', async () => {
  const before = await look();
  // Ten seconds before the exchange. The next step of 20 seconds ends ten seconds after it.
  await pass({ seconds: before.renewDt - server.game.clock.now - 10 });
  expect(drawn(await look())).toEqual(drawn(before));
  await pass({ seconds: 20 });
  const after = await look();
  // A place whose goods have changed: the old id no longer fits the grid, which is how the shop
  // knows that they are gone.
  const gone = drawn(before).find(({ id, grid }) => drawn(after)[grid - 1]!.id !== id)!;
  expect(await buy(gone)).toEqual({ err: ErrorCode.NotNow });
  // Drawn goods are always open to the player, so one that needs more than layer 60 can only be
  // among those that are always there.
  const locked = [...after.buyRecords].find(({ id }) => (ShopLO.get(id)!.lock?.[1] ?? 0) > 60)!;
  expect(await buy(locked)).toEqual({ err: ErrorCode.Locked });
  expect(drawn(after).every(({ id }) => (ShopLO.get(id)!.lock?.[1] ?? 0) < 60)).toBe(true);
});

test('a paid refresh costs more each time and never more than was asked, until the day is over', async () => {
  await look();
  expect((await refresh(0, true)).clientCost.items).toHaveLength(0);
  expect(await refresh(0, true)).toEqual({ err: ErrorCode.LimitReached });
  for (const count of [0, 1, 2, 3, 4]) {
    const [[, , num]] = attemptCosts(Module.ShopMystical, count, 1) as [[number, number, number]];
    expect((await refresh(count)).clientCost.items[0]!.num).toBe(num);
    // The count that was just paid for is out of date, so a request sent twice isn't charged
    // twice.
    expect(await refresh(count)).toEqual({ err: ErrorCode.AlreadyDone });
  }
  // Five paid refreshes are the limit for this player.
  expect(await refresh(5)).toEqual({ err: ErrorCode.LimitReached });
  await pass({ days: 1 });
  // The number of paid refreshes starts again with the day, so the lack of money is what refuses
  // here. The free one costs nothing and has ripened meanwhile.
  earn(0);
  expect((await look()).buyCount).toBe(0);
  expect(await refresh(0)).toEqual({ err: ErrorCode.NotEnough });
  expect((await refresh(0, true)).err).toBeUndefined();
});

test('ticked goods are bought when they turn up, as long as the money lasts', async () => {
  const ids: number[] = [];
  // Three refreshes gather up to 27 different goods to tick, so that some of them are likely to
  // turn up in the fourth.
  for (const count of [0, 1, 2]) ids.push(...drawn((await refresh(count)).shopInfo).map(({ id }) => id));
  const set = (ticked: number[]) => ann.ask(new Proto.SetAutoBuyGoods_Shop_C2S({ type: BLACK_MARKET, ids: ticked }), Proto.SetAutoBuyGoodsR_Shop_S2C);
  expect(await set([1])).toEqual({ err: ErrorCode.BadValue });
  await set(ids);
  // Ticking alone buys nothing; the switch has to be on when new goods come.
  await ann.ask(new Proto.SetAutoSwitch_Shop_C2S({ type: BLACK_MARKET, isOn: true }), Proto.SetAutoSwitchR_Shop_S2C);
  const { shopInfo, clientReward } = await refresh(3);
  const ticked = drawn(shopInfo).filter(({ id }) => ids.includes(id));
  // `every` is also true for an empty list, so the next check would prove nothing without this
  // one.
  expect(ticked.length).toBeGreaterThan(0);
  expect(ticked.every(({ id, num }) => num === ShopLO.get(id)!.limit)).toBe(true);
  expect(clientReward.items.length + clientReward.heros.length).toBeGreaterThan(0);

  // The switch stays on, but the number to buy is lowered until the money is enough, and without
  // money that is 0.
  earn(0);
  await pass({ days: 1 });
  expect(drawn(await look()).every(({ num }) => num === 0)).toBe(true);
});

test('a watched advertisement brings other goods, after a while another one, five times a day', async () => {
  const watch = () => ann.ask(new Proto.RefreshGoodsByAD_Shop_C2S({ type: BLACK_MARKET }), Proto.RefreshGoodsByADR_Shop_S2C);
  for (const times of [1, 2, 3, 4, 5]) {
    expect((await watch()).shopInfo.adRefreshTimes).toBe(times);
    if (times === 1) expect(await watch()).toEqual({ err: ErrorCode.NotNow });
    // 3600 / 6 = 600 seconds, enough for the next advertisement. It passes after the fifth as
    // well, so the refusal at the end is due to the count and not to the wait.
    await pass({ seconds: HOUR / 6 });
  }
  expect(await watch()).toEqual({ err: ErrorCode.LimitReached });
});

test('the toy shop always has its tokens and the angler his baits, each for its own money, once they are open', async () => {
  const { buyRecords: [token] } = await look(TOYS);
  expect((await buy(token!, 500, TOYS)).clientReward.items[0]!.num).toBe(500);
  expect(await ann.ask(new Proto.RefreshGoods_Shop_C2S({ type: TOYS, isFree: true }), Proto.RefreshGoodsR_Shop_S2C)).toEqual({ err: ErrorCode.BadValue });
  const { buyRecords: [bait] } = await look(BAITS);
  // Only the first two kinds of money were filled, and baits cost another.
  expect(await buy(bait!, 1, BAITS)).toEqual({ err: ErrorCode.NotEnough });
  // The layer is looked at on every purchase, so a shop that was open before can refuse.
  server.game.change(() => (player.state.riskLayer = 1));
  expect(await buy(token!, 1, TOYS)).toEqual({ err: ErrorCode.Locked });
});
