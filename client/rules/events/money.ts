import type { RewardTriple } from '#client/config/RewardList';
import type { TaskSubType_Task_Enum } from '#client/proxy/proto/TaskProto';

/**
 * What a player does anyway, and what an event pays for it: `pays` each time he has done it `goal` times, at most `times` a day.
 * The help page shows the `text`.
 */
export type Earning = { deed: TaskSubType_Task_Enum; goal: number; pays: RewardTriple; times: number; text: string };

/** How much of its money an event pays on a day, and how much it has paid today: `paid` is how often each of its lines has. */
export function dayOfMoney(earns: readonly Earning[], paid: readonly number[] = []): { most: number; today: number } {
  const sum = (timesOf: (earning: Earning, line: number) => number): number =>
    earns.reduce((all, earning, line) => all + earning.pays[2] * timesOf(earning, line), 0);
  return { most: sum(({ times }) => times), today: sum((_earning, line) => paid[line] ?? 0) };
}
