/*
 * Runs the attribute rules on the loaded content tables, so the expected values come from the rows
 * or are fixed codes and names in them. One hero serves as the example throughout: his growth is
 * compared step by step, then unknown codes and a few table lookups are checked.
 */
import { HeroLO } from '#client/config/lo/HeroLO';
import { PropertyColorLO } from '#client/config/lo/PropertyColorLO';
import { SKILL_CODE } from '#client/core/constant/ClientEnum';
import { EAttrType_Battle_Enum as Attr } from '#client/proxy/proto/BattleProto';
import { creepAttributes } from '#client/rules/creep';
import { fightPower } from '#client/rules/fightPower';
import { heroAttributes, type HeroGrowth } from '#client/rules/hero';
import { loadContent } from '#tools/content/load';
import { beforeAll, expect, test } from 'vitest';

beforeAll(loadContent);

const FOX = 41000101;

test('a hero starts with the values of his row, and a level adds what the row says', () => {
  const { baseAttr, growAttr } = HeroLO.get(FOX)!;
  const first = heroAttributes({ code: FOX, level: 1 });
  expect(first).toEqual(Object.fromEntries(JSON.parse(baseAttr)));
  const [[, perLevel]] = JSON.parse(growAttr);
  // Level 1 counts no growth, so level 11 adds ten times the gain. This needs attack to be the
  // first pair in growAttr.
  expect(heroAttributes({ code: FOX, level: 11 })[Attr.Atk]).toBe(first[Attr.Atk]! + 10 * perLevel);
});

// Each case is measured against the same hero at level 20. The star has no field, since it is part
// of the code: FOX + 1.
test.each<[step: string, after: HeroGrowth]>([
  ['a level', { code: FOX, level: 21 }],
  ['a section', { code: FOX, level: 20, sectionLevel: 1 }],
  ['a star', { code: FOX + 1, level: 20 }],
  ['an awakening', { code: FOX, level: 20, awakeLevel: 1 }],
  ['all there is', { code: FOX + 14, level: 300, sectionLevel: 14, awakeLevel: 4 }],
])('%s makes a hero stronger, in whole numbers', (_, after) => {
  const before = heroAttributes({ code: FOX, level: 20 });
  const attributes = heroAttributes(after);
  expect(fightPower(attributes)).toBeGreaterThan(fightPower(before));
  // Catches fractions, and also NaN, which an attribute that grows without a base value would
  // become.
  expect(Object.values(attributes).filter((value) => !Number.isSafeInteger(value))).toEqual([]);
});

test('an unknown hero or enemy is refused', () => {
  expect(() => heroAttributes({ code: 41999901, level: 1 })).toThrow('no hero 41999901');
  expect(() => creepAttributes(42000099, 1)).toThrow('no enemy 42000099');
});

test('a currency is found by type and code, and heroes have no sixth skill', () => {
  expect(PropertyColorLO.find(1, 2)!.name).toBe('金币');
  expect(PropertyColorLO.find(5, 2)!.name).toBe('成就积分');
  expect(PropertyColorLO.find(1, 99)).toBeNull();
  const fox = HeroLO.get(FOX) as unknown as Record<string, number>;
  // A column that the row lacks reads as null, hence the sixth entry.
  expect(SKILL_CODE.map((column) => fox[column] ?? null)).toEqual([1000101, 1000111, 1000121, 1000131, 1000141, null]);
});
