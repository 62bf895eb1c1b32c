import type { ShopLO } from '#client/config/lo/ShopLO';
import type { ShopWorkLO } from '#client/config/lo/ShopWorkLO';
import type { RewardTriple } from '#client/config/RewardList';
import { UnlockType_Common_Enum as Unlock } from '#client/proxy/proto/CommonProto';
import { grown } from '#client/rules/income';
import { DAY_SECONDS, serverDayStart } from '#client/rules/serverDate';
import type { Condition } from '#client/rules/unlock';

/** Prices are asked for in hundredths of those of the list. */
export const FULL_PRICE = 100;

/** How a shop works. */
export enum ShopWork {
  /** Some of its goods change with time, and when the player asks for others. */
  Changing = 1,
  Steady = 2,
}

/** Why goods can't be bought yet; `SHOP_NOT_ALLOW_TIPS` says it to the player. */
export enum ShopLock {
  Level = 1,
  Vip = 2,
  GuildLevel = 4,
  Section = 5,
}

const CONDITIONS: Record<ShopLock, Unlock> = {
  [ShopLock.Level]: Unlock.Level,
  [ShopLock.Vip]: Unlock.Vip,
  [ShopLock.GuildLevel]: Unlock.GuildLevel,
  [ShopLock.Section]: Unlock.HangUpSection,
};

export function conditionOf({ lock }: ShopLO): Condition {
  return lock ? [CONDITIONS[lock[0]], lock[1]] : [];
}

/** `discount`: the part that is asked for, in hundredths. `section`: the player's when the goods came. */
export function priceOf({ costs }: ShopLO, discount: number, section: number, num = 1): RewardTriple[] {
  return grown(costs.triples, section).map(([type, code, each]) => [type, code, Math.ceil((each * discount) / 100) * num]);
}

/** Since when a shop has had its goods: they change every so many seconds, and always at midnight. */
export function stockedAt({ autoRefreshTimesCD: span }: ShopWorkLO, now: number): number {
  const day = serverDayStart(now);
  return day + Math.floor((now - day) / span) * span;
}

export function nextStockAt(work: ShopWorkLO, now: number): number {
  return Math.min(stockedAt(work, now) + work.autoRefreshTimesCD, serverDayStart(now) + DAY_SECONDS);
}
