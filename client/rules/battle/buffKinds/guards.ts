/*
 * Links protective kinds of buffs to the hooks and flags by which the battle rules know them. A
 * `defending` hook lowers the amount of the blow it is handed, in place, while a `struck` hook
 * answers with the life that was lost. Flags such as `rebirth` do nothing here and are read by
 * other rules.
 */
import { EBuffType_Battle_Enum as Kind, ESkillActionType_Battle_Enum } from '#client/proxy/proto/BattleProto';
import { roundUp } from '#client/rules/battle/arithmetic';
import type { BuffKinds } from '#client/rules/battle/BuffKind';
import { attackShare, drainAnger, mend, wound } from '#client/rules/battle/buffKinds/work';

const FIRST_AID_BELOW = 0.4;

/** Buffs that keep their bearer alive, or make its attackers pay. */
export const guardBuffs: BuffKinds = {
  [Kind.Shield]: { shield: (buff) => roundUp(attackShare(buff)) },
  [Kind.Shield2]: { shield: (buff) => roundUp(buff.bearer.lifeMax * buff.share) },
  [Kind.BloodResume]: { roundEnd: (buff) => mend(buff, attackShare(buff)) },
  [Kind.FreeDead]: { keepsAlive: true },
  [Kind.Egg]: { rebirth: true },
  [Kind.Immune]: { wards: true },
  [Kind.Stealth]: { hides: true },
  [Kind.Invincible]: { defending: (_buff, blow) => (blow.amount = 0) },
  [Kind.ImmuneNormalAtk]: {
    defending: (_buff, blow) => blow.action === ESkillActionType_Battle_Enum.Normal && (blow.amount = 0),
  },
  /** No single blow costs more than a share of its life. */
  [Kind.FreeHurt]: { defending: (buff, blow) => (blow.amount = Math.min(blow.amount, buff.bearer.lifeMax * buff.share)) },
  /** Whoever laid it takes a part of each blow. */
  [Kind.Protect]: {
    // A caster who guards itself or has fallen takes nothing over. Otherwise a share of 0.3 splits
    // a blow of 200 into 140 for the bearer and 60 for the caster.
    defending: (buff, blow) => {
      if (buff.caster === buff.bearer || !buff.caster.alive) return;
      const part = blow.amount * buff.share;
      blow.amount -= part;
      wound(buff, buff.caster, part, blow.attacker);
    },
  },
  [Kind.Thorny]: { struck: (buff, attacker, lost) => wound(buff, attacker, lost * buff.share, buff.bearer) },
  [Kind.FrostArmor]: { struck: (buff, attacker) => drainAnger(buff, attacker, buff.row.value) },
  [Kind.FirstAid]: {
    // Being `spent` keeps the aid from coming twice; the buff stays in the list until
    // `endSpentBuffs` takes it off.
    struck: (buff) => {
      if (buff.spent || !buff.bearer.alive || buff.bearer.lifeShare >= FIRST_AID_BELOW) return;
      buff.spent = true;
      mend(buff, attackShare(buff));
    },
  },
};
