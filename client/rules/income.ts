import { ConstLO } from '#client/config/ConstLO';
import { HangUpLO } from '#client/config/lo/HangUpLO';
import type { RewardTriple } from '#client/config/RewardList';
import { EEntityType_Common_Enum as Entity } from '#client/proxy/proto/CommonProto';
import { EPropertyType_Property_Enum as Currency } from '#client/proxy/proto/PropertyProto';
import { idleIncome } from '#client/rules/idleIncome';

/** What players live on beside idling. Each has a share of a day's income, which `content/tables/curves.ts` fixes. */
export type IncomeSource =
  | 'tasks'
  | 'arenas'
  | 'tower'
  | 'canyon'
  | 'crystals'
  | 'fortress'
  | 'maze'
  | 'trialBoss'
  | 'serverBoss'
  | 'friends'
  | 'pets'
  | 'guild'
  | 'gifts'
  | 'events'
  | 'fishing'
  | 'paid'
  | 'progress';
/** Hours of idling, and diamonds. */
export type Share = readonly [hours: number, diamonds: number];

/**
 * What a source pays a player at that section for a part of what it offers on a day: 1 / 5 for one of five fights. Gold,
 * material and experience grow with the section by themselves.
 */
export function incomeOf(source: IncomeSource, sectionId: number, part = 1): RewardTriple[] {
  const [hours, diamonds] = ConstLO.json<Record<IncomeSource, Share>>('Income')![source];
  return [...idleIncome(sectionId, hours * part * 3600), ...diamondsOf(diamonds * part)];
}

/** Lists name the amounts for this section, where a player stands on his second day. */
const LISTED_SECTION = 50;

/** What a list of prizes or prices means at a section: of whatever idling brings, too, there is more later on, in the same measure. */
export function grown(entries: readonly RewardTriple[], sectionId: number): RewardTriple[] {
  return entries.map(([type, code, num]) => {
    const [listed, here] = [LISTED_SECTION, Math.max(sectionId, LISTED_SECTION)].map((section) => foundAt(section, type, code)) as [number, number];
    return [type, code, listed ? neat((num * here) / listed) : num];
  });
}

/** Three leading digits: prices that read well. */
function neat(value: number): number {
  let unit = 1;
  while (value >= 1000 * unit) unit *= 10;
  return Math.ceil(value / unit) * unit;
}

/** How many lie in the bowl at a time, for certain or by luck. */
function foundAt(sectionId: number, type: number, code: number): number {
  const { hangUpRewards, drops } = HangUpLO.get(sectionId)!;
  return [...hangUpRewards.triples, ...(drops ?? [])].find((entry) => entry[0] === type && entry[1] === code)?.[2] ?? 0;
}

export function diamondsOf(num: number): RewardTriple[] {
  return num < 1 ? [] : [[Entity.EEntityTypeMoney, Currency.EPropertyTypeDiamond, Math.round(num)]];
}
