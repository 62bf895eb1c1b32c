import { VipLO } from '#client/config/lo/VipLO';
import type { RewardTriple } from '#client/config/RewardList';
import { MODULE_Common_Enum } from '#client/proxy/proto/CommonProto';
import { attemptCosts } from '#client/rules/attempts';
import { goldIncome, type IdleBoost } from '#client/rules/idleIncome';

/** A touch is worth the gold of so many seconds. */
export const TOUCH_SECONDS = 3600;
const FREE_A_DAY = 1;

/** The touches of today, by what was paid for them. */
export type Touched = { readonly freeTimes: number; readonly hBuyTimes: number };

/** How many are left today. */
export function touchesLeft({ freeTimes, hBuyTimes }: Touched, vipLevel: number): { free: number; bought: number } {
  return { free: Math.max(0, FREE_A_DAY - freeTimes), bought: Math.max(0, VipLO.get(vipLevel)!.touchGoldTimes - hBuyTimes) };
}

/** What so many further touches cost; the free ones come first. */
export function touchCosts(touched: Touched, times: number, vipLevel: number): RewardTriple[] {
  const paid = times - Math.min(times, touchesLeft(touched, vipLevel).free);
  return attemptCosts(MODULE_Common_Enum.TouchGoldHand, touched.hBuyTimes, paid);
}

/** What a touch turns to gold, before luck multiplies it. */
export function touchYield(sectionId: number, boost: IdleBoost): RewardTriple {
  return goldIncome(sectionId, TOUCH_SECONDS, boost)[0]!;
}
