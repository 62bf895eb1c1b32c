/*
 * Counts the days on which a player paid and rewards him for reaching set numbers of them. hears
 * counts, claim pays one target, and ended pays those reached but not taken, with targeted keeping
 * a target from being paid twice.
 */
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import { TaskSubType_Task_Enum as Deed } from '#client/proxy/proto/TaskProto';
import { ErrorCode } from '#client/rules/ErrorCode';
import { demand } from '#host/game/Refusal';
import { activityKind } from '#host/module/activity/ActivityKind';
import { numberIn, takeOnce } from '#host/module/activity/tools';

/** Rewards for having paid something on so many days. */
export const rechargeDays = activityKind({
  codes: [Activity.RechargeTargetDay],
  fresh: (): { day: number; last: number; targeted: number[] } => ({ day: 0, last: 0, targeted: [] }),
  hears({ player: { game }, data }, deed) {
    // Several payments on one day count once, and the days needn't follow each other: paying on
    // days 3, 3 and 7 makes 2.
    if (deed !== Deed.RechargeTimes || data.last === game.clock.day) return false;
    data.day++;
    data.last = game.clock.day;
    return true;
  },
  claim({ config, data }, asked) {
    const target = config[1].find(([code]) => code === numberIn(asked, 'code'));
    demand(target, ErrorCode.BadValue);
    demand(data.day >= target[1], ErrorCode.NotNow);
    takeOnce(data.targeted, target[0]);
    return { rewards: target[2] };
  },
  ended: ({ config, data }) => config[1].filter(([code, days]) => data.day >= days && !data.targeted.includes(code)).flatMap(([, , rewards]) => rewards),
});
