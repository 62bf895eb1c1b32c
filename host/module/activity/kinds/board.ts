/*
 * Moves a player round a ring of cells and pays for each stop. A throw changes place and laps at
 * once and hands back its costs, rewards and rolls together. The laps gathered that way open
 * prizes that are claimed one by one, or paid at the end.
 */
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import { TaskSubType_Task_Enum as Deed } from '#client/proxy/proto/TaskProto';
import { addedUp } from '#client/rules/entries';
import { ErrorCode } from '#client/rules/ErrorCode';
import { rewardsOn, rollDie, type BoardData, type Rolled } from '#client/rules/events/board';
import type { Entry } from '#host/game/booking';
import { did } from '#host/game/deeds';
import { demand } from '#host/game/Refusal';
import { activityKind } from '#host/module/activity/ActivityKind';
import { numberIn, takeOnce } from '#host/module/activity/tools';

const MOST_ROLLS = 10;

/** Round the board by dice: each stop pays, and so do the laps. */
export const board = activityKind({
  codes: [Activity.Monopoly],
  fresh: (): BoardData => ({ place: 0, laps: 0, taken: [] }),
  operate({ player, config, data }, asked) {
    const { cells, cost: [type, code, num] } = config;
    const times = numberIn(asked, 'times');
    // Zero throws are refused as well as more than ten.
    demand(times && times <= MOST_ROLLS, ErrorCode.BadValue);
    const rolls = Array.from({ length: times }, () => rollDie(player.game.random));
    const rewards = rolls.flatMap((steps): Entry[] => {
      // On 20 cells, a 5 thrown at place 18 gives 23: place 3 and one more lap.
      const way = data.place + steps;
      data.place = way % cells.length;
      data.laps += Math.floor(way / cells.length);
      // The laps are raised first, so a stop just past the start is paid by the new count.
      return rewardsOn(cells[data.place]!, data.laps);
    });
    did(player, Deed.MonopolyWalkTimes, times);
    return { costs: [[type, code, num * times]], rewards: addedUp(rewards), drawn: { rolls } satisfies Rolled };
  },
  claim({ config, data: { laps, taken } }, asked) {
    const prize = config.laps.find(([lap]) => lap === asked.lap);
    demand(prize, ErrorCode.BadValue);
    const [lap, rewards] = prize;
    demand(laps >= lap, ErrorCode.NotNow);
    takeOnce(taken, lap);
    return { rewards };
  },
  // The same condition as in `claim`, for the prizes not yet taken.
  ended: ({ config, data: { laps, taken } }) => config.laps.filter(([lap]) => laps >= lap && !taken.includes(lap)).flatMap(([, rewards]) => rewards),
});
