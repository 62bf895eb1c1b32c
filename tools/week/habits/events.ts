/*
 * Holds the wish functions of the larger events and joins them with those of the small events and
 * the exchanges into two tables, one for operations and one for rewards. Each function compares
 * the config with the player's stock and progress, and returns an empty array when nothing can be
 * done.
 */
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import { mayClimb, rowsOfLayer } from '#client/rules/events/cans';
import { MOUTHFUL, nextGoal } from '#client/rules/events/dumplings';
import { itemsOf } from '#host/game/booking';
import { EXCHANGE_OPERATIONS, moneyOfToday } from '#tools/week/habits/exchanges';
import { SMALL_OPERATIONS, SMALL_REWARDS } from '#tools/week/habits/smallEvents';
import { has, inTens, type Wishes, type WishOf } from '#tools/week/habits/wishes';

/** Whoever changes small money keeps what an exchange still takes. */
const change: WishOf<Activity.LeftoverExchange> = ({ player, config }) =>
  config.filter(([, , [cost]]) => has(player, cost!) && !moneyOfToday(player).includes(cost![1])).map(([id]) => ({ id }));

export const EVENT_OPERATIONS: Wishes = {
  ...SMALL_OPERATIONS,
  ...EXCHANGE_OPERATIONS,
  [Activity.Monopoly]: ({ player, config }) => inTens(player, config.cost),
  [Activity.Turntable]: ({ player, config }) => (has(player, config[0]) ? [{}] : []),
  // Moving up comes before opening anything. Otherwise the first place without an entry is opened;
  // the comparison with undefined lets a place whose entry is 0 count as open.
  [Activity.NanGuaDeng]({ player, config }, told) {
    if (mayClimb(config, told)) return [{ next: true }];
    const shut = rowsOfLayer(config, told.poollayerK).findIndex((_row, place) => told.opened[place] === undefined);
    return has(player, config[0]) ? [{ can: shut }] : [];
  },
  // Only entries with a cost that he can pay and whose code is not in `cdCodeL` are wished for.
  [Activity.LanternPray]: ({ player, config }, told) =>
    config[1]
      .filter(([code, , , , , , cost]) => cost && !told.cdCodeL.includes(code) && has(player, cost)).map(([code]) => ({ operType: 1, code })),
  // A stock of zero is filtered out, and a large one is cut to MOUTHFUL per request.
  [Activity.TangYuanEating]: ({ player, config }) =>
    config[0].map(([code]) => ({ code, num: Math.min(MOUTHFUL, itemsOf(player)[code] ?? 0) })).filter(({ num }) => num),
  // Draws go in tens only: with a maximum of 100, 90 draws allow ten more, but 95 allow none.
  [Activity.OverseasRecruit]: ({ player, config }, { extractTimes }) => {
    const { cost, max_times } = config.t_const;
    return extractTimes + 10 <= max_times && has(player, cost[0]!, 10) ? [{ times: 10 }] : [];
  },
  [Activity.LeftoverExchange]: change,
};

export const EVENT_REWARDS: Wishes = {
  ...SMALL_REWARDS,
  [Activity.LanternPray]: (_run, { rewards }) => (rewards.length ? [{}] : []),
  // Only the next goal is looked at, so goals are claimed one after another.
  [Activity.TangYuanEating]({ config }, { grade, targeted }) {
    const goal = nextGoal(config, targeted);
    return goal && grade >= goal[1] ? [{ code: goal[0] }] : [];
  },
  // With 7 laps and goals at 5 and 10, only 5 is wished for, and only until it is in `taken`.
  [Activity.Monopoly]({ config }, { laps, taken }) {
    return config.laps.filter(([lap]) => laps >= lap && !taken.includes(lap)).map(([lap]) => ({ lap }));
  },
};
