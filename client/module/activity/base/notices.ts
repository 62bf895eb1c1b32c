import { REWARD_STATUS as Status } from '#client/core/constant/reward';
import type { Claim } from '#client/module/activity/ActivityConfig';
import { ActivityModule } from '#client/module/activity/ActivityModule';
import { cycleRows } from '#client/module/activity/base/cycleRows';
import { listOf } from '#client/module/activity/base/listOf';
import type { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import type { CodesOf, Errands, LimitedGift, PricedGift } from '#client/rules/activityContents';

/** What a list of limited gifts has that costs neither money nor time. */
export function freeGifts(code: CodesOf<LimitedGift[]>): Claim[] {
  const info = ActivityModule.Ins.getInfo(code);
  const bought = listOf(ActivityModule.Ins.getData(code)?.giftL);
  const free = listOf(info?.config).filter(([gift, goods, , limit, , , , byAd]) =>
    !goods && !byAd && (bought.find((each) => each.code === gift)?.times ?? 0) < limit
  );
  return free.map(([gift]) => ({ values: { code: gift } }));
}

const isTab = (entry: PricedGift | [gifts: PricedGift[], tab: string]): entry is [gifts: PricedGift[], tab: string] => Array.isArray(entry[0]);

/** The same for gifts that cost something of the game; some activities have them in tabs. */
export function freePricedGifts(code: CodesOf<PricedGift[]> | Activity.DiamondGifts2): Claim[] {
  const bought = listOf(ActivityModule.Ins.getData(code)?.targeted);
  const gifts = listOf<PricedGift | [gifts: PricedGift[], tab: string]>(ActivityModule.Ins.getInfo(code)?.config).flatMap((
    entry,
  ) => (isTab(entry) ? entry[0] : [entry]));
  const free = gifts.filter(([id, , costs, limit]) => !costs[0]?.[2] && (bought.find((each) => each.code === id)?.times ?? 0) < limit);
  return free.map(([id]) => ({ values: { id }, operates: true }));
}

/** Whoever claims one task of a round gets all that are done. */
export function dueTask(code: CodesOf<Errands>): Claim[] {
  const { Ins: activities } = ActivityModule;
  const [info, data] = [activities.getInfo(code), activities.getData(code)];
  const due = info && data && cycleRows(info, data, () => {}).rows.find(({ status }) => status === Status.AVAILABLE);
  return due ? [{ values: { code: due.id } }] : [];
}
