import { HeroLO } from '#client/config/lo/HeroLO';
import type { Hero } from '#client/module/hero/types/Hero';

/** Who stands in the formation comes first, in its order; then the finest and strongest. */
export function inOrder(heroes: Iterable<Hero>): Hero[] {
  const place = ({ pos }: Hero): number => pos || Infinity;
  const color = ({ code }: Hero): number => HeroLO.get(code)?.color ?? 0;
  return [...heroes].sort((a, b) => (place(a) === place(b) ? color(b) - color(a) || b.fightCap - a.fightCap : place(a) - place(b)));
}
