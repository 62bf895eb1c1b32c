/*
 * Goes through the bag and uses the first item that can be turned into something, one successful
 * request per call. An item is tried as a box to open, then as hero chips, then as a thing with a
 * choice, for which `wish` picks the option. An item that yields nothing lets the search go on to
 * the next.
 */
import { HeroLO } from '#client/config/lo/HeroLO';
import { ItemLO } from '#client/config/lo/ItemLO';
import { Compound_Bag_C2S, UseProp_Bag_C2S } from '#client/proxy/proto/BagProto';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { EPropType_Prop_Enum as Kind } from '#client/proxy/proto/PropProto';
import { chipRecipe, choicesOf, type Choice } from '#client/rules/items';
import { itemsOf } from '#host/game/booking';
import type { Player } from '#host/game/Player';
import { isUnlocked } from '#host/game/unlocks';
import { formationHeroes, hasFamily } from '#host/module/hero/heroes';
import type { Habit } from '#tools/week/Habit';

/**
 * These kinds need no choice, so the whole stack goes in one request.
 */
const OPENED_AT_ONCE: number[] = [Kind.EPropTypeRandomBox, Kind.EPropTypeFixedBox, Kind.EPropTypeQuickOutPut, Kind.EPropTypeRandomByHangUpSystem];

/** Opens whatever can be opened, and makes heroes of their chips. */
export const emptyBag: Habit = {
  name: 'bag',
  act(guest) {
    const { player } = guest;
    if (!isUnlocked(player, Module.Bag)) return false;
    return Object.entries(itemsOf(player)).some(([id, num]) => {
      const code = Number(id);
      const item = ItemLO.get(code)!;
      if (OPENED_AT_ONCE.includes(item.type)) return guest.ask(new UseProp_Bag_C2S({ code, num }));
      const recipe = chipRecipe(item);
      // Chips never get as far as the choices below. With a recipe of 50, a stack of 60 makes one
      // hero, and only if he has none of that family.
      if (recipe) return num >= recipe.chips && !hasFamily(player, recipe.result[1]) && guest.ask(new Compound_Bag_C2S({ code, num: 1 }));
      const choice = wish(player, choicesOf(item));
      // Select boxes go one at a time, so that the next choice sees what the last one brought.
      // Other kinds use the whole stack for one choice.
      return choice !== undefined && guest.ask(new UseProp_Bag_C2S({ code, num: item.type === Kind.EPropTypeSelectBox ? 1 : num, choice }));
    });
  },
};

/** A hero whom he hasn't got, or chips for one of his team. */
function wish(player: Player, choices: readonly Choice[]): number | undefined {
  const team = formationHeroes(player).map(({ code }) => HeroLO.get(code)!.subType);
  const isWanted = ({ thing: [, code] }: Choice): boolean => {
    // For chips this is the hero they make, and his family has to be in the team. Anything without
    // a recipe is judged as a hero itself.
    const hero = chipRecipe(ItemLO.get(code))?.result[1];
    return hero ? team.includes(HeroLO.get(hero)!.subType) : !hasFamily(player, code);
  };
  // If nothing is wanted, the first option will do; only an empty list gives undefined, and the
  // item is then passed over.
  return (choices.find(isWanted) ?? choices[0])?.choice;
}
