import { SkillBaseLO } from '#client/config/lo/SkillBaseLO';
import { SkillEffectLO } from '#client/config/lo/SkillEffectLO';
import { EAttrType_Battle_Enum as Attr } from '#client/proxy/proto/BattleProto';
import type { StoredAttributes } from '#client/rules/hero';

/** What one point of an attribute is worth, points as players see them. */
const WEIGHTS: Partial<Record<Attr, number>> = { [Attr.Atk]: 10, [Attr.Life]: 1, [Attr.Defence]: 10, [Attr.Speed]: 2 };
/** A percent of anything else. */
const PERCENT_WEIGHT = 10;

export function fightPower(attributes: StoredAttributes): number {
  let hundredths = 0;
  for (const [type, value] of Object.entries(attributes)) {
    if (Number(type) !== Attr.Anger) hundredths += value * (WEIGHTS[Number(type) as Attr] ?? PERCENT_WEIGHT);
  }
  return Math.floor(hundredths / 100);
}

/**
 * By how much a point of these makes somebody stronger, in hundredths, however strong he is: so much more power a team
 * without it needs to win half of its battles.
 */
const SHARES: Partial<Record<Attr, number>> = {
  [Attr.Hurt]: 0.45,
  [Attr.FreeHurt]: 0.55,
  [Attr.FinalHurtAdd]: 0.45,
  [Attr.FinalFreeHurt]: 0.55,
  [Attr.Miss]: 0.45,
  [Attr.SockBlood]: 0.35,
  [Attr.Speed]: 0.2,
};

/** `bonuses`: what he wears and has learnt adds so much to his own `attributes`, and teaches him these skills. */
export function equippedPower(attributes: StoredAttributes, bonuses: StoredAttributes, skills: readonly number[]): number {
  return Math.floor((fightPower(attributes) + fightPower(bonuses)) * worthOf(bonuses, skills));
}

/** How many times as strong these make somebody, beside what they add: each helps the others. */
export function worthOf(bonuses: StoredAttributes, skills: readonly number[]): number {
  const shares = Object.entries(bonuses).reduce((sum, [type, value]) => sum + (value / 100) * (SHARES[Number(type) as Attr] ?? 0), 0);
  return skills.reduce((worth, skill) => worth * (1 + (SkillEffectLO.get(SkillBaseLO.get(skill)?.skillEffect?.[0] ?? 0)?.worth ?? 0) / 100), 1 + shares / 100);
}
