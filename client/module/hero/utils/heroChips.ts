import { HeroLO } from '#client/config/lo/HeroLO';
import { ItemLO } from '#client/config/lo/ItemLO';
import type { RewardTriple } from '#client/config/RewardList';
import { Json } from '#client/extension/stream/Json';
import { BagModule } from '#client/module/bag/BagModule';
import { HeroModule } from '#client/module/hero/HeroModule';
import { EPropType_Prop_Enum } from '#client/proxy/proto/PropProto';

/** Chips of a hero whom the player doesn't have yet. */
export type HeroChips = { item: number; heroCode: number; owned: number; needed: number };

type ChipEffect = { pool: RewardTriple[]; compoundNum: number };

/** Those that can become a hero first, then those that come close to it. */
export function chipsOfNewHeroes(): HeroChips[] {
  const chips = BagModule.Ins.allItems.flatMap(({ code, config, hasNum }): HeroChips[] => {
    if (config?.type !== EPropType_Prop_Enum.EPropTypeChip) return [];
    const { pool, compoundNum } = Json.parse<ChipEffect>(ItemLO.get(code)!.effect)!;
    const heroCode = pool[0]![1];
    const isOwned = HeroModule.Ins.hasHeroBySubType(HeroLO.get(heroCode)!.subType);
    return isOwned ? [] : [{ item: code, heroCode, owned: hasNum, needed: compoundNum }];
  });
  return chips.sort((a, b) => b.owned / b.needed - a.owned / a.needed);
}

export const canCompound = ({ owned, needed }: HeroChips): boolean => owned >= needed;
