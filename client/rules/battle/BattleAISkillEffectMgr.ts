import { SkillEffectType_Battle_Enum as Kind } from '#client/proxy/proto/BattleProto';
import { BattleAIBaseSkillEffect } from '#client/rules/battle/BattleAIBaseSkillEffect';
import { BattleAISkillEffect1 } from '#client/rules/battle/BattleAISkillEffect1';
import { CallEffect, CureEffect, ReviveEffect } from '#client/rules/battle/skillEffects';

const KINDS: Record<Kind, BattleAIBaseSkillEffect> = {
  [Kind.Hurt]: new BattleAISkillEffect1(),
  [Kind.Cure]: new CureEffect(),
  [Kind.Buff]: new BattleAIBaseSkillEffect(),
  [Kind.Call]: new CallEffect(),
  [Kind.Revive]: new ReviveEffect(),
};

export class BattleAISkillEffectMgr {
  /** Throws when no such kind of effect exists. */
  static get(kind: Kind): BattleAIBaseSkillEffect {
    if (!KINDS[kind]) throw new Error(`skill effect kind ${kind} has no behaviour`);
    return KINDS[kind];
  }
}
