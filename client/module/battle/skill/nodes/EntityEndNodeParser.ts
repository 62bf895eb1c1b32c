/*
 * Ends an entity's action on the stage, finishes the count of hits and hands over an empty focus
 * list.
 */
import { ActionBtNodeParser } from '#client/core/behavior_tree/ActionBtNodeParser';
import type { BattleStage } from '#client/core/behavior_tree/BattleStage';
import { parserOf } from '#client/core/behavior_tree/BehaviorTreeParserFactory';
import { List } from '#client/extension/basecore/List';
import { EntityEndBtNodeVo } from '#client/module/battle/skill/records';

const NOBODY = new List<number>();

@parserOf(EntityEndBtNodeVo)
export class EntityEndNodeParser extends ActionBtNodeParser<EntityEndBtNodeVo, BattleStage> {
  protected override doActionOnce(): void {
    // An entityID of 0 gives way to the source of the first step, and without steps 0 is passed
    // on.
    this.blackboard?.onEnitityEndAction(this._data.entityID || (this._skillVoList[0]?.sourceId ?? 0));
    this.blackboard?.finishRecordHit();
    this.blackboard?.focusEntites(NOBODY);
  }
}
