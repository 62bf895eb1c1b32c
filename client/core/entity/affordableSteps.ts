import type { RewardTriple } from '#client/config/RewardList';
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';

/** How many of these steps the player can pay for, but one in any case: the button then says what is missing. */
export function affordableSteps(
  most: number,
  costOf: (steps: number) => RewardTriple[],
): { upLevel: number; cost: RewardTriple[] } {
  let upLevel = Math.max(most, 1);
  while (upLevel > 1 && !EntityDataLoader.Ins.checkEnough(costOf(upLevel))) upLevel--;
  return { upLevel, cost: costOf(upLevel) };
}

/** How often the player can pay this price. */
export function affordableTimes([type, code, num]: RewardTriple): number {
  return num > 0 ? Math.floor((EntityDataLoader.Ins.getDataLoaderByTypeCode(type, code)?.hasNum ?? 0) / num) : Infinity;
}
