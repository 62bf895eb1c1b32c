/*
 * Prices and stocks the shops, and answers two questions for other tables: what things are worth
 * and where an item is always on sale. The sketches in `ALWAYS` and `FINDS` become black market
 * goods through `pack`, while bait and toy tokens are sold singly through `single`. The goods then
 * yield `dependable`, which must exist before the offers are made, since it decides which of them
 * are worth a place.
 */
import { RefreshShopLO } from '#client/config/lo/RefreshShopLO';
import { ShopLO } from '#client/config/lo/ShopLO';
import { ShopWorkLO } from '#client/config/lo/ShopWorkLO';
import type { RewardTriple } from '#client/config/RewardList';
import type { RowOf } from '#client/config/Table';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { ShopType_Shop_Enum as Shop } from '#client/proxy/proto/ShopProto';
import { ShopLock, ShopWork } from '#client/rules/shop';
import { magical } from '#content/tables/collections/magical';
import { at, SHOP } from '#content/tables/curves';
import { ITEM } from '#content/tables/items/codes';
import { openingOf } from '#content/tables/unlocks';
import { diamonds, fishMoney, gold, item } from '#content/tables/values';
import { rowsOf } from '#content/tables/rows';

type Goods = RowOf<typeof ShopLO> & { goods: [RewardTriple] };
/** `thing`: an item, or one of another kind. `rarity` decides over price, pack and limit, see `SHOP` in the curves; `use`: the feature that needs the thing. */
type Sketch = [thing: number | RewardTriple, rarity: number, pay: (num: number) => RewardTriple, use: Module];

const HOUR = 3600;
/**
 * The price curve counts in diamonds; this turns the amount into gold, so both ways to pay share
 * one curve.
 */
const forGold = (num: number): RewardTriple => gold(num * SHOP.goldOfDiamond);

/** What a player can count on, every day. */
const ALWAYS: Sketch[] = [
  [ITEM.equipLevel, 1, forGold, Module.EquipUpGrade],
  [ITEM.summonerDestiny, 1, forGold, Module.SummonerDestiny],
  [ITEM.transform, 2, diamonds, Module.HeroTransform],
  ...[1, 2, 2, 3, 3, 4].map((rarity, index): Sketch => [ITEM.dishes[index]!, rarity, index ? diamonds : forGold, Module.HangUpSystemTurret]),
];

/** What the raccoon has come by somewhere. */
const FINDS: Sketch[] = [
  [ITEM.heroSection, 0, forGold, Module.HeroUpSection],
  [ITEM.summonerLevel, 0, forGold, Module.SummonerUpGrade],
  [ITEM.toyLevel, 0, forGold, Module.HeroArtifact],
  [ITEM.toyToken, 3, diamonds, Module.ToyMaker],
  [ITEM.seniorToyToken, 5, diamonds, Module.ToyMaker],
  [ITEM.gashaponTicket, 4, diamonds, Module.Gashapon],
  [ITEM.transformTime, 2, diamonds, Module.HeroTransform],
  [ITEM.quickIncome, 5, diamonds, Module.Risk],
  ...[5, 8, 14].map((rarity, index): Sketch => [ITEM.goldBags[index]!, rarity, diamonds, Module.Risk]),
  ...[1, 2, 3, 4, 5].map((rarity, index): Sketch => [ITEM.anyHeroChip[index]!, rarity, diamonds, Module.HeroUpStar]),
  ...ITEM.engravings.map((engraving): Sketch => [engraving, 4, diamonds, Module.Magical]),
  [magical('crystal-ball'), 6, diamonds, Module.Magical],
  [magical('jack-o-lantern'), 10, diamonds, Module.Magical],
  [magical('red-paper-lantern'), 16, diamonds, Module.Magical],
  ...[9, 18, 30].map((rarity, index): Sketch => [ITEM.heroBoxes[index]!, rarity, diamonds, Module.Hero]),
];

/** What is asked of the price, in hundredths, and how often. */
const BARGAINS = [[100, 6], [80, 3], [50, 1]] as const;
/**
 * The weight of a full-price offer of rarity 0 is 24 * 6 / 1 = 144; at half price and rarity 5 it
 * is 24 * 1 / 6 = 4. Rounding up keeps even rarity 30 at 1 instead of 0.
 */
const COMMON = 24;

/** Also after others have been added before it, goods keep their id: shops remember it. */
const goodsId = (type: Shop, code: number): number => type * 10_000 + (code % 10_000);

const tripleOf = ([thing]: Sketch): RewardTriple => (typeof thing === 'number' ? item(thing, 1) : thing);

/**
 * The price buys the whole pack, which holds at least one piece. The limit falls with rarity: 5 at
 * rarity 0, 2 at rarity 3, and 1 from rarity 4 on.
 */
function pack(sketch: Sketch, always: number, sort: number): Goods {
  const [, rarity, pay, use] = sketch;
  const [type, code] = tripleOf(sketch);
  const section = openingOf(use);
  // The id keeps the last four digits of the code, 1003 for 30001003, below the number of the shop
  // type. Two things in one shop must therefore differ in those digits.
  return {
    id: goodsId(Shop.ShopTypeRefresh, code),
    type: Shop.ShopTypeRefresh,
    goods: [[type, code, Math.max(1, at(SHOP.pack, rarity))]],
    costs: [pay(at(SHOP.price, rarity))],
    limit: Math.max(1, 5 - rarity),
    always,
    lock: section ? [ShopLock.Section, section] : null,
    sort,
  };
}

/** One of it at a time, as many as the player likes. */
function single(type: Shop, code: number, price: RewardTriple, sort: number): Goods {
  return { id: goodsId(type, code), type, goods: [item(code, 1)], costs: [price], limit: 0, always: 1, lock: null, sort };
}

/**
 * The first bait is left out, so the second one takes step 0 of the bait curve, the lunch box step
 * 3 and the soap step 4. Reordering this list changes prices.
 */
const goods: Goods[] = [
  ...ALWAYS.map((sketch, index) => pack(sketch, 1, index)),
  ...FINDS.map((sketch, index) => pack(sketch, 0, index)),
  ...[...ITEM.baits.slice(1), ITEM.fishPower, ITEM.soap].map((code, index) => single(Shop.ShopTypeBait, code, fishMoney(at(SHOP.bait, index)), index)),
  ...[ITEM.toyToken, ITEM.seniorToyToken].map((code, index) => single(Shop.ShopTypeToyGash, code, diamonds(at(SHOP.toyToken, index)), index)),
];

/**
 * From code to goods id, over all shops. Should a code always be sold in two of them, the later
 * one in `goods` wins.
 */
const dependable = new Map(goods.filter(({ always }) => always).map(({ id, goods: [[, code]] }) => [code, id]));

const kindOf = ([type, code]: RewardTriple): string => `${type}/${code}`;

/** What things cost in the black market, all together, in diamonds. */
export function marketPrice(things: readonly RewardTriple[]): number {
  // Counts by the piece: 25 of a thing sold in packs of 10 cost two and a half packs, unrounded.
  // Diamonds count as themselves, and things sold for gold are still valued in diamonds, because
  // the curve is read without `pay`.
  return things.reduce((sum, thing) => {
    const [, , num] = thing;
    if (kindOf(thing) === kindOf(diamonds(1))) return sum + num;
    const sketch = [...ALWAYS, ...FINDS].find((each) => kindOf(tripleOf(each)) === kindOf(thing));
    // Better to stop than to count an unknown thing as free.
    if (!sketch) throw new Error(`the black market has no ${kindOf(thing)}`);
    return sum + (num * at(SHOP.price, sketch[1])) / Math.max(1, at(SHOP.pack, sketch[1]));
  }, 0);
}

/** The `ShopLO` id under which an item can always be bought, 0 for one that can't. */
export function goodsOf(code: number): number {
  return dependable.get(code) ?? 0;
}

const offers = [...ALWAYS, ...FINDS].flatMap((sketch) => {
  // `dependable` also knows the toy shop, so toy tokens, though listed in `FINDS`, come only at 80
  // and 50 here, like everything in `ALWAYS`.
  const [[, code], [, rarity]] = [tripleOf(sketch), sketch];
  // What is there anyway is only worth a place when it is cheaper.
  const bargains = BARGAINS.filter(([discount]) => discount < 100 || !dependable.has(code));
  return bargains.map(([discount, weight]) => ({
    type: Shop.ShopTypeRefresh, goodsId: goodsId(Shop.ShopTypeRefresh, code), discount, weight: Math.ceil((COMMON * weight) / (1 + rarity)),
  }));
});

const steady = (shopType: Shop, shopName: string, moduleType: Module): RowOf<typeof ShopWorkLO> => ({
  shopType, workType: ShopWork.Steady, shopName, moduleType, initFreeRefreshTimes: 0, maxFreeRefreshTimes: 0,
  reFreeRefreshTimesCD: 24 * HOUR, maxADRefreshTimes: 0, autoRefreshTimesCD: 24 * HOUR,
});

/**
 * Unlike goods, offers are numbered by position, so a new sketch shifts the ids of those behind
 * it.
 */
export const shopTables = [
  rowsOf(ShopLO, goods),
  rowsOf(RefreshShopLO, offers.map((offer, index) => ({ id: index + 1, ...offer }))),
  rowsOf(ShopWorkLO, [
    {
      shopType: Shop.ShopTypeRefresh, workType: ShopWork.Changing, shopName: '黑市', moduleType: Module.ShopMystical,
      initFreeRefreshTimes: 1, maxFreeRefreshTimes: 3, reFreeRefreshTimesCD: 6 * HOUR, maxADRefreshTimes: 5, autoRefreshTimesCD: 8 * HOUR,
    },
    steady(Shop.ShopTypeBait, '鱼饵店', Module.Fishing),
    steady(Shop.ShopTypeToyGash, '玩具店', Module.ToyMaker),
  ]),
];
