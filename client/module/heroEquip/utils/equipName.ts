import { equipSectionRow, equipSuitNum, type EquipGrowth } from '#client/rules/heroEquip';

/** With how many pieces of its suit the hero wears; `pieces` are all of his. */
export function equipName({ code, sectionLevel }: EquipGrowth, pieces: readonly EquipGrowth[]): string {
  const num = equipSuitNum(pieces, sectionLevel);
  return (equipSectionRow(code, sectionLevel)?.name ?? '') + (num ? `(${num}/4)` : '');
}
