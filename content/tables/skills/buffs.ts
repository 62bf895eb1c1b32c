/*
 * Offers the vocabulary with which skills write down their buffs. A few small makers fix the kind
 * and return a function for the numbers, and most exports are such functions. The result is a
 * plain Buff object, which `chance` can wrap to add a probability. Shares are percentages and
 * amounts are counts, matching the `{n}` in the buff's words.
 */
import { EAttrType_Battle_Enum, EBuffType_Battle_Enum as Kind } from '#client/proxy/proto/BattleProto';
import { WHOLE_BATTLE, type Buff } from '#content/tables/skills/sketch';

/**
 * For states that are simply there or not: they carry a duration and no strength.
 */
const lasting = (kind: Kind) => (rounds: number): Buff => ({ kind, rounds });
/**
 * `burn(30, 2)` gives share 30 for 2 rounds with 1 stack; a third argument allows more at a time.
 */
const sharing = (kind: Kind) => (share: number, rounds: number, stacks = 1): Buff => ({ kind, share, rounds, stacks });
/**
 * Sets the steady flag and leaves stacks out, so callers cannot ask for several at a time.
 */
const steady = (kind: Kind) => (share: number, rounds: number): Buff => ({ kind, share, rounds, steady: true });
/**
 * Has no rounds, because the effect is over as soon as it has happened.
 */
const atOnce = (kind: Kind) => (amount: number): Buff => ({ kind, amount });

/** `chance(30, stun(1))` */
export function chance(percent: number, buff: Buff): Buff {
  // Works on a copy, so a buff kept in a constant can be reused without the chance. Wrapping twice
  // does not multiply: the outer percentage replaces the inner one.
  return { ...buff, chance: percent };
}

/** Attributes: `more(Atk, 20, 2)`, `less(Speed, 15, 2, 3)` for up to three of them at a time. */
export function more(type: EAttrType_Battle_Enum, share: number, rounds = WHOLE_BATTLE, stacks = 1): Buff {
  // The sum is taken apart again by `attributeWords`. Without rounds the change lasts for the
  // whole battle, so a short one has to say so.
  return { kind: 1000 + type, share, rounds, stacks };
}

export function less(type: EAttrType_Battle_Enum, share: number, rounds = WHOLE_BATTLE, stacks = 1): Buff {
  // The share is given as a positive number; the 2000 alone makes it a loss.
  return { kind: 2000 + type, share, rounds, stacks };
}

// What keeps enemies from acting.
export const stun = lasting(Kind.Benumb);
export const silence = lasting(Kind.Silence);
export const shackle = lasting(Kind.GoldLock);
export const taunt = lasting(Kind.Taunt);
export const charm = lasting(Kind.Charm);
export const freeze = sharing(Kind.Frozen);
export const petrify = steady(Kind.Petrified);

// What costs them life.
export const burn = sharing(Kind.Firing);
/**
 * Counted in percent of maximum life, whereas `burn` counts in percent of attack, so equal shares
 * are not equally strong.
 */
export const poison = sharing(Kind.Posioned);
export const shock = sharing(Kind.StaticEle);
export const doom = sharing(Kind.DeathSign);
export const mark = sharing(Kind.Sign);
export const chain = sharing(Kind.Link);

// What protects.
export const shield = sharing(Kind.Shield);
/**
 * Its share is of maximum life, that of `shield` is of attack.
 */
export const wall = sharing(Kind.Shield2);
export const regrow = sharing(Kind.BloodResume);
export const guard = steady(Kind.Protect);
export const thorns = sharing(Kind.Thorny);
/**
 * The share is the most that a single hit may take of maximum life, so a smaller number protects
 * better.
 */
export const toughSkin = steady(Kind.FreeHurt);
export const firstAid = sharing(Kind.FirstAid);
export const rebirth = (share: number): Buff => ({ kind: Kind.Egg, share, rounds: WHOLE_BATTLE });
export const undying = lasting(Kind.FreeDead);
export const ward = lasting(Kind.Immune);
export const hide = lasting(Kind.Stealth);
export const invincible = lasting(Kind.Invincible);
export const dodgeNormals = lasting(Kind.ImmuneNormalAtk);
export function frostArmor(anger: number, rounds: number): Buff {
  // Uses amount and not share, since the attacker loses points of anger and no percentage.
  return { kind: Kind.FrostArmor, amount: anger, rounds };
}

// What sharpens blows: against the weakened, the unhurt, the shielded.
export const hunter = sharing(Kind.ShaYi);
export const opener = sharing(Kind.FirstAttack);
export const shieldBreaker = sharing(Kind.BreakShield);

// What happens at once.
export const rage = atOnce(Kind.AngerAdd);
export const calm = atOnce(Kind.AngerReducce);
export const dispel = atOnce(Kind.Disperse);
export const cleanse = atOnce(Kind.DebuffsDisperse);
export const steal = atOnce(Kind.ConvertedBuff);
export const prolong = atOnce(Kind.BuffRoundAdd);
export const detonate = (share: number): Buff => ({ kind: Kind.Detonate, share });
/**
 * The share is the life below which the target falls, not a measure of damage.
 */
export const slay = (share: number): Buff => ({ kind: Kind.DirectDeath, share });
