/*
 * Plays a node's sound and camera shake once, then shows its effect on the actor, on each matching
 * target, or at one point between the targets. The choice of place leads to a position, which goes
 * through addHitEffect to addEffect, where an effect is fetched by name, set up and put on its
 * layer. Positions are borrowed from PosUtils: whoever obtains one gives it back after the effect
 * has been placed.
 */
import { ActionBtNodeParser } from '#client/core/behavior_tree/ActionBtNodeParser';
import type { BattleStage } from '#client/core/behavior_tree/BattleStage';
import { parserOf } from '#client/core/behavior_tree/BehaviorTreeParserFactory';
import type { DirectionType } from '#client/core/behavior_tree/enums';
import { PosUtils, type Position } from '#client/core/utils/PosUtils';
import { BattleEffectPool } from '#client/module/battle/skill/BattleEffectPool';
import { BehaviorTreeUtils } from '#client/module/battle/skill/BehaviorTreeUtils';
import { EffectActionBtNodeVo, EffectPlaceBtType } from '#client/module/battle/skill/records';
import type { SpineEffect } from '#client/module/battle/skill/SpineEffect';
import type { BattleResVo } from '#client/rules/battle/BattleResVo';

/** Shows an effect where somebody stands. */
@parserOf(EffectActionBtNodeVo)
export class EffectActionBtNodeParser<Vo extends EffectActionBtNodeVo = EffectActionBtNodeVo> extends ActionBtNodeParser<Vo, BattleStage> {
  protected override doActionOnce(): void {
    const { Place } = this._data;
    this.playSound();
    // One effect in all for AmongTargets and for Actor, but one per matching step otherwise, so an
    // entity with two such steps gets two.
    if (Place === EffectPlaceBtType.AmongTargets) this.#showAmongTargets();
    else if (Place === EffectPlaceBtType.Actor) this.#showAt(this._skillVoList[0]?.sourceId);
    else for (const step of this._skillVoList) if (this.isMeant(step)) this.#showAt(step.entityId);
  }

  /**
   * The shake belongs to it as well, so a subclass that overrides it takes over both.
   */
  protected playSound(): void {
    const { Sound, Shake } = this._data;
    if (Sound) this.blackboard?.playSound(Sound);
    if (Shake) this.blackboard?.shakeCamera(0.25, Shake, 3, 0);
  }

  protected isMeant(step: BattleResVo): boolean {
    return BehaviorTreeUtils.isEffectIDEnabled(this.blackboard, step, this._data.AffectId);
  }

  /** Without a name it is the effect of the record. */
  protected addHitEffect(position: Position, direction: DirectionType, rotation: number, name?: string): void {
    this.addEffect(name || this._data.Effect, position, direction, rotation, false);
  }

  /** Null when it is over already. */
  protected addEffect(
    name: string,
    { x, y }: Position,
    direction: DirectionType,
    rotation: number,
    loop: boolean,
  ): SpineEffect | null {
    // Checked before an effect is fetched, so that none is taken without a manager to show it.
    const manager = this.blackboard?.effectMgr;
    if (!name || !manager) return null;
    const effect = BattleEffectPool.Ins.impl(name);
    effect.timeScale = this.blackboard!.getTimeScale();
    effect.direction = direction;
    effect.scale = this._data.Scale;
    // The angle turns with the direction: a rotation of 30 becomes -30 for a direction of -1,
    // which mirrors the tilt.
    effect.node.angle = rotation * direction;
    manager.show(effect, this.blackboard!.getLayer(this._data.Layer), x, y);
    effect.play(loop);
    // Read after play, because an effect that has no manager by then must not be held or changed
    // by the caller.
    return effect.manager ? effect : null;
  }

  /** Where an effect of this record lies on a fighter; the caller gives the position back. */
  protected placeOn(entityId: number, offset = this._data.EffectOffset): Position {
    // Callers must have made sure that there is a blackboard.
    const board = this.blackboard!;
    const position = board.getEntityPos(entityId);
    const scale = board.getEnitiyScale(entityId);
    // With an offset of (10, 55), scale 2 and direction -1 the position moves by -20 and 110.
    position.x += offset.x * scale * BehaviorTreeUtils.directionOf(board, entityId);
    position.y += offset.y * scale;
    return position;
  }

  #showAt(entityId: number | undefined): void {
    // An id of 0 counts as nobody, just like a missing one.
    if (!entityId || !this.blackboard) return;
    const position = this.placeOn(entityId);
    this.addHitEffect(position, BehaviorTreeUtils.directionOf(this.blackboard, entityId), this._data.Rotate);
    PosUtils.Ins.recover(position);
  }

  #showAmongTargets(): void {
    const targets = this._skillVoList.filter((step) => this.isMeant(step));
    if (!targets.length || !this.blackboard) return;
    const middle = PosUtils.Ins.implXYZ(0, 0, 0);
    for (const { entityId } of targets) {
      const position = this.placeOn(entityId);
      // Each step adds its share of the average: x of 100 and 300 give 50 + 150 = 200. An entity
      // with two matching steps weighs twice.
      middle.x += position.x / targets.length;
      middle.y += position.y / targets.length;
      PosUtils.Ins.recover(position);
    }
    // One effect can face one way only, so the first target decides.
    this.addHitEffect(middle, BehaviorTreeUtils.directionOf(this.blackboard, targets[0]!.entityId), this._data.Rotate);
    PosUtils.Ins.recover(middle);
  }
}
