/*
 * Thanks a player in steps for money paid since `start` was recorded; each config row holds a
 * code, an amount, a day and rewards. `hears` notes when an amount was reached, and `claim` counts
 * the days from that moment, so a claim depends on the payment having been heard before.
 */
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import { TaskSubType_Task_Enum as Deed } from '#client/proxy/proto/TaskProto';
import { ErrorCode } from '#client/rules/ErrorCode';
import { serverDaysBetween } from '#client/rules/serverDate';
import type { Deeds } from '#host/game/deeds';
import { demand } from '#host/game/Refusal';
import { activityKind, type Run } from '#host/module/activity/ActivityKind';
import { firstPack } from '#host/module/activity/kinds/newFirstRecharge';
import { deedsNow, numberIn, progressSince, takeOnce } from '#host/module/activity/tools';

/** `reached`: when so much had been paid. */
type Data = { start: Deeds; reached: Record<number, number>; taken: number[] };

const paid = ({ player, data }: Run<Data>): number => progressSince(player, data.start, Deed.RechargeMoney);

/** Whoever has paid so much altogether is thanked on three days; for more there are better thanks. */
export const firstRecharge = activityKind({
  codes: [Activity.FirstRecharge],
  since: (player) => firstPack(player)?.paidDt ?? 0,
  fresh: ({ player }): Data => ({ start: deedsNow(player), reached: {}, taken: [] }),
  told: (run) => ({ amount: paid(run), reached: run.data.reached, rewardTargeted: JSON.stringify(run.data.taken) }),
  hears(run, deed) {
    if (deed !== Deed.RechargeMoney) return false;
    // One payment can reach several amounts. `??=` keeps the first moment, as a later payment
    // would otherwise start the days of waiting again.
    for (const [, amount] of run.config) if (paid(run) >= amount) run.data.reached[amount] ??= run.player.game.clock.now;
    return true;
  },
  claim({ config, data, player }, asked) {
    const reward = config.find(([code]) => code === numberIn(asked, 'code'));
    demand(reward, ErrorCode.BadValue);
    const [code, amount, day, rewards] = reward;
    const reached = data.reached[amount];
    // An amount not yet reached has no moment and is refused. Day 1 is open on the day of reaching
    // it, day 3 when two server days lie between.
    demand(reached && serverDaysBetween(reached, player.game.clock.now) >= day - 1, ErrorCode.NotNow);
    takeOnce(data.taken, code);
    return { rewards };
  },
});
