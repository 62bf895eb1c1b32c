/*
 * Pays out the config row that belongs to the current day of the run, once for each day; `taken`
 * keeps the numbers of the days paid.
 */
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import { ErrorCode } from '#client/rules/ErrorCode';
import { serverDaysBetween } from '#client/rules/serverDate';
import { demand } from '#host/game/Refusal';
import { activityKind } from '#host/module/activity/ActivityKind';
import { takeOnce } from '#host/module/activity/tools';

/** Something fresh on each day of a festival; it doesn't keep until the next one. */
export const dailyTreat = activityKind({
  codes: [Activity.DailyLogin, Activity.LanternDailyLogin],
  fresh: (): { taken: number[] } => ({ taken: [] }),
  claim({ player, config, startDt, data }) {
    // The start day is day 1 and reads config[0]; beyond the last row there is no reward, and the
    // claim is refused before the day is marked.
    const day = serverDaysBetween(startDt, player.game.clock.now) + 1;
    const rewards = config[day - 1];
    demand(rewards, ErrorCode.NotNow);
    takeOnce(data.taken, day);
    return { rewards };
  },
});
