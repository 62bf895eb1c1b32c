/*
 * Checks what a toy gives at its level and break-through, on small made-up tables instead of
 * loaded content. Each test first fills the tables through one helper, then asks the rules; the
 * spies are removed after each test so that no rows leak into the next.
 */
import { HeroArtifactLO } from '#client/config/lo/HeroArtifactLO';
import { HeroArtifactSectionLO } from '#client/config/lo/HeroArtifactSectionLO';
import { HeroArtifactUpgradeLO } from '#client/config/lo/HeroArtifactUpgradeLO';
import { SkillBaseLO } from '#client/config/lo/SkillBaseLO';
import { List } from '#client/extension/basecore/List';
import { EAttrType_Battle_Enum as Attr } from '#client/proxy/proto/BattleProto';
import { toySkill, transformAttributes } from '#client/rules/heroArtifact';
import { afterEach, expect, test, vi } from 'vitest';

const TOY = 7;

afterEach(() => vi.restoreAllMocks());

/**
 * The mocked `get` calls ignore their key, so one toy and one upgrade row answer for every code
 * and level. Skill 102 has no row, which leaves 101 as the toy's first skill. Sections must come
 * in ascending order, because the rule takes the last match in the list.
 */
function tables(upgrade: [number, number][], sections: { id: number; attr?: [number, number][]; exSkill?: number[] }[]): void {
  vi.spyOn(HeroArtifactLO, 'get').mockReturnValue({ code: TOY, color: 3, exSkill: '[101,102]' } as HeroArtifactLO);
  vi.spyOn(HeroArtifactUpgradeLO, 'get').mockReturnValue({ attr: upgrade } as unknown as HeroArtifactUpgradeLO);
  vi.spyOn(SkillBaseLO, 'get').mockImplementation((id) => (id === 102 ? null : ({ id } as SkillBaseLO)));
  const rows = sections.map((row) => ({ code: TOY, attr: [], exSkill: [], ...row }) as unknown as HeroArtifactSectionLO);
  vi.spyOn(HeroArtifactSectionLO, 'store', 'get').mockReturnValue(List.fromValues(rows));
}

test('levels and break-throughs add up; what gives nothing is left out', () => {
  tables([[Attr.Atk, 10000], [Attr.Life, 0]], [{ id: 1, attr: [[Attr.Atk, 5000], [Attr.Crit, 30]] }]);
  expect(transformAttributes({ code: TOY, level: 10, sectionLevel: 1 })).toEqual([[Attr.Atk, 15000], [Attr.Crit, 30]]);
  // Level 0 gives nothing, although the mocked upgrade row would still answer.
  expect(transformAttributes({ code: TOY, level: 0, sectionLevel: 0 })).toEqual([]);
});

test('the last known skill counts, until a break-through brings a better one', () => {
  tables([], [{ id: 0 }, { id: 1, exSkill: [201] }, { id: 2, exSkill: [202] }, { id: 3, exSkill: [0] }, { id: 4, exSkill: [204] }]);
  // At 3 the entry is 0, which counts as no skill, so 202 from break-through 2 stays.
  expect([0, 1, 3, 4].map((sectionLevel) => toySkill({ code: TOY, sectionLevel }))).toEqual([101, 201, 202, 204]);
});
