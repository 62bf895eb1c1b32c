import { Mathf } from '#client/extension/basecore/Mathf';
import { BattleNumberSource_Battle_Enum, EAttrType_Battle_Enum, ESkillActionType_Battle_Enum } from '#client/proxy/proto/BattleProto';
import { roundUp } from '#client/rules/battle/arithmetic';
import { MISS } from '#client/rules/battle/BattleAIReportHelper';
import type { BattleAISkillEffectData } from '#client/rules/battle/BattleAISkillData';
import { BattleAITriggerMgr } from '#client/rules/battle/BattleAITriggerMgr';
import { BattleEntityType } from '#client/rules/battle/BattleClientDef';
import type { Blow } from '#client/rules/battle/BuffKind';
import type { Fighter } from '#client/rules/battle/Fighter';
import { changeAnger, takeLife } from '#client/rules/battle/life';
import { Moment } from '#client/rules/battle/Moment';

const {
  Atk,
  Defence,
  ArmorBreak,
  Hit,
  Miss,
  Precise,
  Parry,
  ParryCoff,
  Hurt,
  FreeHurt,
  HurtRate2,
  FreeHurtRate2,
  FinalHurtAdd,
  FinalFreeHurt,
  SkillHurt,
  BeSkillHurt,
  SkillHurtAdd,
  SkillHurtFree,
  AngerSkillHurt,
} = EAttrType_Battle_Enum;

/** Nobody dodges or parries everything, and no protection stops more than nine tenths. */
const MOST_EVADED = 0.75;
const LEAST_FACTOR = 0.1;
/** What a parry takes off a blow without any `ParryCoff`. */
const PARRIED = 0.3;
/** Tempers rise: each round adds this share to all blows, so that no battle drags on. */
const FRENZY = 0.15;
const ANGER_WHEN_STRUCK = 10;

/** What an effect did: the amount that really went or came, and `EEffectStatus_Battle_Enum` bits. */
export type Outcome = { value: number; status: number };

export function strike(attacker: Fighter, target: Fighter, effect: BattleAISkillEffectData, { value, status }: Outcome): Outcome {
  const { world } = attacker;
  if (world.happens(Mathf.clamp(target.getAttr(Miss) - attacker.getAttr(Hit), 0, MOST_EVADED))) return { value: 0, status: MISS };

  const blow: Blow = { attacker, target, action: effect.skill.action, amount: value * attackFactor(attacker, target, effect) };
  if (world.happens(Mathf.clamp(target.getAttr(Parry) - attacker.getAttr(Precise), 0, MOST_EVADED))) {
    blow.amount *= Math.max(1 - PARRIED - target.getAttr(ParryCoff), LEAST_FACTOR);
    BattleAITriggerMgr.fire(Moment.Parried, target, attacker);
  }
  for (const buff of attacker.buffs) buff.kind.striking?.(buff, blow);
  for (const buff of target.buffs) buff.kind.defending?.(buff, blow);

  const lost = takeLife(target, attacker, roundUp(blow.amount));
  if (!isTap(attacker)) changeAnger(target, ANGER_WHEN_STRUCK);
  return { value: lost, status };
}

/** The player's taps strike with the very number that he reads, and nobody gets angry at them. */
function isTap(attacker: Fighter): boolean {
  return attacker.entityType === BattleEntityType.TORCH;
}

function attackFactor(attacker: Fighter, target: Fighter, effect: BattleAISkillEffectData): number {
  const { mulDamageConfig, round } = attacker.world;
  const multiple = mulDamageConfig[attacker.entityId] ?? 1;
  if (isTap(attacker)) return multiple;
  let factor = multiple
    * (1 + FRENZY * (round - 1))
    * surplus(attacker, Hurt, target, FreeHurt)
    * surplus(attacker, HurtRate2, target, FreeHurtRate2)
    * surplus(attacker, FinalHurtAdd, target, FinalFreeHurt);
  // Lost life has no armour.
  if (effect.numericalSource === BattleNumberSource_Battle_Enum.AtkP) factor *= armourFactor(attacker, target);
  if (effect.skill.action === ESkillActionType_Battle_Enum.Action) {
    const more = attacker.getAttr(SkillHurt) + attacker.getAttr(SkillHurtAdd) + attacker.getAttr(AngerSkillHurt);
    factor *= Math.max(1 + more + target.getAttr(BeSkillHurt) - target.getAttr(SkillHurtFree), LEAST_FACTOR);
  }
  return factor;
}

function surplus(attacker: Fighter, more: EAttrType_Battle_Enum, target: Fighter, less: EAttrType_Battle_Enum): number {
  return Math.max(1 + attacker.getAttr(more) - target.getAttr(less), LEAST_FACTOR);
}

/** Attack against defence: equal ones leave two thirds of the blow, at every level of the game. */
function armourFactor(attacker: Fighter, target: Fighter): number {
  const attack = attacker.getAttr(Atk);
  const armour = (target.getAttr(Defence) / 2) * Math.max(1 - attacker.getAttr(ArmorBreak), 0);
  return attack > 0 ? attack / (attack + armour) : 0;
}
