/*
 * Tells the stage that an entity begins its action.
 */
import { ActionBtNodeParser } from '#client/core/behavior_tree/ActionBtNodeParser';
import type { BattleStage } from '#client/core/behavior_tree/BattleStage';
import { parserOf } from '#client/core/behavior_tree/BehaviorTreeParserFactory';
import { EntityStartBtNodeVo } from '#client/module/battle/skill/records';

@parserOf(EntityStartBtNodeVo)
export class EntityStartBtNodeParser extends ActionBtNodeParser<EntityStartBtNodeVo, BattleStage> {
  protected override doActionOnce(): void {
    // The record's own entityID comes first; 0 stands for the source of the first step, or stays 0
    // when there are no steps.
    this.blackboard?.onEnitityBeiginAction(this._data.entityID || (this._skillVoList[0]?.sourceId ?? 0));
  }
}
