import type { ItemLO } from '#client/config/lo/ItemLO';
import type { RewardTriple } from '#client/config/RewardList';
import { Json } from '#client/extension/stream/Json';
import { EPropType_Prop_Enum as Kind } from '#client/proxy/proto/PropProto';

/** What chips make, and how many of them it takes. */
export type ChipRecipe = { result: RewardTriple; chips: number };

export function chipRecipe(item: ItemLO | null): ChipRecipe | null {
  if (item?.type !== Kind.EPropTypeChip) return null;
  const { pool, compoundNum } = Json.parse<{ pool: RewardTriple[]; compoundNum: number }>(item.effect) ?? {};
  return pool?.[0] && compoundNum ? { result: pool[0], chips: compoundNum } : null;
}

/** What may be in a box; empty for everything else. */
export function contentsOf(item: ItemLO | null): RewardTriple[] {
  if (item?.rewardsShow?.length) return item.rewardsShow.map(([type, code, num]) => [type, code, num]);
  return (item?.type === Kind.EPropTypeSelectBox && Json.parse<RewardTriple[]>(item.effect)) || [];
}
