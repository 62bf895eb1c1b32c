import { EAttrType_Battle_Enum as Attr } from '#client/proxy/proto/BattleProto';
import { HeroProfessionType_Hero_Enum as Profession } from '#client/proxy/proto/HeroProto';
import { creepContender, type Contender } from '#client/rules/battle/team';

/** What makes the bosses rage more with each round. */
export const RAGE_SKILL = 1_490_021;
/** They begin gently: with such a part of their strength. */
const GENTLE = 0.2;
/** Nobody brings one down by himself. */
const LIVES = 10_000;

const { Warrior, Enchanter, Assassinator, Pastor, Assistor, Shooter } = Profession;
/** Whom the invader of each weekday can't stand, from Monday on: so each asks for another team. */
const FEARS = [
  [Assassinator, Assistor], [Warrior, Pastor], [Enchanter, Shooter], [Assassinator, Pastor], [Warrior, Assistor], [Enchanter, Pastor],
  [Warrior, Shooter],
] as const;
/** So much harder he is hit by them. */
export const FEARED = 1.5;

export const fearsOn = (weekday: number): readonly Profession[] => FEARS[weekday - 1]!;

/** A boss whom one fights for damage. `life`: what he has left, in the units that players see. */
export function ragingBoss(code: number, level: number, life?: number): Contender {
  const boss = creepContender(code, level);
  const { attributes, skillIds } = boss;
  const changed = { [Attr.Atk]: attributes[Attr.Atk]! * GENTLE, [Attr.Life]: attributes[Attr.Life]! * LIVES };
  return { ...boss, attributes: { ...attributes, ...changed }, skillIds: [...skillIds, RAGE_SKILL], startLife: life };
}
