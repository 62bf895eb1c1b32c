import { ActivityModule } from '#client/module/activity/ActivityModule';
import type { Gift } from '#client/module/activity/base/giftRows';
import { listOf } from '#client/module/activity/base/listOf';
import type { PricedGift } from '#client/module/activity/base/pricedRows';
import type { TaskRecord } from '#client/module/activity/base/cycleRows';

/** Something of a list of limited gifts costs neither money nor time. */
export function hasFreeGift(code: number): boolean {
  const info = ActivityModule.Ins.getInfo(code);
  const bought = listOf<{ code: number; times: number }>(ActivityModule.Ins.getData(code)?.giftL);
  return Array.isArray(info?.config) &&
    (info.config as Gift[]).some(([gift, goods, , limit, , , , byAd]) => !goods && !byAd && (bought.find((each) => each.code === gift)?.times ?? 0) < limit);
}

/** The same for gifts that cost something of the game; some activities have them in tabs. */
export function hasFreePricedGift(code: number): boolean {
  const config: unknown = ActivityModule.Ins.getInfo(code)?.config;
  const bought = listOf<{ code: number; times: number }>(ActivityModule.Ins.getData(code)?.targeted);
  const gifts = listOf<PricedGift | [PricedGift[]]>(config).flatMap((entry) => (Array.isArray(entry[0]) ? entry[0] : [entry as PricedGift]));
  return gifts.some(([id, , costs, limit]) => !costs[0]?.[2] && (bought.find((each) => each.code === id)?.times ?? 0) < limit);
}

/** A task of a list is done, and its reward still there. */
export function hasTaskDue(code: number): boolean {
  const tasks = listOf<TaskRecord>(ActivityModule.Ins.getData(code)?.tasks);
  const rows = listOf<[code: number, target: number[]]>(ActivityModule.Ins.getInfo(code)?.config?.[1]);
  return rows.some(([task, [target = 0]]) => tasks.some((record) => record.code === task && !record.targeted && record.key >= target));
}
