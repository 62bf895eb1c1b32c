import type { TaskLO } from '#client/config/lo/TaskLO';
import type { RewardTriple } from '#client/config/RewardList';
import { TaskType_Task_Enum as List } from '#client/proxy/proto/TaskProto';
import { grown } from '#client/rules/income';

/** They come again and again, and are worth the while at every section. */
const RECURRING: readonly number[] = [List.Daily, List.Week];

export const taskRewards = (
  { type, rewards }: TaskLO,
  section: number,
): RewardTriple[] => (RECURRING.includes(type) ? grown(rewards.triples, section) : rewards.triples);
