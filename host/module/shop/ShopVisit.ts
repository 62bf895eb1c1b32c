import { RefreshShopLO } from '#client/config/lo/RefreshShopLO';
import { ShopLO } from '#client/config/lo/ShopLO';
import { ShopWorkLO } from '#client/config/lo/ShopWorkLO';
import type { RewardTriple } from '#client/config/RewardList';
import { TaskSubType_Task_Enum as Deed } from '#client/proxy/proto/TaskProto';
import { addedUp } from '#client/rules/entries';
import { ErrorCode } from '#client/rules/ErrorCode';
import { drawn } from '#client/rules/random';
import { conditionOf, FULL_PRICE, nextStockAt, priceOf, stockedAt } from '#client/rules/shop';
import { entriesOf, grant, missing, pay } from '#host/game/booking';
import { did } from '#host/game/deeds';
import type { Player } from '#host/game/Player';
import { demand } from '#host/game/Refusal';
import { demandUnlocked, meets } from '#host/game/unlocks';

/** How many goods are drawn for a player at a time. */
const DRAWN = 9;

/** `num`: how often it has been bought; `discount`: the part of the price that is asked for, in hundredths. */
type Place = { id: number; num: number; discount: number };
type Shop = {
  places: Place[];
  /** When the goods came, and where the player was then. */
  stocked: number;
  section?: number;
  buyCount: number;
  adRefreshTimes: number;
  adRefreshDt: number;
  free: number;
  /** Since when the next free refresh ripens. */
  freeSince: number;
  isAutoBuy: boolean;
  autoBuyIds: number[];
};

/** A player at the counter: what he puts into his basket, he pays when he leaves. Goods whose time is over have been exchanged before. */
export class ShopVisit {
  readonly work: ShopWorkLO;
  readonly shop: Shop;
  readonly #basket: { price: RewardTriple[]; goods: RewardTriple[] }[] = [];

  #taken = 0;

  constructor(private readonly player: Player, private readonly type: number) {
    const work = ShopWorkLO.get(type);
    demand(work, ErrorCode.BadValue);
    demandUnlocked(player, work.moduleType);
    this.work = work;
    this.shop = player.part<Record<number, Shop>>('Shop', () => ({}))[type] ??= {
      places: [],
      stocked: 0,
      buyCount: 0,
      adRefreshTimes: 0,
      adRefreshDt: 0,
      free: work.initFreeRefreshTimes,
      freeSince: this.#now,
      isAutoBuy: false,
      autoBuyIds: [],
    };
    this.#ripen();
    if (this.shop.stocked < stockedAt(work, this.#now) || this.shop.places.some(({ id }) => !ShopLO.get(id))) this.stock();
  }

  get #now(): number {
    return this.player.game.clock.now;
  }

  /** Other goods. What is always there can be bought anew only on another day. */
  stock(): void {
    const { shop, player } = this;
    const isNewDay = shop.stocked < player.game.clock.day;
    const before = new Map(shop.places.filter(isSteady).map(({ id, num }) => [id, num]));
    const always = this.#always.map(({ id }) => ({ id, num: isNewDay ? 0 : before.get(id) ?? 0, discount: FULL_PRICE }));
    shop.places = [...this.#draw(), ...always];
    shop.stocked = this.#now;
    shop.section = player.state.riskLayer;
    if (isNewDay) Object.assign(shop, { buyCount: 0, adRefreshTimes: 0 });
    if (shop.isAutoBuy) this.#buyByItself();
  }

  take(grid: number, id: number, num: number): void {
    const place = this.shop.places[grid - 1];
    demand(place && place.id === id, ErrorCode.NotNow);
    const goods = ShopLO.get(id)!;
    demand(num > 0, ErrorCode.BadValue);
    demand(meets(this.player, conditionOf(goods)), ErrorCode.Locked);
    demand(!goods.limit || place.num + num <= goods.limit, ErrorCode.LimitReached);
    place.num += num;
    this.#taken += num;
    this.#basket.push({
      price: priceOf(goods, place.discount, this.#section, num),
      goods: entriesOf(goods.goods).map(([type, code, each]) => [type, code, each * num]),
    });
  }

  /** Further costs: those of a refresh. */
  charge(price: RewardTriple[]): void {
    this.#basket.push({ price, goods: [] });
  }

  /** Pays, and takes the goods along. */
  leave() {
    if (this.#taken) did(this.player, Deed.ShopBuyTimes, this.#taken);
    return {
      shopInfo: this.info(),
      clientCost: pay(this.player, this.#bill),
      clientReward: grant(this.player, addedUp(this.#basket.flatMap(({ goods }) => goods))),
    };
  }

  info() {
    const { work, type, shop: { places, free, freeSince, buyCount, adRefreshTimes, adRefreshDt, isAutoBuy, autoBuyIds } } = this;
    const records = places.map((place, index) => ({ ...place, grid: index + 1 }));
    const isSoldOut = ({ id, num }: Place): boolean => num > 0 && num === ShopLO.get(id)!.limit;
    return {
      type,
      // Whoever looks for a thing takes the first that he finds.
      buyRecords: [...records.filter((place) => !isSoldOut(place)), ...records.filter(isSoldOut)],
      buyCount,
      adRefreshTimes,
      adRefreshDt,
      isAutoBuy,
      autoBuyIds,
      freeRefreshTimes: free,
      freeRefreshDt: free < work.maxFreeRefreshTimes ? freeSince + work.reFreeRefreshTimesCD : 0,
      renewDt: nextStockAt(work, this.#now),
      section: this.#section,
    };
  }

  get #section(): number {
    return this.shop.section ?? this.player.state.riskLayer;
  }

  get #always(): ShopLO[] {
    return ShopLO.store.getValues().filter(({ type, always }) => type === this.type && always).sort((a, b) => a.sort - b.sort);
  }

  get #bill(): RewardTriple[] {
    return addedUp(this.#basket.flatMap(({ price }) => price));
  }

  #draw(): Place[] {
    const { player, type } = this;
    const places: Place[] = [];
    let offers = RefreshShopLO.store.getValues()
      .filter((offer) => offer.type === type && meets(player, conditionOf(ShopLO.get(offer.goodsId)!)));
    while (offers.length && places.length < DRAWN) {
      const { goodsId, discount } = drawn(offers, ({ weight }) => weight, player.game.random)!;
      places.push({ id: goodsId, num: 0, discount });
      offers = offers.filter((offer) => offer.goodsId !== goodsId);
    }
    return places;
  }

  /** All that there is of what the player has ticked, as long as his money lasts. */
  #buyByItself(): void {
    for (const [index, place] of this.shop.places.entries()) {
      const { id, num, discount } = place;
      if (isSteady(place) || !this.shop.autoBuyIds.includes(id)) continue;
      const goods = ShopLO.get(id)!;
      let count = goods.limit - num;
      while (count > 0 && missing(this.player, [...this.#bill, ...priceOf(goods, discount, this.#section, count)]).length) count--;
      if (count > 0) this.take(index + 1, id, count);
    }
  }

  #ripen(): void {
    const { work: { maxFreeRefreshTimes: most, reFreeRefreshTimesCD: span }, shop } = this;
    const ripe = Math.floor(Math.max(0, this.#now - shop.freeSince) / span);
    shop.free = Math.min(most, shop.free + ripe);
    shop.freeSince = shop.free < most ? shop.freeSince + ripe * span : this.#now;
  }
}

/** Always there, at its usual price; the same thing may also turn up as a bargain. */
function isSteady({ id, discount }: Place): boolean {
  return discount === FULL_PRICE && ShopLO.get(id)?.always === 1;
}
