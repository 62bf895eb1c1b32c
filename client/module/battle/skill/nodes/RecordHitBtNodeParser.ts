/*
 * Switches the stage's count of hits on or off, as the record's flag says.
 */
import { ActionBtNodeParser } from '#client/core/behavior_tree/ActionBtNodeParser';
import type { BattleStage } from '#client/core/behavior_tree/BattleStage';
import { parserOf } from '#client/core/behavior_tree/BehaviorTreeParserFactory';
import { RecordHitBtNodeVo } from '#client/module/battle/skill/records';

/** Begins or ends the count of a skill's hits. */
@parserOf(RecordHitBtNodeVo)
export class RecordHitBtNodeParser extends ActionBtNodeParser<RecordHitBtNodeVo, BattleStage> {
  protected override doActionOnce(): void {
    const first = this._skillVoList[0];
    // Ending needs no step, so a count can be finished even when the skill has none. Starting
    // needs a source other than 0.
    if (!this._data.IsRecord) this.blackboard?.finishRecordHit();
    else if (first?.sourceId) this.blackboard?.startRecordHit(first.sourceId, first.skillId);
  }
}
