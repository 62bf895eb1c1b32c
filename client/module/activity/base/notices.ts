import { REWARD_STATUS as Status } from '#client/core/constant/reward';
import type { Claim } from '#client/module/activity/ActivityConfig';
import { ActivityModule } from '#client/module/activity/ActivityModule';
import { cycleRows } from '#client/module/activity/base/cycleRows';
import type { Gift } from '#client/module/activity/base/giftRows';
import { listOf } from '#client/module/activity/base/listOf';
import type { PricedGift } from '#client/module/activity/base/pricedRows';

/** What a list of limited gifts has that costs neither money nor time. */
export function freeGifts(code: number): Claim[] {
  const info = ActivityModule.Ins.getInfo(code);
  const bought = listOf<{ code: number; times: number }>(ActivityModule.Ins.getData(code)?.giftL);
  const free = listOf<Gift>(info?.config).filter(([gift, goods, , limit, , , , byAd]) =>
    !goods && !byAd && (bought.find((each) => each.code === gift)?.times ?? 0) < limit
  );
  return free.map(([gift]) => ({ values: { code: gift } }));
}

/** The same for gifts that cost something of the game; some activities have them in tabs. */
export function freePricedGifts(code: number): Claim[] {
  const config: unknown = ActivityModule.Ins.getInfo(code)?.config;
  const bought = listOf<{ code: number; times: number }>(ActivityModule.Ins.getData(code)?.targeted);
  const gifts = listOf<PricedGift | [PricedGift[]]>(config).flatMap((entry) => (Array.isArray(entry[0]) ? entry[0] : [entry as PricedGift]));
  const free = gifts.filter(([id, , costs, limit]) => !costs[0]?.[2] && (bought.find((each) => each.code === id)?.times ?? 0) < limit);
  return free.map(([id]) => ({ values: { id }, operates: true }));
}

/** Whoever claims one task of a round gets all that are done. */
export function dueTask(code: number): Claim[] {
  const { Ins: activities } = ActivityModule;
  const [info, data] = [activities.getInfo(code), activities.getData(code)];
  const due = info && data && cycleRows(info, data, () => {}).rows.find(({ status }) => status === Status.AVAILABLE);
  return due ? [{ values: { code: due.id } }] : [];
}
