/*
 * Leaves a pooled ghost of the acting fighter on the bottom layer, at the place where he stands at
 * that moment. The ghost takes the stage's time scale and the fighter's direction, is put on show,
 * and then plays the action named in the record.
 */
import { ActionBtNodeParser } from '#client/core/behavior_tree/ActionBtNodeParser';
import type { BattleStage } from '#client/core/behavior_tree/BattleStage';
import { parserOf } from '#client/core/behavior_tree/BehaviorTreeParserFactory';
import { PoolMgr } from '#client/extension/pool/PoolMgr';
import { BehaviorTreeUtils } from '#client/module/battle/skill/BehaviorTreeUtils';
import { GhostEffect } from '#client/module/battle/skill/GhostEffect';
import { LeaveGhostBtNodeVo } from '#client/module/battle/skill/records';
import { EffectLayerBtType } from '#client/rules/battle/EffectLayerBtType';

@parserOf(LeaveGhostBtNodeVo)
export class LeaveGhostBtNodeParser extends ActionBtNodeParser<LeaveGhostBtNodeVo, BattleStage> {
  protected override doActionOnce(): void {
    const board = this.blackboard;
    const actor = board?.getEntityData(this._skillVoList[0]?.sourceId ?? 0);
    // Without a manager or a model nothing is shown. This is settled before the pool is asked, so
    // no ghost is taken in vain.
    if (!board?.effectMgr || !actor?.model) return;
    const ghost = PoolMgr.Ins.impl(GhostEffect);
    ghost.timeScale = board.getTimeScale();
    ghost.direction = BehaviorTreeUtils.directionOf(board, actor.entityId);
    board.effectMgr.show(ghost, board.getLayer(EffectLayerBtType.Bottom), actor.pos.x, actor.pos.y);
    ghost.play(actor, this._data.Action);
  }
}
