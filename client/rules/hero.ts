import { HeroAwakeLO } from '#client/config/lo/HeroAwakeLO';
import { HeroLO } from '#client/config/lo/HeroLO';
import { HeroSectionLO } from '#client/config/lo/HeroSectionLO';
import type { AttrPair } from '#client/config/lo/shapes';
import { Json } from '#client/extension/stream/Json';

/** Attribute values as tables, records and messages keep them: whole numbers, hundredths or ten-thousandths. */
export type StoredAttributes = { [attribute: number]: number };

/** What of a hero's record decides his attributes; the star stage is in the code. */
export type HeroGrowth = {
  readonly code: number;
  readonly level: number;
  readonly sectionLevel?: number;
  readonly awakeLevel?: number;
};

/** What a hero has by himself, before equipment, toys, runes and the like. */
export function heroAttributes({ code, level, sectionLevel = 0, awakeLevel = 0 }: HeroGrowth): StoredAttributes {
  const hero = HeroLO.get(code);
  if (!hero) throw new RangeError(`no hero ${code}`);
  const attributes = attributesAtLevel(code, level, 10000 + (HeroSectionLO.get(sectionLevel)?.attrRate ?? 0));
  addAttributes(attributes, HeroAwakeLO.get(hero.subType * 10 + awakeLevel)?.attr);
  return attributes;
}

/** `rate`, in ten-thousandths, counts for whatever grows with the level. */
export function attributesAtLevel(heroCode: number, level: number, rate: number): StoredAttributes {
  const hero = HeroLO.get(heroCode)!;
  const attributes: StoredAttributes = {};
  addAttributes(attributes, Json.parse<AttrPair[]>(hero.baseAttr));
  for (const [type, perLevel] of Json.parse<AttrPair[]>(hero.growAttr) ?? []) {
    attributes[type] = Math.floor(((attributes[type]! + perLevel * (level - 1)) * rate) / 10000);
  }
  return attributes;
}

/** The same attributes with more on top. */
export function withPairs(attributes: StoredAttributes, pairs: readonly AttrPair[]): StoredAttributes {
  const sums = { ...attributes };
  addAttributes(sums, pairs);
  return sums;
}

function addAttributes(sums: StoredAttributes, pairs: readonly AttrPair[] | null | undefined): void {
  for (const [type, value] of pairs ?? []) sums[type] = (sums[type] ?? 0) + value;
}
