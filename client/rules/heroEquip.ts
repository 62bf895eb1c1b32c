import { EquipLO } from '#client/config/lo/EquipLO';
import { EquipSuitLO } from '#client/config/lo/EquipSuitLO';
import { EquipUpgradeCostsLO } from '#client/config/lo/EquipUpgradeCostsLO';
import { EquipUpsectionCostsLO } from '#client/config/lo/EquipUpsectionCostsLO';
import type { AttrPair } from '#client/config/lo/shapes';
import type { RewardTriple } from '#client/config/RewardList';
import { addedUp } from '#client/rules/entries';

/** What of a piece decides what it gives. Level 0 is that of a piece on which nobody has worked yet: it counts as 1. */
export type EquipGrowth = { readonly code: number; readonly level: number; readonly sectionLevel: number };

/** Every hero wears one piece of each. */
export const EQUIP_SLOTS = 4;

export type EquipRecord = EquipGrowth & { readonly uuid: string; readonly heroUuid: string };
type Steps = Pick<EquipGrowth, 'level' | 'sectionLevel'>;
export const UNTOUCHED: Steps = { level: 0, sectionLevel: 0 };

/** What a hero wears, by what has been made of each slot since he joined. */
export function equipsOf(heroUuid: string, steps: readonly Steps[] = []): EquipRecord[] {
  return EquipLO.store.getValues().map(({ code, slot }) => ({ uuid: `${heroUuid}-equip-${slot}`, code, heroUuid, ...(steps[slot - 1] ?? UNTOUCHED) }));
}

/** Who wears the piece. */
export const wearerOf = (equipUuid: string): string => equipUuid.split('-equip-')[0]!;

const slotOf = (code: number): number => EquipLO.get(code)?.slot ?? 0;

export function equipLevelRow(code: number, level: number): EquipUpgradeCostsLO | null {
  return EquipUpgradeCostsLO.get(slotOf(code) * 1000 + Math.max(level, 1));
}

export function equipSectionRow(code: number, sectionLevel: number): EquipUpsectionCostsLO | null {
  return EquipUpsectionCostsLO.get(slotOf(code) * 100 + sectionLevel);
}

/** Where a section ends. */
export function equipMaxLevel(code: number, sectionLevel: number): number {
  return equipSectionRow(code, sectionLevel)?.maxLevel ?? 0;
}

/** The piece stands at the end of a section, and there is a next one. */
export function isEquipSectionDue({ code, level, sectionLevel }: EquipGrowth): boolean {
  return level >= equipMaxLevel(code, sectionLevel) && equipSectionRow(code, sectionLevel + 1) !== null;
}

/** From one level to another. */
export function equipLevelCosts(code: number, from: number, to: number): RewardTriple[] {
  const costs: RewardTriple[] = [];
  for (let level = Math.max(from, 1) + 1; level <= to; level++) costs.push(...(equipLevelRow(code, level)?.cost ?? []));
  return addedUp(costs);
}

/** From this section to the next. */
export function equipSectionCosts(code: number, sectionLevel: number): RewardTriple[] {
  return equipSectionRow(code, sectionLevel)?.cost ?? [];
}

/** All that has gone into the pieces: it comes back when they start anew. */
export function equipSpent(pieces: readonly EquipGrowth[]): RewardTriple[] {
  return addedUp(pieces.flatMap(({ code, level, sectionLevel }) => [
    ...equipLevelCosts(code, 0, level),
    ...Array.from({ length: sectionLevel }, (_, section) => equipSectionCosts(code, section)).flat(),
  ]));
}

/**
 * All pieces are raised together, always the one that lags behind, as far as their sections and `isPayable` allow.
 * Returns their new levels, and what these cost.
 */
export function raisedTogether(
  pieces: readonly EquipGrowth[],
  isPayable: (costs: readonly RewardTriple[]) => boolean,
): { levels: number[]; costs: RewardTriple[] } {
  const levels = pieces.map(({ level }) => level);
  let costs: RewardTriple[] = [];
  for (;;) {
    const open = pieces.map((_, index) => index).filter((index) => levels[index]! < equipMaxLevel(pieces[index]!.code, pieces[index]!.sectionLevel));
    if (!open.length) return { levels, costs };
    const last = open.reduce((lowest, index) => (levels[index]! < levels[lowest]! ? index : lowest));
    const next = Math.max(levels[last]!, 1) + 1;
    const more = addedUp([...costs, ...equipLevelCosts(pieces[last]!.code, levels[last]!, next)]);
    if (!isPayable(more)) return { levels, costs };
    [levels[last], costs] = [next, more];
  }
}

/** How many pieces count towards the suit of a section: those that have got that far. */
export function equipSuitNum(pieces: readonly EquipGrowth[], section: number): number {
  return EquipSuitLO.get(section) ? pieces.filter(({ sectionLevel }) => sectionLevel >= section).length : 0;
}

/** The suit that all four pieces make up. */
export function equipSuit(pieces: readonly EquipGrowth[]): EquipSuitLO | null {
  return pieces.length < EQUIP_SLOTS ? null : EquipSuitLO.get(Math.min(...pieces.map(({ sectionLevel }) => sectionLevel)));
}

export const equipSkills = (pieces: readonly EquipGrowth[]): number[] => [equipSuit(pieces)?.skill ?? 0].filter(Boolean);

/** What the pieces and their suit add to the hero who wears them. */
export function equipAttributes(pieces: readonly EquipGrowth[]): AttrPair[] {
  return [...pieces.flatMap(({ code, level }) => equipLevelRow(code, level)?.attr ?? []), ...(equipSuit(pieces)?.attr ?? [])];
}
