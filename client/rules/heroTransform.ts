import { HeroTransformLO } from '#client/config/lo/HeroTransformLO';
import type { RewardTriple } from '#client/config/RewardList';
import { chipsInstead } from '#client/rules/heroGrowth';

/** Five batteries, then the break-through. */
export const STEPS_OF_A_STAGE = 6;

/** How many stages a hero has behind him. */
export function transformStages(level: number): number {
  return Math.floor(level / STEPS_OF_A_STAGE);
}

/** The step after this level; null when the hero is done. */
export function nextTransform(level: number): HeroTransformLO | null {
  return HeroTransformLO.get(level + 1);
}

/** The campaign sections behind which the break-through of each stage can be had: far on there is still something new to become. */
export const STAGE_SECTIONS = [135, 145, 175, 210, 255] as const;

/** The section that somebody who has come to `sectionId` has to pass before this step; 0 when nothing is in his way. */
export function transformWaitsFor(step: HeroTransformLO, sectionId: number): number {
  const section = isBreakThrough(step) ? STAGE_SECTIONS[step.section - 1]! : 0;
  return sectionId > section ? 0 : section;
}

export function isBreakThrough({ level }: HeroTransformLO): boolean {
  return level % STEPS_OF_A_STAGE === 0;
}

/** The hero's own chips stand last. */
export function transformCosts(heroCode: number, { costs, chips }: HeroTransformLO): RewardTriple[] {
  const chip = chipsInstead(heroCode)[0];
  return chips && chip ? [...costs.triples, [chip[0], chip[1], chips]] : [...costs.triples];
}

/** What a hero may choose from after this stage, the first being 1. */
export function buffsOfStage(stage: number): readonly number[] {
  return HeroTransformLO.get(stage * STEPS_OF_A_STAGE)?.buffs ?? [];
}
