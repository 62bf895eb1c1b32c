/*
 * Pops up a damage number, holds it for half a second and fades it out.
 */
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { easing } from '#engine/easing';
import { stopTweens, tween } from '#engine/tween';

/** The number that a blow leaves beside the boss. */
@RefClass
export class ActView337DamageComp extends BaseComponent<number> {
  override setData(damage: number): void {
    super.setData(damage);
    const { node } = this;
    this.getComponent(GameLabel)!.string = String(damage);
    // A new blow may land before the last number has faded. Without the stop, the old tween would
    // go on changing the scale and opacity that are reset below.
    stopTweens(node);
    Object.assign(node, { active: true, scale: 0.3, opacity: 255 });
    tween(node).to(0.12, { scale: 1.2 }, easing.quadOut).to(0.1, { scale: 1 }).delay(0.5).to(0.2, { opacity: 0 }).start();
  }
}
