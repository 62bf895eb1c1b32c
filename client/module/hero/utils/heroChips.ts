import { BagModule } from '#client/module/bag/BagModule';
import { heroOfChips } from '#client/module/hero/utils/heroOfChips';
import { chipRecipe } from '#client/rules/items';

/** Chips of a hero whom the player doesn't have yet. */
export type HeroChips = { item: number; heroCode: number; owned: number; needed: number };

/** Those that can become a hero first, then those that come close to it. */
export function chipsOfNewHeroes(): HeroChips[] {
  const chips = BagModule.Ins.allItems.flatMap(({ code, config, hasNum }): HeroChips[] => {
    const recipe = chipRecipe(config);
    if (!recipe || heroOfChips(config)) return [];
    return [{ item: code, heroCode: recipe.result[1], owned: hasNum, needed: recipe.chips }];
  });
  return chips.sort((a, b) => b.owned / b.needed - a.owned / a.needed);
}

export const canCompound = ({ owned, needed }: HeroChips): boolean => owned >= needed;
