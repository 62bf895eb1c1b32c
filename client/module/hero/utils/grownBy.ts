import { Dictionary } from '#client/extension/basecore/Dictionary';
import type { Hero } from '#client/module/hero/types/Hero';
import { heroAttributes, type HeroGrowth } from '#client/rules/hero';

/** The attributes that a hero will have after a step of growth, with all that he wears. */
export function grownBy(hero: Hero, step: Partial<HeroGrowth>): Dictionary<number, number> {
  const [before, after] = [heroAttributes(hero), heroAttributes({ ...hero, ...step })];
  const attributes = new Dictionary<number, number>();
  for (const type of new Set([...hero.attr.getKeys(), ...Object.keys(after).map(Number)])) {
    attributes.add(type, (hero.attr.getValue(type) ?? 0) + (after[type] ?? 0) - (before[type] ?? 0));
  }
  return attributes;
}
