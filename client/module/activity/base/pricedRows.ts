/*
 * Joins each configured gift with the player's purchase count by id, derives a status and button
 * text from the two, and returns the rows in the order that byStatus gives.
 */
import type { RewardTriple } from '#client/config/RewardList';
import { REWARD_STATUS as Status } from '#client/core/constant/reward';
import { i18n } from '#client/extension/i18n/i18n';
import type { ActivityData } from '#client/module/activity/ActivityModuleEventType';
import { byStatus, type ActivityRow } from '#client/module/activity/base/ActivityRow';
import { listOf } from '#client/module/activity/base/listOf';
import type { CodesOf, PricedGift } from '#client/rules/activityContents';

export type ExchangeRowVo = ActivityRow<RewardTriple[]>;

/** Gifts that cost something of the game. */
export function pricedRows(
  activityCode: number,
  gifts: readonly PricedGift[],
  data: ActivityData<CodesOf<PricedGift[]>>,
  btnFunc: (row: ExchangeRowVo) => void,
): ExchangeRowVo[] {
  const bought = listOf(data.targeted);
  return gifts.map(([id, rewards, costs, limit, title, , shownLimit]): ExchangeRowVo => {
    const [cost] = costs;
    const num = cost?.[2];
    const times = bought.find((each) => each.code === id)?.times ?? 0;
    // The limit is tested first, so a used-up gift is HASBUY even if it costs nothing. With limit
    // 2 and 1 bought, a cost count of 50 gives CANBUY, while a missing or zero count gives
    // AVAILABLE and the free title.
    const status = times >= limit ? Status.HASBUY : num ? Status.CANBUY : Status.AVAILABLE;
    return {
      activityCode,
      id,
      title: i18n(num ? title : '免费礼包'),
      status,
      rewards,
      btnFunc,
      key: times,
      max: shownLimit || limit,
      ext: costs,
      btnLabel: status === Status.CANBUY ? '' : i18n(status === Status.AVAILABLE ? '领 取' : '已领取'),
      ...(status === Status.CANBUY && { cost }),
    };
  }).sort((one, other) => byStatus(one, other));
}
