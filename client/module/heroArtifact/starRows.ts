import { HeroArtifactLO } from '#client/config/lo/HeroArtifactLO';
import type { AttrPair } from '#client/config/lo/shapes';
import { i18n } from '#client/extension/i18n/i18n';
import { Json } from '#client/extension/stream/Json';
import type { StarProperty } from '#client/module/heroArtifact/items/ToyUpStarPropertyComp';
import { attrRow, familyName } from '#client/module/heroArtifact/toyRows';

const pairs = (column = ''): AttrPair[] => Json.parse<AttrPair[]>(column) ?? [];
const texts = (column = ''): [name: string, value: string][] => Json.parse<[string, string][]>(column) ?? [];

/** All that a toy gives, beside what its next star will give; at the last star beside nothing. */
export function starRows(toy: HeroArtifactLO, next: HeroArtifactLO | null): StarProperty[] {
  const isLast = next === null;
  const base = pairs(toy.baseAttr).map((pair, index): StarProperty => {
    const after = pairs(next?.baseAttr)[index];
    return property(pair, after && attrRow(after).value);
  });
  const special = pairs(toy.exAttr).map((pair): StarProperty => {
    const after = isLast ? pair : pairs(next.exAttr).find(([type]) => type === pair[0]);
    return property(pair, after && attrRow(after).value);
  });
  const described = texts(toy.exSkillDesc).map(([lbName, lbCurNUm]): StarProperty => (
    { lbName, lbCurNUm, lbupNUm: isLast ? lbCurNUm : texts(next.exSkillDesc).find(([name]) => name === lbName)?.[1], showBg: true }
  ));
  return [...base, ...(toy.exType ? [bound(toy.exType, isLast)] : []), ...special, ...described];
}

function property(pair: AttrPair, lbupNUm?: string): StarProperty {
  const { name, value } = attrRow(pair);
  return { lbName: name, lbCurNUm: value, lbupNUm, type: pair[0], showBg: true, unShowArrow: !lbupNUm };
}

/** The family whose heroes alone get the special attributes. */
function bound(family: number, isLast: boolean): StarProperty {
  const name = familyName(family);
  return { lbName: i18n('属性激活限定'), lbCurNUm: isLast ? name : '', lbupNUm: isLast ? undefined : name, showBg: true, unShowArrow: true };
}

/** Where a toy's effect is described in words, its skills aren't shown. */
export function shownSkills({ exSkill, exSkillDesc }: HeroArtifactLO): number[] {
  return texts(exSkillDesc).length ? [] : (Json.parse<number[]>(exSkill) ?? []);
}

/** The first skill that the next star brings, or replaces by a better one; `before` is 0 for a new one. */
export function skillChange(toy: HeroArtifactLO, next: HeroArtifactLO): { before: number; after: number } | null {
  const [now, then] = [shownSkills(toy), shownSkills(next)];
  const at = then.findIndex((skill, index) => skill !== now[index]);
  return at < 0 ? null : { before: now[at] ?? 0, after: then[at]! };
}
