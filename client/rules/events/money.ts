import type { RewardTriple } from '#client/config/RewardList';
import type { TaskSubType_Task_Enum } from '#client/proxy/proto/TaskProto';

/**
 * What a player does anyway, and what an event pays for it: `pays` each time he has done it `goal` times, at most `times` a day.
 * The help page shows the `text`.
 */
export type Earning = { deed: TaskSubType_Task_Enum; goal: number; pays: RewardTriple; times: number; text: string };

/** What the screens are told: how much of its money an event has paid today, and how much it pays on a day. */
export type DayOfMoney = readonly [today: number, most: number];
