import { ItemLO } from '#client/config/lo/ItemLO';
import { Json } from '#client/extension/stream/Json';
import { EEntityType_Common_Enum } from '#client/proxy/proto/CommonProto';
import { EPropType_Prop_Enum as Kind } from '#client/proxy/proto/PropProto';
import { addedUp } from '#client/rules/entries';
import { ErrorCode } from '#client/rules/ErrorCode';
import { chipRecipe } from '#client/rules/items';
import { drawn, type Random } from '#client/rules/random';
import type { Entry } from '#host/game/booking';
import { demand } from '#host/game/Refusal';

/** What comes out of so many of an item; `choice` is the player's, where he has one. */
type Use = (item: ItemLO, num: number, choice: number) => Entry[];

const ITEM = EEntityType_Common_Enum.EEntityTypeItem;

const USES: Partial<Record<Kind, Use>> = {
  [Kind.EPropTypeSelectBox]({ effect }, num, choice) {
    const chosen = Json.parse<Entry[]>(effect)?.[choice];
    demand(chosen, ErrorCode.BadValue);
    return [[chosen[0], chosen[1], chosen[2] * num]];
  },

  /** Universal chips become those of a hero of their colour. */
  [Kind.EPropTypeSecondChip]({ effect }, num, choice) {
    const target = ItemLO.get(choice);
    demand(target?.type === Kind.EPropTypeChip && target.color === Json.parse(effect)?.color, ErrorCode.BadValue);
    return [[ITEM, choice, num]];
  },
};

export function useItem(code: number, num: number, choice: number): Entry[] {
  const item = ItemLO.get(code);
  const use = USES[item?.type as Kind];
  demand(item && use && num > 0, ErrorCode.BadValue);
  return use(item, num, choice);
}

/** How many chips it takes to make something so many times, and what that gives. */
export function compound(code: number, num: number, random: Random): { chips: number; made: Entry[] } {
  const item = ItemLO.get(code);
  const recipe = chipRecipe(item);
  if (recipe) return { chips: recipe.chips * num, made: [[recipe.result[0], recipe.result[1], recipe.result[2] * num]] };
  demand(item?.type === Kind.EPropTypeChip2, ErrorCode.BadValue);
  return { chips: Json.parse<{ compoundNum: number }>(item.effect)!.compoundNum * num, made: contentsByChance(item, num, random) };
}

/** So many times one of the things that the item shows, each with its probability. */
export function contentsByChance({ rewardsShow }: ItemLO, num: number, random: Random): Entry[] {
  demand(rewardsShow?.length, ErrorCode.BadValue);
  const draws = Array.from({ length: num }, () => drawn(rewardsShow, ([, , , probability]) => probability, random)!);
  return addedUp(draws.map(([type, made, each]) => [type, made, each]));
}
