/*
 * Reads a hero's skills from his config rows, each with the section that opens it, then narrows
 * them to those his own section has reached.
 */
import { HeroAwakeLO } from '#client/config/lo/HeroAwakeLO';
import { HeroLO } from '#client/config/lo/HeroLO';
import { Json } from '#client/extension/stream/Json';
import type { HeroGrowth } from '#client/rules/hero';

/**
 * The order is binding: a column's index is both its slot and its place in `skillUnlock`.
 */
const COLUMNS = ['normalSkill', 'actSkill', 'posSkill1', 'posSkill2', 'posSkill3'] as const;

export type SkillSlot = { readonly skill: number; readonly slot: number; /** It opens the slot. */ readonly section: number };

/** All that a hero can learn, awakened skills in place of the old. */
export function heroSkillSlots({ code, awakeLevel = 0 }: Pick<HeroGrowth, 'code' | 'awakeLevel'>): SkillSlot[] {
  const hero = HeroLO.get(code);
  if (!hero) throw new RangeError(`no hero ${code}`);
  // For subType 12 at awakeLevel 3 the key is 123; without that row the hero's own columns serve.
  const skills = HeroAwakeLO.get(hero.subType * 10 + awakeLevel) ?? hero;
  const sections = Json.parse<number[]>(hero.skillUnlock) ?? [];
  // Slots are numbered before empty columns drop out, so gaps stay.
  return COLUMNS.map((column, slot) => ({ skill: skills[column], slot, section: sections[slot] ?? 0 })).filter(({ skill }) => skill > 0);
}

export function heroSkillIds(growth: Omit<HeroGrowth, 'level'>): number[] {
  return heroSkillSlots(growth).filter(({ section }) => section <= (growth.sectionLevel ?? 0)).map(({ skill }) => skill);
}
