import { ItemLO } from '#client/config/lo/ItemLO';
import type { RewardTriple } from '#client/config/RewardList';
import { Json } from '#client/extension/stream/Json';
import { EEntityType_Common_Enum } from '#client/proxy/proto/CommonProto';
import { EPropType_Prop_Enum as Kind } from '#client/proxy/proto/PropProto';

/** What chips make, and how many of them it takes. */
export type ChipRecipe = { result: RewardTriple; chips: number };

export function chipRecipe(item: ItemLO | null): ChipRecipe | null {
  if (item?.type !== Kind.EPropTypeChip) return null;
  const { pool, compoundNum } = Json.parse<{ pool: RewardTriple[]; compoundNum: number }>(item.effect) ?? {};
  return pool?.[0] && compoundNum ? { result: pool[0], chips: compoundNum } : null;
}

/** How many of such pieces make something by lot; 0 for what is no piece. */
export function piecesPerWhole(item: ItemLO | null): number {
  if (item?.type !== Kind.EPropTypeChip2) return 0;
  return Json.parse<{ compoundNum?: number }>(item.effect)?.compoundNum || 1;
}

/** The dress that an item holds; null for everything else. */
export function dressIn(item: ItemLO | null): RewardTriple | null {
  return item?.type === Kind.EPropTypeFashionGift ? Json.parse<RewardTriple>(item.effect) : null;
}

const BOXES: number[] = [Kind.EPropTypeSelectBox, Kind.EPropTypeFixedBox];

/** What may be in a box, or come of pieces; empty for everything else. */
export function contentsOf(item: ItemLO | null): RewardTriple[] {
  if (item?.rewardsShow?.length) return item.rewardsShow.map(([type, code, num]) => [type, code, num]);
  const dress = dressIn(item);
  if (dress) return [dress];
  return (item && BOXES.includes(item.type) && Json.parse<RewardTriple[]>(item.effect)) || [];
}

/** One of the things between which the player chooses, with the number by which the request names it. */
export type Choice = { thing: RewardTriple; choice: number };

/** Empty where nothing is to be chosen. Universal chips become those of any hero of their colour. */
export function choicesOf(item: ItemLO | null): Choice[] {
  if (item?.type === Kind.EPropTypeSelectBox) return contentsOf(item).map((thing, choice) => ({ thing, choice }));
  if (item?.type !== Kind.EPropTypeSecondChip) return [];
  const { color } = Json.parse<{ color: number }>(item.effect)!;
  return ItemLO.store.getValues().filter((chip) => chip.type === Kind.EPropTypeChip && chip.color === color)
    .map(({ id }) => ({ thing: [EEntityType_Common_Enum.EEntityTypeItem, id, 1], choice: id }));
}
