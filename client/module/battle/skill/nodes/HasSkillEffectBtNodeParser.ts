/*
 * Answers a condition of the tree by comparing a list of effect ids with the steps of the skill;
 * one match is enough.
 */
import type { BattleStage } from '#client/core/behavior_tree/BattleStage';
import { parserOf } from '#client/core/behavior_tree/BehaviorTreeParserFactory';
import { ConditionBtNodeParser } from '#client/core/behavior_tree/ConditionBtNodeParser';
import { BehaviorTreeUtils } from '#client/module/battle/skill/BehaviorTreeUtils';
import { HasSkillEffectVo } from '#client/module/battle/skill/records';

/** Holds when one of the effects happened at all. */
@parserOf(HasSkillEffectVo)
export class HasSkillEffectBtNodeParser extends ConditionBtNodeParser<HasSkillEffectVo, BattleStage> {
  protected override doCondition(): boolean {
    // Steps with effectId 0 are left out before the ids are compared, so they can't fulfil the
    // condition whatever the list holds.
    return this._data.skillEffect.split(',').some((id) =>
      this._skillVoList.some((step) => step.effectId !== 0 && BehaviorTreeUtils.isEffectIDEnabled(this.blackboard, step, id))
    );
  }
}
