/*
 * Sells one card that pays a reward for each day of the activity. Buying only sets `isBuy`; the
 * rewards are fetched day by day through `claim`, and `ended` hands over the days that were not
 * fetched.
 */
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import { ErrorCode } from '#client/rules/ErrorCode';
import { DAY_SECONDS } from '#client/rules/serverDate';
import { demand } from '#host/game/Refusal';
import { activityKind } from '#host/module/activity/ActivityKind';
import { numberIn, takeOnce } from '#host/module/activity/tools';

/** Bought once, it pays for each day of the activity, also for those that have passed. */
export const weekCard = activityKind({
  codes: [Activity.WeekCard, Activity.HalloweenWeekCard],
  fresh: (): { isBuy: boolean; targeted: number[] } => ({ isBuy: false, targeted: [] }),
  sells({ config, data }) {
    demand(!data.isBuy, ErrorCode.AlreadyDone);
    // The purchase brings nothing at once. The rewards of all days are listed apart, under `late`.
    return { rewards: [], late: config[1].flatMap(([, rewards]) => rewards) };
  },
  sold: ({ data }) => void (data.isBuy = true),
  claim({ player, config, data, startDt }, asked) {
    const day = config[1].find(([each]) => each === numberIn(asked, 'code'));
    // Days are full spans from `startDt`, not calendar days, and count from 1: a second short of
    // the first span is still day 1, the full span is day 2.
    const today = Math.floor((player.game.clock.now - startDt) / DAY_SECONDS) + 1;
    demand(day, ErrorCode.BadValue);
    demand(data.isBuy && day[0] <= today, ErrorCode.NotNow);
    takeOnce(data.targeted, day[0]);
    return { rewards: day[1] };
  },
  // With seven days of which 1 to 3 were fetched, this pays 4 to 7. Without the card it pays
  // nothing.
  ended: ({ config, data }) => (data.isBuy ? config[1].filter(([day]) => !data.targeted.includes(day)).flatMap(([, rewards]) => rewards) : []),
});
