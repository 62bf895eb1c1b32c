import { HonorOrderLevelLO } from '#client/config/lo/HonorOrderLevelLO';
import type { RewardTriple } from '#client/config/RewardList';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import type { GoodsId } from '#client/rules/offers';

/** What a level pays to everybody, and to whoever has bought the pass. */
export type PassLevel = { id: number; free: RewardTriple[]; paid: RewardTriple[] };

/** How a player stands with a pass. `freeTo`, `paidTo`: up to which level he has taken the rewards. */
export type PassData = {
  level: number;
  points: number;
  isPurchase: boolean;
  freeTo: number;
  paidTo: number;
  /** Of the pass for the campaign: which stretch of it counts this season, and the rewards of its sections. */
  orderCode?: number;
  rewardsConfs?: [section: number, free: RewardTriple[], paid: RewardTriple[]][];
};

/** Of most passes. `step`: points for a level; `costs`: of a level for those who can't wait. */
export type PassConfig = [goods: GoodsId, step: number, levels: [free: RewardTriple[], paid: RewardTriple[]][], costs: RewardTriple[], oldPrice: number];
/** The campaign's pass has one for each stretch, which leads from one section to another. */
export type Stretch = [goods: GoodsId, oldPrice: number, levels: [free: RewardTriple[], paid: RewardTriple[]][], end: number, begin: number];

/** Its levels lie in a table of their own. */
export type HonorPass = [goods: GoodsId, ..._none: never[]];
/** A pass as its activity has it. */
export type Pass = PassConfig | Stretch[] | HonorPass;

export const hasStretches = (pass: Pass): pass is Stretch[] => Array.isArray(pass[0]);

/** Which stretch lies before a player who begins a season at this section, counted from 1. */
export function stretchFrom(section: number, stretches: readonly Stretch[]): number {
  const index = stretches.findIndex(([, , , , begin]) => begin >= section);
  return index < 0 ? stretches.length : index + 1;
}

/** Its levels lie at even distances, the last one at its end. */
export function sectionsOf([, , levels, end, begin]: Stretch): number[] {
  return levels.map((_, index) => begin + Math.round(((end - begin) * (index + 1)) / levels.length));
}

export function passLevels(code: number, pass: Pass, data: Partial<PassData>): PassLevel[] {
  if (code === Activity.HangUpSystemWarOrder) return (data.rewardsConfs ?? []).map(([id, free, paid]) => ({ id, free, paid }));
  if (code === Activity.HonorOrder) {
    return HonorOrderLevelLO.store.getValues().map(({ level, rewards, paidRewards }) => ({ id: level, free: rewards.triples, paid: paidRewards.triples }));
  }
  return ((pass as PassConfig)[2] ?? []).map(([free, paid], index) => ({ id: index + 1, free, paid }));
}
