import { EquipSuitLO } from '#client/config/lo/EquipSuitLO';
import { equipSuit, equipSuitNum, type EquipGrowth } from '#client/rules/heroEquip';

export type SuitAhead = { section: number; skill: number; num: number; isWorn: boolean };

/** The suit that a hero wears; as long as he has none, the first one, on which he works. */
export function suitAhead(pieces: readonly EquipGrowth[]): SuitAhead {
  const worn = equipSuit(pieces);
  const { section, skill } = worn ?? EquipSuitLO.store.getValues()[0]!;
  return { section, skill, num: equipSuitNum(pieces, section), isWorn: worn !== null };
}
