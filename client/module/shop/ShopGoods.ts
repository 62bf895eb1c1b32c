import { ShopLO } from '#client/config/lo/ShopLO';
import type { RewardTriple } from '#client/config/RewardList';
import type { BaseEntityDataLoader } from '#client/core/entity/BaseEntityDataLoader';
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { serverTime } from '#client/core/manager/TimerManager';
import { UnlockMgr, UnlockResult } from '#client/core/manager/UnlockMgr';
import { ZoneUtils } from '#client/core/zone/ZoneUtils';
import type { BuyRecord_Shop_S2C, ShopInfo_Shop_S2C } from '#client/proxy/proto/ShopProto';
import { DAY_SECONDS, serverDayStart } from '#client/rules/serverDate';
import { conditionOf, FULL_PRICE, priceOf } from '#client/rules/shop';

const HALF_PRICE = FULL_PRICE / 2;

/** What lies at a place of a shop, as the player sees it. */
export class ShopGoods {
  constructor(readonly info: ShopInfo_Shop_S2C, readonly place: BuyRecord_Shop_S2C, readonly row: ShopLO) {}

  /** In the order of their places. */
  static allOf(info: ShopInfo_Shop_S2C): ShopGoods[] {
    return [...info.buyRecords].sort((a, b) => a.grid - b.grid).flatMap((place) => {
      const row = ShopLO.get(place.id);
      return row ? new ShopGoods(info, place, row) : [];
    });
  }

  get entity(): BaseEntityDataLoader {
    const [type, code, num] = this.row.goods.triples[0]!;
    return EntityDataLoader.Ins.getDataLoader({ type, code, num })!;
  }

  /** How often it can still be bought. */
  get left(): number {
    return this.row.limit ? this.row.limit - this.place.num : Infinity;
  }

  /** What opens it; empty for what is open. */
  get lock(): string {
    const { allow, ext } = lockOf(this.row);
    return allow ? '' : ext.tips!;
  }

  price(num = 1): RewardTriple {
    return priceOf(this.row, this.place.discount, this.info.section, num)[0]!;
  }

  /** Always there, at its usual price. */
  get isSteady(): boolean {
    return this.row.always > 0 && !this.isCheaper;
  }

  get isCheaper(): boolean {
    return this.place.discount < FULL_PRICE;
  }

  get isBargain(): boolean {
    return this.place.discount <= HALF_PRICE;
  }

  /** Until other goods come, or until what is always there has been filled up. */
  get secondsToNext(): number {
    const now = serverTime();
    return Math.max((this.isSteady ? serverDayStart(now) + DAY_SECONDS : this.info.renewDt) - now, 0);
  }

  get discountText(): string {
    return ZoneUtils.Ins.getDiscount(this.place.discount);
  }
}

export const isOpen = (row: ShopLO): boolean => lockOf(row).allow;

function lockOf(row: ShopLO): UnlockResult {
  const result = new UnlockResult();
  UnlockMgr.Ins.checkPassForInfo(conditionOf(row), result);
  return result;
}
