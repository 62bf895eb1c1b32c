import type { ItemLO } from '#client/config/lo/ItemLO';
import { MagicalLO } from '#client/config/lo/MagicalLO';
import { MagicalPoolLO } from '#client/config/lo/MagicalPoolLO';
import { MagicalPositionAttrLO } from '#client/config/lo/MagicalPositionAttrLO';
import { MagicalUpgradeLO } from '#client/config/lo/MagicalUpgradeLO';
import { MagicalUpstarLO } from '#client/config/lo/MagicalUpstarLO';
import type { AttrPair } from '#client/config/lo/shapes';
import { Json } from '#client/extension/stream/Json';
import { EColorType_Common_Enum } from '#client/proxy/proto/CommonProto';
import { MagicalType_Magical_Enum as Type } from '#client/proxy/proto/MagicalProto';
import type { StoredAttributes } from '#client/rules/hero';

export const MAGICAL_STARS = 5;
/** From these colours on magicals have stars, and can be engraved. */
export const STAR_COLOR = EColorType_Common_Enum.EColorTypePurple;
export const ENGRAVE_COLOR = EColorType_Common_Enum.EColorTypeOrange;
/** The position of the entry that a magical has for itself: nobody can engrave it. */
export const GIFT = 1;
/** So many different magicals are fed at once. */
export const MOST_FED = 100;
const COLOR = 1000;

export type EntryGrowth = { readonly pos: number; readonly id: number; readonly level: number };
/** What of a magical's record decides what it is good for. */
export type MagicalGrowth = { readonly code: number; readonly level: number; readonly exp: number; readonly entries: readonly EntryGrowth[] };

// --- entries and stars

export function entryRow(id: number, level: number): MagicalUpstarLO | null {
  return MagicalUpstarLO.store.find((row) => row.id === id && row.level === level) ?? null;
}

/** What an entry's position is worth at a level, and how much it takes to get there. */
export function positionRow(pos: number, level: number): MagicalPositionAttrLO | null {
  return MagicalPositionAttrLO.store.find((row) => row.pos === pos && row.level === level) ?? null;
}

/** A magical is as good as the least of its entries. */
export function starLevel(entries: readonly EntryGrowth[]): number {
  return entries.length ? Math.min(...entries.map(({ level }) => level)) : 0;
}

export function isEntryShown(code: number, { pos, level }: EntryGrowth): boolean {
  return level > 0 || pos <= (MagicalPoolLO.get(MagicalLO.get(code)?.pool ?? 0)?.shown ?? 0);
}

/** Raising an entry takes magicals of the same name; blanks of its colour pass for them. */
export function passesFor(material: number, code: number): boolean {
  const [offered, wanted] = [MagicalLO.get(material), MagicalLO.get(code)];
  return material === code || (offered?.type === Type.Material && offered.exp === 0 && offered.color === wanted?.color);
}

/** The entry that an item engraves; 0 for other items. */
export function engravedEntry(item: ItemLO | null): number {
  return Json.parse<{ entry?: number }>(item?.effect ?? '')?.entry ?? 0;
}

// --- levels

export function magicalLevel(code: number, level: number): MagicalUpgradeLO | null {
  return MagicalUpgradeLO.get((MagicalLO.get(code)?.color ?? 0) * COLOR + level);
}

/** Only the bar before the top level can hold more than it needs: the rest is lost. Null at the top. */
export type ExpBar = { readonly row: MagicalUpgradeLO; readonly exp: number };

export function barAfter({ code, level, exp }: Omit<MagicalGrowth, 'entries'>, gained: number): ExpBar | null {
  let row = magicalLevel(code, level);
  let rest = exp + gained;
  if (!row?.exp) return null;
  for (;;) {
    const next = magicalLevel(code, row.level + 1);
    if (!next?.exp || rest < row.exp) return { row, exp: rest };
    rest -= row.exp;
    row = next;
  }
}

/** Level and experience that a bar comes to. */
export function levelOf({ row, exp }: ExpBar): { level: number; exp: number } {
  return exp < row.exp ? { level: row.level, exp } : { level: row.level + 1, exp: 0 };
}

/** Who has been raised gives back what it took before anything else is made of it. */
export function isRaised({ level, exp, entries }: Omit<MagicalGrowth, 'code'>): boolean {
  return level > 0 || exp > 0 || entries.some((entry) => entry.level > 0);
}

// --- what its wearer gets

export function magicalAttributes({ code, level, entries }: Omit<MagicalGrowth, 'exp'>): StoredAttributes {
  const sums: StoredAttributes = {};
  // Material has the colours of magicals, but nobody wears it.
  if (MagicalLO.get(code)?.type === Type.Material) return sums;
  const add = (pairs: readonly AttrPair[] | null | undefined): void => {
    for (const [type, value] of pairs ?? []) sums[type] = (sums[type] ?? 0) + value;
  };
  add(magicalLevel(code, level)?.attr);
  for (const entry of entries) {
    add(positionRow(entry.pos, entry.level)?.attr);
    if (isEntryShown(code, entry)) add(entryRow(entry.id, entry.level)?.attr);
  }
  return sums;
}

export function magicalSkills({ code, entries }: Pick<MagicalGrowth, 'code' | 'entries'>): number[] {
  return entries.filter((entry) => isEntryShown(code, entry)).map(({ id, level }) => entryRow(id, level)?.skill ?? 0).filter((skill) => skill > 0);
}
