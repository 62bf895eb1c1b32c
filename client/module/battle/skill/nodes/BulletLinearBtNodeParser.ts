/*
 * Draws a bullet for each hit while the base class keeps the time of the blows. Both follow the
 * same numbers: a flight starts at its place in the row times the interval and takes FlyTime, and
 * the base waits FlyTime before its first trigger. Flights are launched and moved from the frame
 * hook, and give their effect back on arrival or when the node is cleared.
 */
import { parserOf } from '#client/core/behavior_tree/BehaviorTreeParserFactory';
import { BulletFaceTargetBtType, DirectionType } from '#client/core/behavior_tree/enums';
import { BezierMotion } from '#client/core/behavior_tree/motion/BezierMotion';
import { PosUtils, type Position } from '#client/core/utils/PosUtils';
import { BaseBulletBtNodeParser } from '#client/module/battle/skill/nodes/BaseBulletBtNodeParser';
import { BulletLinearBtNodeVo } from '#client/module/battle/skill/records';
import type { SpineEffect } from '#client/module/battle/skill/SpineEffect';
import type { BattleResVo } from '#client/rules/battle/BattleResVo';

/** From where it falls, above its target. */
const SKY = { x: 90, y: 520 };

/**
 * The motion is used again from flight to flight; effect is null before the launch, after landing,
 * and when nothing could be shown.
 */
type Flight = { motion: BezierMotion; effect: SpineEffect | null; launched: boolean };

/** Something flies to each whom it hits, and strikes on arrival. */
@parserOf(BulletLinearBtNodeVo)
export class BulletLinearBtNodeParser extends BaseBulletBtNodeParser<BulletLinearBtNodeVo> {
  /** One for each hit; they stay for the next use. */
  readonly #flights: Flight[] = [];
  #passed = 0;

  /**
   * With FlyTime 0.4 and three hits one by one, 0.1 apart, bullets start at 0, 0.1 and 0.2, and
   * the blows are due at 0.4, 0.5 and 0.6.
   */
  protected override get flyTime(): number {
    return this._data.FlyTime;
  }

  protected override doActionOnce(): void {
    // Comes first because it fills hits, whose number decides how many flights are needed.
    super.doActionOnce();
    this.#passed = 0;
    while (this.#flights.length < this.hits.length) {
      this.#flights.push({ motion: new BezierMotion(), effect: null, launched: false });
    }
    for (const flight of this.#flights) flight.launched = false;
  }

  protected override onUpdateHitDataHandler(seconds: number): void {
    const { OneByOne, TriggerInterval } = this._data;
    this.#passed += seconds;
    for (let i = 0; i < this.hits.length; i++) {
      const flight = this.#flights[i]!;
      // A bullet launched in this frame stays at its start until the next one.
      if (flight.launched) this.#fly(flight, seconds);
      else if (this.#passed >= (OneByOne ? i * TriggerInterval : 0)) this.#launch(flight, this.hits[i]!);
    }
  }

  protected override onDestory(): void {
    super.onDestory();
    // Goes through the flights, not the hits, which are already emptied here; bullets still in the
    // air are taken away, too.
    for (const flight of this.#flights) this.#land(flight);
  }

  #launch(flight: Flight, step: BattleResVo): void {
    // Set before the check for a blackboard, so each flight is tried just once.
    flight.launched = true;
    if (!this.blackboard) return;
    const { Bow, FlyTime, Bullet, LaunchSound } = this._data;
    const to = this.placeOn(step.entityId);
    const from = this.#startOf(step, to);
    flight.motion.height = Bow;
    flight.motion.start(from, to, FlyTime);
    const direction = to.x < from.x ? DirectionType.Back : DirectionType.Front;
    // A bullet named by the step itself goes before the one in the node's data.
    flight.effect = this.addEffect(step.cmdVo?.bulletEffect || Bullet, from, direction, 0, true);
    this.#turn(flight);
    if (LaunchSound) this.blackboard.playSound(LaunchSound);
    PosUtils.Ins.recover(from);
    PosUtils.Ins.recover(to);
  }

  #startOf({ sourceId }: BattleResVo, to: Position): Position {
    if (!this._data.FromSky) return this.placeOn(sourceId, this._data.Start);
    const from = PosUtils.Ins.impl(to);
    // A target at x 250 is struck from 160, one at -250 from -160: the bullet starts nearer to the
    // middle. At 0 it falls straight down.
    from.x -= Math.sign(to.x) * SKY.x;
    from.y += SKY.y;
    return from;
  }

  #fly(flight: Flight, seconds: number): void {
    const { motion, effect } = flight;
    // Without an effect nothing moves, but the blow still comes, as the base class times it.
    if (!effect) return;
    motion.update(seconds);
    effect.node.setPosition(motion.position.x, motion.position.y);
    this.#turn(flight);
    if (motion.isComplete) this.#land(flight);
  }

  /** What flies to the left is mirrored, not upside down. */
  #turn({ motion, effect }: Flight): void {
    if (!effect || this._data.FaceTarget !== BulletFaceTargetBtType.Self) return;
    // A flight straight to the left, at 180, comes to a full turn, so the mirrored model lies
    // level.
    effect.node.angle = effect.direction === DirectionType.Front ? motion.angle : motion.angle + 180;
  }

  /**
   * Forgetting the effect makes a second landing harmless: by then the pool may have lent it to
   * somebody else.
   */
  #land(flight: Flight): void {
    if (flight.effect) this.blackboard?.effectMgr?.remove(flight.effect);
    flight.effect = null;
  }
}
