/*
 * Makes the acting fighter play an action, with the speed, reset and mixing time of the record.
 */
import { ActionBtNodeParser } from '#client/core/behavior_tree/ActionBtNodeParser';
import type { BattleStage } from '#client/core/behavior_tree/BattleStage';
import { parserOf } from '#client/core/behavior_tree/BehaviorTreeParserFactory';
import { PlayActionBtNodeVo } from '#client/module/battle/skill/records';

@parserOf(PlayActionBtNodeVo)
export class PlayActionBtNodeParser extends ActionBtNodeParser<PlayActionBtNodeVo, BattleStage> {
  protected override doActionOnce(): void {
    const { Action, TimeScale, IsReset, Mix } = this._data;
    const actor = this._skillVoList[0]?.sourceId;
    // The actor is the source of the first step; without steps, or with source 0, nothing is
    // played.
    if (actor) this.blackboard?.playAction(actor, Action, TimeScale, IsReset, Mix);
  }
}
