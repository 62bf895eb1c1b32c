import { ShopLO } from '#client/config/lo/ShopLO';
import type { RewardTriple } from '#client/config/RewardList';
import { EEntityType_Common_Enum as Entity } from '#client/proxy/proto/CommonProto';
import { EPropertyType_Property_Enum as Currency } from '#client/proxy/proto/PropertyProto';
import { ShopType_Shop_Enum as Shop } from '#client/proxy/proto/ShopProto';
import { ITEM } from '#content/tables/items/codes';
import { diamonds, gold, item } from '#content/tables/values';
import { rowsOf } from '#tools/content/rows';

type Goods = [code: number, num: number, price: RewardTriple];

const fishMoney = (num: number): RewardTriple => [Entity.EEntityTypeMoney, Currency.EPropertyTypeFishGoldMoney, num];

const SHOPS: [Shop, Goods[]][] = [
  [Shop.ShopTypeRefresh, [
    [ITEM.friendPower, 5, diamonds(20)],
    [ITEM.summonerDestiny, 10, diamonds(60)],
    [ITEM.transform, 2, diamonds(50)],
    [ITEM.transformTime, 2, diamonds(40)],
    ...ITEM.dishes.map((dish, index): Goods => [dish, 1, index ? diamonds(10 * index) : gold(20_000)]),
    ...ITEM.engravings.map((engraving): Goods => [engraving, 1, diamonds(80)]),
  ]],
  [Shop.ShopTypeBait, [
    ...ITEM.baits.slice(1).map((bait, index): Goods => [bait, 5, fishMoney(50 * 3 ** index)]),
    [ITEM.fishPower, 1, fishMoney(200)],
  ]],
  [Shop.ShopTypeToyGash, [[ITEM.toyToken, 1, diamonds(30)], [ITEM.seniorToyToken, 1, diamonds(90)]]],
];

const goods = SHOPS.flatMap(([type, offers]) => offers.map(([code, num, price], index) => ({
  id: type * 1000 + index + 1, type, goods: [item(code, num)], costs: [price], limit: 0, discount: 100, sort: index,
})));
const byItem = new Map(goods.map(({ id, goods: [[, code]] }) => [code, id]));

/** The `ShopLO` id under which an item is sold, 0 for one that isn't. */
export function goodsOf(code: number): number {
  return byItem.get(code) ?? 0;
}

export const shop = rowsOf(ShopLO, goods);
