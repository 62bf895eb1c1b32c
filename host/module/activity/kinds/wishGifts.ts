/*
 * Joins a shop with a limit for each gift to a row of rewards for money paid. `sells` and `sold`
 * work on `bought`, while `claim` and `ended` compare the recharges since `start` with the
 * targets. The two halves share no state.
 */
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import { TaskSubType_Task_Enum as Deed } from '#client/proxy/proto/TaskProto';
import { ErrorCode } from '#client/rules/ErrorCode';
import type { Deeds } from '#host/game/deeds';
import { demand } from '#host/game/Refusal';
import { activityKind } from '#host/module/activity/ActivityKind';
import { unfetched } from '#host/module/activity/kinds/rechargeTargets';
import { addTimes, deedsNow, numberIn, progressSince, takeOnce, timesOf, type Bought } from '#host/module/activity/tools';

/** Gifts for money, and rewards for all that was paid meanwhile. */
export const wishGifts = activityKind({
  codes: [Activity.WishGifts],
  fresh: ({ player }): { start: Deeds; bought: Bought[]; rechargeTargeted: number[] } => ({ start: deedsNow(player), bought: [], rechargeTargeted: [] }),
  told: ({ player, data: { start, bought, rechargeTargeted } }) => ({
    giftTargeted: bought.map(({ code, times }) => [code, times]),
    amount: progressSince(player, start, Deed.RechargeMoney),
    rechargeTargeted,
  }),
  // It hears of a recharge whatever it was for, so purchases made elsewhere move the amount too.
  hears: (_run, deed) => deed === Deed.RechargeMoney,
  sells({ config, data }, id) {
    const gift = config[0].find(([each]) => each === id);
    demand(gift, ErrorCode.BadValue);
    // With a limit of 3 he may buy after 0, 1 or 2 purchases, and is refused after the third.
    demand(timesOf(data.bought, id) < gift[3], ErrorCode.LimitReached);
    return { rewards: gift[2] };
  },
  sold: ({ data }, id) => addTimes(data.bought, id),
  claim({ player, config, data }, asked) {
    // A target is named by its amount, which is also what `rechargeTargeted` keeps, so no two
    // targets may have the same one.
    const target = config[1].find(([amount]) => amount === numberIn(asked, 'code'));
    demand(target, ErrorCode.BadValue);
    // Claiming uses nothing up: 100 paid is enough for a target of 30 and for one of 60.
    demand(progressSince(player, data.start, Deed.RechargeMoney) >= target[0], ErrorCode.NotNow);
    takeOnce(data.rechargeTargeted, target[0]);
    return { rewards: target[1] };
  },
  ended: ({ player, config, data }) => unfetched(config[1], progressSince(player, data.start, Deed.RechargeMoney), data.rechargeTargeted),
});
