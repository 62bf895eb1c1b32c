import { BattleNumberSource_Battle_Enum as Source, SkillEffectType_Battle_Enum as Kind } from '#client/proxy/proto/BattleProto';
import { self } from '#content/tables/skills/aims';
import type { Aim, Buff, Effect, Look, Skill } from '#content/tables/skills/sketch';

/** Damage from the actor's attack, and from the life that the target has lost. */
export function hit(aim: Aim, share: number, ...buffs: Buff[]): Effect {
  return { kind: Kind.Hurt, aim, source: Source.AtkP, share, buffs };
}

export function tear(aim: Aim, share: number, ...buffs: Buff[]): Effect {
  return { kind: Kind.Hurt, aim, source: Source.TMLife, share, buffs };
}

/** Healing, by the same two measures. */
export function heal(aim: Aim, share: number, ...buffs: Buff[]): Effect {
  return { kind: Kind.Cure, aim, source: Source.AtkP, share, buffs };
}

export function mend(aim: Aim, share: number, ...buffs: Buff[]): Effect {
  return { kind: Kind.Cure, aim, source: Source.TMLife, share, buffs };
}

export function give(aim: Aim, ...buffs: Buff[]): Effect {
  return { kind: Kind.Buff, aim, buffs };
}

/** The actor's image, with a share of its attack and life. */
export function callImage(share: number): Effect {
  return { kind: Kind.Call, aim: self, share, buffs: [] };
}

export function revive(share: number): Effect {
  return { kind: Kind.Revive, aim: self, share, buffs: [] };
}

/** `skill('香蕉', 'banana_yellow', throws('banana'), hit(anyEnemy(1), 100))`: name, sign, look, effects. */
export function skill(name: string, icon: string, ...parts: (Look | Effect)[]): Skill {
  return { name, icon, ...sorted(parts) };
}

/** A skill without a look gets one by what it does. */
export function sorted(parts: readonly (Look | Effect)[]): Pick<Skill, 'look' | 'effects'> {
  const look = parts.find((part) => 'strike' in part);
  return { effects: parts.filter((part) => 'kind' in part), ...(look && { look }) };
}

export function repeated(times: number, repeatedSkill: Skill): Skill {
  return { ...repeatedSkill, times };
}

/** Passive skills act once a round unless they say otherwise. */
export function perRound(count: number, passiveSkill: Skill): Skill {
  return { ...passiveSkill, perRound: count };
}

export function perBattle(count: number, passiveSkill: Skill): Skill {
  return { ...passiveSkill, perBattle: count };
}
