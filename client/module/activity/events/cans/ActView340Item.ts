/*
 * Shows one can as whole, afraid or broken, and lets its prize rise when it is hit. setData puts
 * the can at rest and must come before fear or burst, which both read the layer from this.data.
 * The isOpen flag there ties them together: burst sets it, and fear checks it at its start and
 * again at its end.
 */
import type { RewardTriple } from '#client/config/RewardList';
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSpine } from '#client/extension/display/GameSpine';
import { GameSprite } from '#client/extension/display/GameSprite';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child } from '#client/extension/prefab/child';
import { CanConfig, type Act340CanType } from '#client/module/activity/events/cans/layers';
import { Node } from '#engine/Node';
import { stopTweens, tween } from '#engine/tween';

/**
 * RISE is the height the prize climbs to, STAY the seconds it hangs there before fading.
 */
const [RISE, STAY] = [74, 0.7];
/** Seconds until those that were spared fall asleep again. */
const RELIEF = 0.6;

/** A can with a face that fears the ball. */
@RefClass
export class ActView340Item extends BaseComponent<{ layer: Act340CanType; isOpen: boolean }> {
  @child(GameSprite) accessor img_can!: GameSprite;
  @child(GameSpine) accessor spine_burst!: GameSpine;
  @child(Node) accessor gp_reward!: Node;
  @child(GameSprite) accessor img_reward!: GameSprite;
  @child(GameLabel) accessor lb_reward!: GameLabel;

  override setData(data: { layer: Act340CanType; isOpen: boolean }): void {
    super.setData(data);
    const { whole, broken } = CanConfig[data.layer];
    this.img_can.source = data.isOpen ? broken : whole;
    // Tweens left from an earlier use would go on tilting the can or hide a later prize, so they
    // stop before the values are reset.
    stopTweens(this.gp_reward);
    stopTweens(this.img_can.node);
    this.img_can.node.angle = 0;
    this.gp_reward.active = this.spine_burst.node.active = false;
  }

  /** A ball is in the air, and nobody knows whom it will hit. */
  fear(): void {
    if (this.data.isOpen) return;
    const { whole, afraid } = CanConfig[this.data.layer];
    const { node } = this.img_can;
    this.img_can.source = afraid;
    stopTweens(node);
    const shiver = tween(node).to(0.05, { angle: 3 }).to(0.05, { angle: -3 }).repeat(5);
    // The can may burst during the shiver or the wait, so isOpen is asked again before the whole
    // picture returns.
    tween(node).together(shiver).to(0.05, { angle: 0 }).delay(RELIEF).call(() => void (this.data.isOpen || (this.img_can.source = whole))).start();
  }

  /** The ball has hit it: what was in it rises. */
  burst([type, code, num]: RewardTriple): void {
    // A new object is stored, so the one handed to setData keeps its own isOpen.
    this.data = { ...this.data, isOpen: true };
    this.spine_burst.node.active = true;
    this.spine_burst.playThen(CanConfig[this.data.layer].burst, () => (this.spine_burst.node.active = false));
    this.img_reward.source = EntityDataLoader.Ins.getDataLoaderByTypeCode(type, code)?.icon ?? '';
    this.lb_reward.string = `x${num}`;
    this.gp_reward.active = true;
    // An earlier burst ends transparent and at height RISE, so both are put back first. The prize
    // is then seen for 0.2 + 0.7 + 0.25 = 1.15 seconds.
    this.gp_reward.opacity = 255;
    this.gp_reward.setPosition(0, 0);
    tween(this.gp_reward).to(0.2, { y: RISE }).delay(STAY).to(0.25, { opacity: 0 }).call(() => (this.gp_reward.active = false)).start();
  }
}
