import type { RewardTriple } from '#client/config/RewardList';
import { diamondsOf, type IncomeSource } from '#client/rules/income';
import { at, CAMPAIGN, INCOME, PLAYER } from '#content/tables/curves';
import { ITEM } from '#content/tables/items/codes';
import { experience, gold, item } from '#content/tables/values';

/** What so many hours at a section of the campaign bring for certain. */
export function idling(section: number, hours = 1): RewardTriple[] {
  const hourly = [
    gold(at(CAMPAIGN.idleGold, section)),
    item(ITEM.heroSection, at(CAMPAIGN.idleBadges, section)),
    experience(at(PLAYER.idleExp, section)),
  ];
  return hourly.map(([type, code, num]) => [type, code, Math.ceil(num * hours)]);
}

/** A part of what a source pays on a day, for rows that stand for a section themselves. The host asks `incomeOf`. */
export function incomeAt(source: IncomeSource, section: number, part = 1): RewardTriple[] {
  const [hours, diamonds] = INCOME[source];
  return [...idling(section, hours * part), ...diamondsOf(diamonds * part)];
}

/** The bags that hold gold for so many hours at the section where somebody opens them: for rows that know no section. */
export function goldBags(hours: number): RewardTriple[] {
  const sizes = [12, 4, 1];
  return sizes.flatMap((size, index) => {
    const num = Math.floor((index ? hours % sizes[index - 1]! : hours) / size);
    return num ? [item(ITEM.goldBags.at(-1 - index)!, num)] : [];
  });
}
