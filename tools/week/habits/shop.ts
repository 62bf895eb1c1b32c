/*
 * Walks through the goods on offer in one type of shop and buys a single piece of the first that
 * he is short of, may buy and can easily pay. The offers are read anew on each call, so num and
 * the purse are up to date before the next purchase.
 */
import { ShopLO } from '#client/config/lo/ShopLO';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { BuyGoods_Shop_C2S, ShopType_Shop_Enum } from '#client/proxy/proto/ShopProto';
import { conditionOf, priceOf } from '#client/rules/shop';
import { itemsOf, missing } from '#host/game/booking';
import { isUnlocked, meets } from '#host/game/unlocks';
import { ShopVisit } from '#host/module/shop/ShopVisit';
import type { Habit } from '#tools/week/Habit';

const { ShopTypeRefresh: type } = ShopType_Shop_Enum;
/** Nobody gives more than such a part of his money for one thing. */
const PART_OF_PURSE = 4;

export const buySupplies: Habit = {
  name: 'shop',
  act(guest) {
    const { player } = guest;
    if (!isUnlocked(player, Module.ShopMystical)) return false;
    const { buyRecords, section } = player.game.change(() => new ShopVisit(player, type).info());
    return buyRecords.some(({ id, grid, num, discount }) => {
      const row = ShopLO.get(id)!;
      const [[, code, pack]] = row.goods.triples as [[number, number, number]];
      // With a pack of 10, he buys at 9 in the bag and no longer at 10.
      const isSpare = (itemsOf(player)[code] ?? 0) >= pack;
      // The price is reckoned for four although one is bought: at 100 apiece he needs 400.
      return !isSpare && num < row.limit && meets(player, conditionOf(row)) && missing(player, priceOf(row, discount, section, PART_OF_PURSE)).length === 0
        && guest.ask(new BuyGoods_Shop_C2S({ type, id, grid, num: 1 }));
    });
  },
};
