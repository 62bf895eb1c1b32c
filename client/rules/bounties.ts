import type { RewardTriple } from '#client/config/RewardList';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import type { TaskSubType_Task_Enum as Deed } from '#client/proxy/proto/TaskProto';

export type BountyTask = [code: number, target: [number], rewards: RewardTriple[]];
/** What is counted, the targets, and the rewards that stand for all of them. */
export type BountyKind = [counts: Deed, tasks: BountyTask[], rewards: RewardTriple[]];
/** How the second bounty shows itself. */
export type BountyLook = [
  _0: 0,
  _1: 0,
  _2: 0,
  _3: 0,
  openingDay: number,
  jump: number,
  picture: string,
  title: string,
  progressName: string,
  tips: string,
  caption: string,
];
export type BountyConfig = [kinds: BountyKind[], look?: [BountyLook]];

/** How many days of the server must have passed. */
export const bountyOpeningDay = (code: number, config: BountyConfig): number => (code === Activity.ConsumerReward2 ? config[1]?.[0][4] ?? 0 : 0);
