import { RefClass } from '#client/extension/basecore/RefDecorator';
import { BaseLog } from '#client/extension/log/BaseLog';
import { BattleNumberSource_Battle_Enum, EAttrType_Battle_Enum, EEffectStatus_Battle_Enum } from '#client/proxy/proto/BattleProto';
import { roundUp } from '#client/rules/battle/arithmetic';
import type { BattleAISkillEffectData } from '#client/rules/battle/BattleAISkillData';
import { BattleAIUtils } from '#client/rules/battle/BattleAIUtils';
import type { Outcome } from '#client/rules/battle/blow';
import type { Fighter } from '#client/rules/battle/Fighter';

const { Atk, Life, Crit, CritHurt, CritHurtFree, Tough } = EAttrType_Battle_Enum;

/** Where the number of an effect comes from. */
export type NumberOfEffect = Pick<BattleAISkillEffectData, 'numericalSource' | 'coefficient'>;

/** A kind of skill effect. */
@RefClass
export class BattleAIBaseSkillEffect extends BaseLog {
  /** Does to the target what the effect does. The base kind only carries buffs. */
  apply(_actor: Fighter, _target: Fighter, _effect: BattleAISkillEffectData): Outcome {
    return { value: 0, status: 0 };
  }

  getNumericalSource(actor: Fighter, target: Fighter, { numericalSource, coefficient }: NumberOfEffect): Outcome {
    switch (numericalSource) {
      case BattleNumberSource_Battle_Enum.TMLife: {
        const lost = roundUp(target.getInitAttr(Life) - target.getAttr(Life));
        return { value: roundUp((lost * coefficient) / 1000), status: 0 };
      }
      case BattleNumberSource_Battle_Enum.AtkP: {
        const value = roundUp((actor.getAttr(Atk) * coefficient) / 1000);
        if (!this.isAtkPCrit(actor, target)) return { value, status: 0 };
        return {
          value: roundUp(value * (1 + actor.getAttr(CritHurt) - target.getAttr(CritHurtFree))),
          status: BattleAIUtils.mergeEffectStatus(0, EEffectStatus_Battle_Enum.Crit),
        };
      }
      default:
        return { value: 0, status: 0 };
    }
  }

  isAtkPCrit(actor: Fighter, target: Fighter): boolean {
    return actor.world.happens(actor.getAttr(Crit) - target.getAttr(Tough));
  }
}
