/*
 * Sells a pack whose rewards are claimed in three daily parts. sold stamps lDt with the purchase
 * time, claim counts server days from it, and the claim that completes the three sets paidDt. Both
 * stamps are followed by tellActivities, and firstPack lets other code read them, or gives null if
 * the player has no such run.
 */
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import { ErrorCode } from '#client/rules/ErrorCode';
import { serverDaysBetween } from '#client/rules/serverDate';
import type { Player } from '#host/game/Player';
import { demand } from '#host/game/Refusal';
import { activityKind } from '#host/module/activity/ActivityKind';
import { runOf } from '#host/module/activity/runs';
import { tellActivities } from '#host/module/activity/tell';
import { numberIn } from '#host/module/activity/tools';

const DAYS = ['oneisget', 'twoisget', 'threeisget'] as const;
/** `lDt`: when it was bought; `paidDt`: when the last day was taken. */
export type FirstPack = { lDt: number; paidDt: number } & Record<(typeof DAYS)[number], number>;

export const firstPack = (player: Player): FirstPack | null => runOf(player, Activity.Newfirstrecharge)?.data as FirstPack ?? null;

/** A small pack that pays for three days. Other offers begin when it's bought, and when it has paid. */
export const newFirstRecharge = activityKind({
  codes: [Activity.Newfirstrecharge],
  fresh: (): FirstPack => ({ lDt: 0, paidDt: 0, oneisget: 0, twoisget: 0, threeisget: 0 }),
  sells({ config, data }) {
    demand(!data.lDt, ErrorCode.AlreadyDone);
    return { rewards: [], late: config[1].flat() };
  },
  sold({ data, player }) {
    data.lDt = player.game.clock.now;
    tellActivities(player);
  },
  claim({ config, data, player }, asked) {
    const day = numberIn(asked, 'code');
    const taken = DAYS[day - 1];
    demand(taken, ErrorCode.BadValue);
    const { now } = player.game.clock;
    // Day 1 is due at once, as 0 days since the purchase are enough; day 3 needs 2. There is no
    // upper bound, so missed days can be taken later and in any order. An lDt of 0 means not
    // bought.
    demand(data.lDt && serverDaysBetween(data.lDt, now) >= day - 1, ErrorCode.NotNow);
    demand(!data[taken], ErrorCode.AlreadyDone);
    data[taken] = now;
    if (DAYS.every((each) => data[each])) {
      data.paidDt = now;
      tellActivities(player);
    }
    return { rewards: config[1][day - 1]! };
  },
});
