/*
 * Multiplies a blow by 1 + the buff's share if the target's state fits, as it is before this blow
 * takes life.
 */
import { EBuffType_Battle_Enum as Kind } from '#client/proxy/proto/BattleProto';
import type { BuffKinds } from '#client/rules/battle/BuffKind';

/**
 * Compared strictly: a target with exactly half its life left gives no bonus.
 */
const WEAKENED_BELOW = 0.5;

/** Buffs that make their bearer strike harder at the right moment. */
export const bladeBuffs: BuffKinds = {
  [Kind.ShaYi]: { striking: (buff, blow) => blow.target.lifeShare < WEAKENED_BELOW && (blow.amount *= 1 + buff.share) },
  [Kind.FirstAttack]: { striking: (buff, blow) => blow.target.lifeShare === 1 && (blow.amount *= 1 + buff.share) },
  [Kind.BreakShield]: { striking: (buff, blow) => blow.target.shield > 0 && (blow.amount *= 1 + buff.share) },
};
