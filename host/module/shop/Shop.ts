/*
 * Answers the requests to the shops, each with a `ShopVisit` that is opened, used and left.
 * Opening it already ripens free refreshes and exchanges goods whose time is over, so a request is
 * checked against what is there now. Costs and goods gather in the visit, and only `leave` pays
 * and hands them out, so it has to come last.
 */
import { ConstLO } from '#client/config/ConstLO';
import { RefreshShopLO } from '#client/config/lo/RefreshShopLO';
import { VipLO } from '#client/config/lo/VipLO';
import { ShopDefine } from '#client/proxy/define/ShopDefine';
import { TaskSubType_Task_Enum as Deed } from '#client/proxy/proto/TaskProto';
import { attemptCosts } from '#client/rules/attempts';
import { ErrorCode } from '#client/rules/ErrorCode';
import { ShopWork } from '#client/rules/shop';
import { watchAd } from '#host/game/advertisements';
import { did } from '#host/game/deeds';
import type { Player } from '#host/game/Player';
import { demand } from '#host/game/Refusal';
import { serverModule } from '#host/game/serverModule';
import { vipOf } from '#host/module/player/vip';
import { ShopVisit } from '#host/module/shop/ShopVisit';

/** The shops. What was asked with an old price or for goods that are gone is refused. */
export const Shop = serverModule(ShopDefine, {
  GetShopInfo: (player, { type = 0 }) => new ShopVisit(player, type).leave(),

  BuyGoods(player, { type = 0, grid = 0, id = 0, num = 0 }) {
    const visit = new ShopVisit(player, type);
    visit.take(grid, id, num);
    return visit.leave();
  },

  BuyGoodsBatch(player, { type = 0, goods = [] }) {
    const visit = new ShopVisit(player, type);
    // All goods go into one basket and are paid with one bill.
    for (const { grid, id, num } of goods) visit.take(grid, id, num);
    return visit.leave();
  },

  RefreshGoods(player, { type = 0, isFree = false, buyCount = 0 }) {
    const visit = changingShop(player, type);
    const { shop, work } = visit;
    if (isFree) {
      demand(shop.free > 0, ErrorCode.LimitReached);
      shop.free--;
    } else {
      // The client sends the count it saw, and with it the price it agreed to. If it sends 2 when
      // the shop is at 3, it is refused instead of paying more.
      demand(buyCount === shop.buyCount, ErrorCode.AlreadyDone);
      demand(buyCount < VipLO.get(vipOf(player).level)!.shopRefreshTimes, ErrorCode.LimitReached);
      // Charged before the goods are exchanged: goods bought automatically then get only the money
      // that the refresh leaves over.
      visit.charge(attemptCosts(work.moduleType, buyCount, 1));
      shop.buyCount++;
    }
    return restocked(player, visit);
  },

  RefreshGoodsByAD(player, { type = 0 }) {
    const visit = changingShop(player, type);
    const { shop, work } = visit;
    const { now } = player.game.clock;
    demand(shop.adRefreshTimes < work.maxADRefreshTimes, ErrorCode.LimitReached);
    demand(shop.adRefreshDt + ConstLO.number('ShopADRefreshCD') <= now, ErrorCode.NotNow);
    // Comes after both checks, so a refused refresh uses up no advertisement.
    watchAd(player, 'ShopRefreshCount');
    shop.adRefreshTimes++;
    shop.adRefreshDt = now;
    return restocked(player, visit);
  },

  SetAutoBuyGoods(player, { type = 0, ids = [] }) {
    const visit = changingShop(player, type);
    // All that this shop may ever draw, not just what lies there now, so goods can be ticked
    // before they turn up.
    const offered = new Set(RefreshShopLO.store.getValues().filter((offer) => offer.type === type).map(({ goodsId }) => goodsId));
    demand([...ids].every((id) => offered.has(id)), ErrorCode.BadValue);
    // Replaces the former choice, and an empty list clears it.
    visit.shop.autoBuyIds = [...new Set(ids)];
    return visit.leave();
  },

  SetAutoSwitch(player, { type = 0, isOn = false }) {
    const visit = changingShop(player, type);
    // Takes effect when goods are next exchanged; what is already there isn't bought now.
    visit.shop.isAutoBuy = isOn;
    return visit.leave();
  },
});

function restocked(player: Player, visit: ShopVisit) {
  visit.stock();
  did(player, Deed.MysticalShopRefreshTime);
  return visit.leave();
}

function changingShop(player: Player, type: number): ShopVisit {
  const visit = new ShopVisit(player, type);
  demand(visit.work.workType === ShopWork.Changing, ErrorCode.BadValue);
  return visit;
}
