/*
 * Moves the acting fighter along a curve, either up to his targets or back to his initial place.
 * doActionOnce works out both ends and starts the motion; from then on the shared onUpdate
 * advances it and writes its position to the stage until it is complete.
 */
import { ActionBtNodeParser } from '#client/core/behavior_tree/ActionBtNodeParser';
import type { BattleStage } from '#client/core/behavior_tree/BattleStage';
import { parserOf } from '#client/core/behavior_tree/BehaviorTreeParserFactory';
import { BezierMotion } from '#client/core/behavior_tree/motion/BezierMotion';
import type { BaseActionBtNodeVo } from '#client/core/behavior_tree/records';
import { PosUtils } from '#client/core/utils/PosUtils';
import { BehaviorTreeUtils } from '#client/module/battle/skill/BehaviorTreeUtils';
import { MoveBackBtNodeVo, MoveToBtNodeVo } from '#client/module/battle/skill/records';

/** Of a fighter of usual size: a larger one is met earlier. */
const HALF_WIDTH = 45;

/** Leads whoever uses the skill to another place. */
abstract class MovingBtNodeParser<Vo extends BaseActionBtNodeVo> extends ActionBtNodeParser<Vo, BattleStage> {
  protected readonly motion = new BezierMotion();

  protected get actor(): number {
    return this._skillVoList[0]?.sourceId ?? 0;
  }

  protected override onUpdate(seconds: number): void {
    // The motion is advanced before its position is read, so the step that completes it still puts
    // the fighter at the end. Without an actor nobody is moved, but the base class gets its update
    // in either case.
    if (this.actor && !this.motion.isComplete) {
      this.motion.update(seconds);
      this.blackboard?.setEntityPos(this.actor, this.motion.position.x, this.motion.position.y);
    }
    super.onUpdate(seconds);
  }
}

/** To the nearest of those whom the skill hits, at the height of their middle, and before nobody's face. */
@parserOf(MoveToBtNodeVo)
export class MoveToBtNodeParser extends MovingBtNodeParser<MoveToBtNodeVo> {
  protected override doActionOnce(): void {
    const { actor, blackboard, motion } = this;
    const { Gap, Height, Duration, AffectId } = this._data;
    const targets = this._skillVoList.filter((step) => BehaviorTreeUtils.isEffectIDEnabled(blackboard, step, AffectId));
    if (!blackboard || !targets.length) return;
    const from = blackboard.getEntityPos(actor);
    const to = PosUtils.Ins.impl(from);
    const ahead = BehaviorTreeUtils.directionOf(blackboard, actor);
    // Starts at the far end of the direction, so that the first target replaces it whatever its
    // place.
    to.x = Infinity * ahead;
    to.y = 0;
    for (const { entityId } of targets) {
      const place = blackboard.getEntityPos(entityId);
      // With Gap 110 and ahead 1, a target at 500 of scale 1 is met at 390, one of scale 2 at 345.
      // Looking the other way, the gap is added instead.
      const before = place.x - (Gap + HALF_WIDTH * (blackboard.getEnitiyScale(entityId) - 1)) * ahead;
      // Of several stops the one reached first counts: 490 and 390 give 390 when ahead is 1.
      to.x = ahead > 0 ? Math.min(to.x, before) : Math.max(to.x, before);
      to.y += place.y / targets.length;
      PosUtils.Ins.recover(place);
    }
    // Asked after the loop, since it needs the finished average height and the nearest stop.
    to.x = blackboard.roomFor(actor, to.x, to.y);
    motion.height = Height;
    motion.start(from, to, Duration);
    // Both go back to the pool here and mustn't be read afterwards.
    PosUtils.Ins.recover(from);
    PosUtils.Ins.recover(to);
  }
}

@parserOf(MoveBackBtNodeVo)
export class MoveBackBtNodeParser extends MovingBtNodeParser<MoveBackBtNodeVo> {
  protected override doActionOnce(): void {
    const { actor, blackboard, motion } = this;
    if (!actor || !blackboard) return;
    const from = blackboard.getEntityPos(actor);
    const to = blackboard.getEntityInitPos(actor);
    // A distance of 750 at speed 1500 takes 0.5 seconds. The node and the motion get the same
    // duration, so neither outlasts the other.
    this._duration = Math.hypot(to.x - from.x, to.y - from.y) / this._data.Speed;
    motion.start(from, to, this._duration);
    PosUtils.Ins.recover(from);
    PosUtils.Ins.recover(to);
  }
}
