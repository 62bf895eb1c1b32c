import { HeroLO } from '#client/config/lo/HeroLO';
import { BagModule } from '#client/module/bag/BagModule';
import { HeroModule } from '#client/module/hero/HeroModule';
import { chipRecipe } from '#client/rules/items';

/** Chips of a hero whom the player doesn't have yet. */
export type HeroChips = { item: number; heroCode: number; owned: number; needed: number };

/** Those that can become a hero first, then those that come close to it. */
export function chipsOfNewHeroes(): HeroChips[] {
  const chips = BagModule.Ins.allItems.flatMap(({ code, config, hasNum }): HeroChips[] => {
    const recipe = chipRecipe(config);
    if (!recipe) return [];
    const heroCode = recipe.result[1];
    const isOwned = HeroModule.Ins.hasHeroBySubType(HeroLO.get(heroCode)!.subType);
    return isOwned ? [] : [{ item: code, heroCode, owned: hasNum, needed: recipe.chips }];
  });
  return chips.sort((a, b) => b.owned / b.needed - a.owned / a.needed);
}

export const canCompound = ({ owned, needed }: HeroChips): boolean => owned >= needed;
