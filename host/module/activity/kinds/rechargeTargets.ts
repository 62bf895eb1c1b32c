/*
 * Rewards a player for the total paid since his run began. No sum is stored: start keeps the deeds
 * as they stood, and progressSince measures the payments from there whenever told, claim or ended
 * needs them. targeted lists the amounts already taken, and ended pays the rest through unfetched.
 */
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import { TaskSubType_Task_Enum as Deed } from '#client/proxy/proto/TaskProto';
import type { RechargeTarget } from '#client/rules/activityContents';
import { ErrorCode } from '#client/rules/ErrorCode';
import type { Entry } from '#host/game/booking';
import type { Deeds } from '#host/game/deeds';
import { demand } from '#host/game/Refusal';
import { activityKind } from '#host/module/activity/ActivityKind';
import { deedsNow, numberIn, progressSince, takeOnce } from '#host/module/activity/tools';

/** What has been reached and not been taken. */
export const unfetched = (targets: readonly RechargeTarget[], paid: number, taken: readonly number[]): Entry[] =>
  targets.filter(([amount]) => paid >= amount && !taken.includes(amount)).flatMap(([, rewards]) => rewards);

/** Rewards for what somebody has paid altogether while the server is young. */
export const rechargeTargets = activityKind({
  codes: [Activity.OpenServerRecharge],
  fresh: ({ player }): { start: Deeds; targeted: number[] } => ({ start: deedsNow(player), targeted: [] }),
  told: ({ player, data: { start, targeted } }) => ({ amount: progressSince(player, start, Deed.RechargeMoney), targeted }),
  hears: (_run, deed) => deed === Deed.RechargeMoney,
  claim({ player, config, data }, asked) {
    // The amount itself is the code of a target, so no two targets may share one.
    const target = config[0].find(([amount]) => amount === numberIn(asked, 'code'));
    demand(target, ErrorCode.BadValue);
    demand(progressSince(player, data.start, Deed.RechargeMoney) >= target[0], ErrorCode.NotNow);
    takeOnce(data.targeted, target[0]);
    return { rewards: target[1] };
  },
  // With 60 paid, targets at 10, 50 and 100 and 10 already taken, only the one at 50 is paid.
  ended: ({ player, config, data }) => unfetched(config[0], progressSince(player, data.start, Deed.RechargeMoney), data.targeted),
});
