/*
 * Draws heroes singly or by ten against tickets. operate checks the number and the limit, counts
 * the draws in extractTimes, and returns the multiplied price with one drawRecruit result for each
 * draw.
 */
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import { ErrorCode } from '#client/rules/ErrorCode';
import { drawRecruit } from '#client/rules/events/recruits';
import { demand } from '#host/game/Refusal';
import { activityKind } from '#host/module/activity/ActivityKind';
import { numberIn } from '#host/module/activity/tools';

const DRAWS = [1, 10];

/** Heroes from overseas, for tickets of their own; the ship holds only so many. */
export const recruits = activityKind({
  codes: [Activity.OverseasRecruit],
  fresh: (): { extractTimes: number } => ({ extractTimes: 0 }),
  operate({ player, config, data }, asked) {
    const { t_const: { cost, max_times }, ...pool } = config;
    const times = numberIn(asked, 'times');
    demand(DRAWS.includes(times), ErrorCode.BadValue);
    // With max_times 15 and 10 drawn, another ten is refused, but up to 5 single draws still pass.
    demand(data.extractTimes + times <= max_times, ErrorCode.LimitReached);
    data.extractTimes += times;
    return {
      costs: cost.map(([type, code, num]) => [type, code, num * times]),
      rewards: Array.from({ length: times }, () => drawRecruit(pool, player.state.riskLayer, player.game.random)),
    };
  },
});
