/*
 * Shows the banner of a skill for the fighter who uses it, then reports the skill and its targets
 * to the stage. The banner is a pooled effect that gets its model, picture, duration and direction
 * before it is shown and played.
 */
import { ActionBtNodeParser } from '#client/core/behavior_tree/ActionBtNodeParser';
import type { BattleStage } from '#client/core/behavior_tree/BattleStage';
import { parserOf } from '#client/core/behavior_tree/BehaviorTreeParserFactory';
import { PoolMgr } from '#client/extension/pool/PoolMgr';
import { bannerPlace } from '#client/module/battle/scene/bannerLine';
import { BehaviorTreeUtils } from '#client/module/battle/skill/BehaviorTreeUtils';
import { PlayYellSkillBtNodeVo } from '#client/module/battle/skill/records';
import { WAY, YellSkillEffect } from '#client/module/battle/skill/YellSkillEffect';
import { EffectLayerBtType } from '#client/rules/battle/EffectLayerBtType';
import { lookOf } from '#client/rules/battle/look';

@parserOf(PlayYellSkillBtNodeVo)
export class PlayYellSkillBtNodeParser extends ActionBtNodeParser<PlayYellSkillBtNodeVo, BattleStage> {
  protected override doActionOnce(): void {
    const board = this.blackboard;
    // Without steps both ids are 0, and it depends on the stage whether an entity is found for
    // that.
    const { sourceId = 0, skillId = 0 } = this._skillVoList[0] ?? {};
    const actor = board?.getEntityData(sourceId);
    if (!board?.effectMgr || !actor) return;
    const effect = PoolMgr.Ins.impl(YellSkillEffect);
    effect.model = actor.model;
    effect.heroBust = lookOf(actor.code, actor.dermaCode)?.avatarFull ?? '';
    effect.skillId = skillId;
    effect.duration = this._data.Seconds;
    effect.timeScale = board.getTimeScale();
    effect.direction = BehaviorTreeUtils.directionOf(board, sourceId);
    // Place and scale depend on the direction, which therefore has to be set first.
    const { x, y, scale } = bannerPlace(board.battleData.posConfigType, effect.direction);
    effect.scale = scale;
    // It is put WAY units behind its place, seen in its direction: to the left for 1, to the right
    // for -1.
    board.effectMgr.show(effect, board.getLayer(EffectLayerBtType.Msg), x - WAY * effect.direction, y);
    effect.play();
    // The list has one id per step, so an entity hit twice is in it twice.
    board.yellSkill(sourceId, skillId, this._skillVoList.map(({ entityId }) => entityId));
  }
}
