import { ConstLO } from '#client/config/ConstLO';
import type { RewardTriple } from '#client/config/RewardList';
import { EEntityType_Common_Enum as Entity } from '#client/proxy/proto/CommonProto';
import { EPropertyType_Property_Enum as Currency } from '#client/proxy/proto/PropertyProto';
import { idleIncome } from '#client/rules/campaign';

/** What players live on beside idling. Each has a share of a day's income, which `content/tables/curves.ts` fixes. */
export type IncomeSource = 'tasks' | 'arenas' | 'tower' | 'canyon' | 'crystals' | 'fortress' | 'maze' | 'trialBoss' | 'serverBoss'
  | 'friends' | 'pets' | 'guild' | 'gifts' | 'events' | 'fishing' | 'paid' | 'progress';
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

export function diamondsOf(num: number): RewardTriple[] {
  return num < 1 ? [] : [[Entity.EEntityTypeMoney, Currency.EPropertyTypeDiamond, Math.round(num)]];
}
