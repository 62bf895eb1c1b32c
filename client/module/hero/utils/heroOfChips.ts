import { HeroLO } from '#client/config/lo/HeroLO';
import type { ItemLO } from '#client/config/lo/ItemLO';
import { named } from '#client/extension/basecore/RefDecorator';
import type { Hero } from '#client/module/hero/types/Hero';
import { chipRecipe } from '#client/rules/items';

/** Who of the player's heroes rises by these chips. */
export function heroOfChips(item: ItemLO | null): Hero | null {
  const recipe = chipRecipe(item);
  return (recipe && named('HeroModule')?.getHeroBySubType(HeroLO.get(recipe.result[1])!.subType)) ?? null;
}
