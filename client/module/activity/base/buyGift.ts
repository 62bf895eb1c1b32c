import { ZoneUtils } from '#client/core/zone/ZoneUtils';
import { i18n } from '#client/extension/i18n/i18n';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { ActivityModule } from '#client/module/activity/ActivityModule';
import { RechargeMgr } from '#client/module/recharge/RechargeMgr';
import { RechargeModule } from '#client/module/recharge/RechargeModule';

/** An activity's gift for money: other gifts of it are purchased by the kind 2, too. */
const GIFT = 2;

export function buyGift(activity: number, goodsId: number, code: number, reward: unknown = [], missing = i18n('尚未获取信息，请稍后再试')): void {
  const goods = RechargeModule.Ins.getGoodInfo(goodsId);
  if (!goods) return PopMgr.Ins.show(missing);
  const description = { activityType: activity, code, productName: ActivityModule.Ins.getInfo(activity)?.productName ?? '', reward };
  RechargeMgr.Ins.purchase(goods, GIFT, String(code), JSON.stringify(description), description);
}

/** Null as long as the goods aren't known. */
export function priceOf(goodsId: number): string | null {
  const goods = RechargeModule.Ins.getGoodInfo(goodsId);
  return goods && ZoneUtils.Ins.getPriceText(goods.price);
}
