import type { RewardTriple } from '#client/config/RewardList';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import type { BoardConfig, BoardData } from '#client/rules/events/board';
import { mayClimb, rowsOfLayer, type CansConfig, type CansData } from '#client/rules/events/cans';
import { MOUTHFUL, nextGoal, type DumplingConfig } from '#client/rules/events/dumplings';
import type { LanternConfig, LanternData } from '#client/rules/events/lanterns';
import type { RecruitConfig } from '#client/rules/events/recruits';
import type { WheelConfig } from '#client/rules/events/wheel';
import { itemsOf } from '#host/game/booking';
import type { Run } from '#host/module/activity/ActivityKind';
import { EXCHANGE_OPERATIONS, moneyOfToday } from '#tools/week/habits/exchanges';
import { SMALL_OPERATIONS, SMALL_REWARDS } from '#tools/week/habits/smallEvents';
import { has, inTens, type Wishes } from '#tools/week/habits/wishes';

/** Whoever changes small money keeps what an exchange still takes. */
function change({ player, config }: Run): object[] {
  const rows = config as [id: number, rewards: RewardTriple[], costs: RewardTriple[]][];
  return rows.filter(([, , [cost]]) => has(player, cost!) && !moneyOfToday(player).includes(cost![1])).map(([id]) => ({ id }));
}

export const EVENT_OPERATIONS: Partial<Record<number, Wishes>> = {
  ...SMALL_OPERATIONS,
  ...EXCHANGE_OPERATIONS,
  [Activity.Monopoly]: ({ player, config }) => inTens(player, (config as BoardConfig).cost),
  [Activity.Turntable]: ({ player, config }) => (has(player, (config as WheelConfig)[0]) ? [{}] : []),
  [Activity.NanGuaDeng]({ player, config, data }) {
    if (mayClimb(config as CansConfig, data as CansData)) return [{ next: true }];
    const shut = rowsOfLayer(config as CansConfig, (data as CansData).poollayerK).findIndex((_row, place) => (data as CansData).opened[place] === undefined);
    return has(player, (config as CansConfig)[0]) ? [{ can: shut }] : [];
  },
  [Activity.LanternPray]: ({ player, config, data }) =>
    (config as LanternConfig)[1]
      .filter(([code, , , , , , cost]) => cost && !(data as LanternData).cdCodeL.includes(code) && has(player, cost)).map(([code]) => ({ operType: 1, code })),
  [Activity.TangYuanEating]: ({ player, config }) =>
    (config as DumplingConfig)[0].map(([code]) => ({ code, num: Math.min(MOUTHFUL, itemsOf(player)[code] ?? 0) })).filter(({ num }) => num),
  [Activity.OverseasRecruit]: ({ player, config, data }) => {
    const { cost, max_times } = (config as RecruitConfig).t_const;
    return data.extractTimes + 10 <= max_times && has(player, cost[0]!, 10) ? [{ times: 10 }] : [];
  },
  [Activity.LeftoverExchange]: change,
};

export const EVENT_REWARDS: Partial<Record<number, Wishes>> = {
  ...SMALL_REWARDS,
  [Activity.LanternPray]: ({ data }) => ((data as LanternData).rewards.length ? [{}] : []),
  [Activity.TangYuanEating]({ config, data: { grade, targeted } }) {
    const goal = nextGoal(config, targeted);
    return goal && grade >= goal[1] ? [{ code: goal[0] }] : [];
  },
  [Activity.Monopoly]({ config, data }) {
    const { laps, taken } = data as BoardData;
    return (config as BoardConfig).laps.filter(([lap]) => laps >= lap && !taken.includes(lap)).map(([lap]) => ({ lap }));
  },
};
