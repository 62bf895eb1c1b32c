import { ItemLO } from '#client/config/lo/ItemLO';
import { Json } from '#client/extension/stream/Json';
import { EEntityType_Common_Enum } from '#client/proxy/proto/CommonProto';
import { EPropType_Prop_Enum as Kind } from '#client/proxy/proto/PropProto';
import { ErrorCode } from '#client/rules/ErrorCode';
import { chipRecipe, type ChipRecipe } from '#client/rules/items';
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

export function compound(code: number): ChipRecipe {
  const recipe = chipRecipe(ItemLO.get(code));
  demand(recipe, ErrorCode.BadValue);
  return recipe;
}
