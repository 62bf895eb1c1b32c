import { RefClass } from '#client/extension/basecore/RefDecorator';
import { roundUp } from '#client/rules/battle/arithmetic';
import { BattleAIBaseSkillEffect } from '#client/rules/battle/BattleAIBaseSkillEffect';
import { CURE } from '#client/rules/battle/BattleAIReportHelper';
import type { BattleAISkillEffectData } from '#client/rules/battle/BattleAISkillData';
import type { Outcome } from '#client/rules/battle/blow';
import { rise } from '#client/rules/battle/fall';
import type { Fighter } from '#client/rules/battle/Fighter';
import { heal } from '#client/rules/battle/life';
import { calledId } from '#client/rules/battle/positions';
import { chosen } from '#client/rules/random';

@RefClass
export class CureEffect extends BattleAIBaseSkillEffect {
  override apply(actor: Fighter, target: Fighter, effect: BattleAISkillEffectData): Outcome {
    const { value, status } = this.getNumericalSource(actor, target, effect);
    return { value: heal(target, actor, value), status: status | CURE };
  }
}

/** The actor's image appears beside it, or gets its life back. */
@RefClass
export class CallEffect extends BattleAIBaseSkillEffect {
  override apply(actor: Fighter, target: Fighter, effect: BattleAISkillEffectData): Outcome {
    const called = actor.world.entites.getValue(calledId(actor.entityId));
    if (called) rise(called, actor, called.lifeMax, effect);
    return super.apply(actor, target, effect);
  }
}

/** One beaten ally stands up with a share of its life. */
@RefClass
export class ReviveEffect extends BattleAIBaseSkillEffect {
  override apply(actor: Fighter, target: Fighter, effect: BattleAISkillEffectData): Outcome {
    const beaten = actor.world.heroes.filter((hero) => hero.camp === actor.camp && !hero.standing && !hero.isCalled);
    if (beaten.length) {
      const ally = chosen(beaten, actor.world.random);
      rise(ally, actor, roundUp((ally.lifeMax * effect.coefficient) / 1000), effect);
    }
    return super.apply(actor, target, effect);
  }
}
