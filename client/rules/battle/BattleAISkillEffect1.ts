import { RefClass } from '#client/extension/basecore/RefDecorator';
import { BattleAIBaseSkillEffect } from '#client/rules/battle/BattleAIBaseSkillEffect';
import type { BattleAISkillEffectData } from '#client/rules/battle/BattleAISkillData';
import { strike, type Outcome } from '#client/rules/battle/blow';
import type { Fighter } from '#client/rules/battle/Fighter';

/** Damage. */
@RefClass
export class BattleAISkillEffect1 extends BattleAIBaseSkillEffect {
  override apply(actor: Fighter, target: Fighter, effect: BattleAISkillEffectData): Outcome {
    return strike(actor, target, effect, this.getNumericalSource(actor, target, effect));
  }
}
