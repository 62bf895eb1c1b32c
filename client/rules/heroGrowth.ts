import { ConstLO } from '#client/config/ConstLO';
import { HeroAwakeLO } from '#client/config/lo/HeroAwakeLO';
import { HeroLO } from '#client/config/lo/HeroLO';
import { HeroSectionLO } from '#client/config/lo/HeroSectionLO';
import { HeroUpgradeCostsLO } from '#client/config/lo/HeroUpgradeCostsLO';
import { HeroUpstarCostsLO } from '#client/config/lo/HeroUpstarCostsLO';
import type { RewardTriple } from '#client/config/RewardList';
import { Json } from '#client/extension/stream/Json';
import { addedUp } from '#client/rules/entries';
import type { HeroGrowth } from '#client/rules/hero';

/** So many levels one press buys at most. */
export const LEVELS_OF_A_PRESS = 5;
const COLOR = 100;
const FAMILY = 10;

/** Where a hero's section ends. */
export function maxLevel(code: number, sectionLevel: number): number {
  return Math.min(HeroSectionLO.get(sectionLevel)?.maxLevel ?? 0, HeroLO.get(code)?.maxLevel ?? 0);
}

/** The hero stands at the end of a section, and there is a next one. */
export function isSectionDue({ code, level, sectionLevel = 0 }: HeroGrowth): boolean {
  return level >= maxLevel(code, sectionLevel) && maxLevel(code, sectionLevel + 1) > level;
}

/** From one level to another. */
export function levelCosts(from: number, to: number): RewardTriple[] {
  const costs: RewardTriple[] = [];
  for (let level = from; level < to; level++) costs.push(...(HeroUpgradeCostsLO.get(level)?.costs.triples ?? []));
  return addedUp(costs);
}

/** From this section to the next. */
export function sectionCosts(sectionLevel: number): RewardTriple[] {
  return HeroSectionLO.get(sectionLevel)?.costs.triples ?? [];
}

/** The hero's code one star further, or null at the last star. */
export function nextStar(code: number): number | null {
  const next = HeroLO.get(code + 1);
  return next && next.subType === HeroLO.get(code)?.subType ? next.code : null;
}

/** The hero's own chips stand first. Nothing at the last star. */
export function starCosts(code: number): RewardTriple[] {
  const hero = HeroLO.get(code);
  const step = hero && nextStar(code) ? HeroUpstarCostsLO.get(hero.color * COLOR + hero.initStar) : null;
  const chip = chipsInstead(code)[0];
  return step && chip ? [[chip[0], chip[1], step.chips], ...step.costs.triples] : [];
}

/** What a player gets in place of a second hero of the family. */
export function chipsInstead(code: number): RewardTriple[] {
  return Json.parse<RewardTriple[]>(HeroLO.get(code)?.chipRewards ?? '') ?? [];
}

/** A hero at his last star needs no chips any more: how many of them become one universal chip. Null before that. */
export function chipReplacement(code: number): { from: number; to: number; rate: number } | null {
  const { chip, rates } = ConstLO.json<{ chip: number; rates: [color: number, chips: number][] }>('HeroChipReplacement')!;
  const rate = rates.find(([color]) => color === HeroLO.get(code)?.color)?.[1];
  const own = chipsInstead(code)[0];
  return rate && own && nextStar(code) === null ? { from: own[1], to: chip, rate } : null;
}

/** The row of the hero's next awakening; null when there is none. */
export function nextAwakening({ code, awakeLevel = 0 }: Omit<HeroGrowth, 'level'>): HeroAwakeLO | null {
  return HeroAwakeLO.get((HeroLO.get(code)?.subType ?? 0) * FAMILY + awakeLevel + 1);
}

/** The star that a step of awakening asks for. */
export function awakeningStar(awakeLevel: number): number {
  return ConstLO.json<number[]>('HeroAwakenStars')?.[awakeLevel - 1] ?? Infinity;
}

/** All that levels and sections have cost: it comes back when the hero starts anew. */
export function growthSpent({ level, sectionLevel = 0 }: HeroGrowth): RewardTriple[] {
  const sections = Array.from({ length: sectionLevel }, (_, section) => sectionCosts(section));
  return addedUp([...levelCosts(1, level), ...sections.flat()]);
}
