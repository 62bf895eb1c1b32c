import type { RewardTriple } from '#client/config/RewardList';
import { DAY_SECONDS } from '#client/rules/serverDate';

/** `days`: from which day on; `target`: JSON, its first value counts. `isReached`: what the player has reached counts, not how often. */
export type CarnivalTask = {
  code: number;
  days: number;
  tabType: number;
  subType: number;
  isReached?: boolean;
  target: string;
  score: number;
  desc: string;
  jumpModuleId?: number;
  rewards: RewardTriple[];
};
export type CarnivalGift = { id: number; days: number; name: string; limit: number; product_id?: number; costs?: RewardTriple[]; rewards: RewardTriple[] };
export type CarnivalConfig = {
  t_const: { showDayOffset?: number };
  t_tab_value: { type: number; tabBarTxt: string; tabBarSortWeight: number }[];
  t_task: CarnivalTask[];
  t_gift_list: CarnivalGift[];
  t_prog_reward: { id: number; num: number; rewards: RewardTriple[] }[];
};

/** What the player asks for: `operType`. With a task or a step he takes all that he has reached. */
export enum CarnivalClaim {
  Task = 1,
  Step,
  Gift,
}

/** The first day begins a second after the start. */
export const carnivalDay = (startDt: number, now: number): number => Math.ceil((now - startDt) / DAY_SECONDS);
