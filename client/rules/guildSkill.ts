import { GuildSkillLO } from '#client/config/lo/GuildSkillLO';
import type { AttrPair } from '#client/config/lo/shapes';
import type { RewardTriple } from '#client/config/RewardList';
import { Json } from '#client/extension/stream/Json';
import { addedUp } from '#client/rules/entries';

/** The highest level of a skill. */
export const MOST_SKILL_LEVEL = 10;
/** Levels that can be learnt at once. */
export const UpLevelMaxNum = 5;

export type LearnedSkill = { professionType: number; type: number; level: number };

export const skillRow = (profession: number, type: number, level: number): GuildSkillLO | null => GuildSkillLO.get(profession * 10000 + type * 100 + level);

/** What a skill gives at its level; nothing before the first. */
export const skillBonus = ({ professionType, type, level }: LearnedSkill): AttrPair[] =>
  Json.parse<AttrPair[]>(skillRow(professionType, type, level)?.attrAdd ?? '') ?? [];

/** What the next levels cost. */
export function learningCosts({ professionType, type, level }: LearnedSkill, levels: number): RewardTriple[] {
  return addedUp(Array.from({ length: levels }, (_, more) => skillRow(professionType, type, level + more + 1)?.costs.triples ?? []).flat());
}

/** What was paid for it so far. */
export const paidFor = (skill: LearnedSkill): RewardTriple[] => learningCosts({ ...skill, level: 0 }, skill.level);
