import { RefClass } from '#client/extension/basecore/RefDecorator';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import type { Node } from '#engine/Node';
import { tween, type Tween } from '#engine/tween';

/** While it is enabled, its node swings to and fro, rests, and swings again. What the prefab says holds for good. */
@RefClass
export class ShakeCmp extends BaseComponent {
  /** Degrees to either side. */
  angle = 5;
  /** Seconds for one swing. */
  sTime = 0.1;
  /** Seconds of rest. */
  gapTime = 0.4;
  /** How often it swings to both sides before it rests. */
  loopNum = 3;
  #shaking!: Tween<Node>;

  protected override onLoad(): void {
    const { angle, sTime, gapTime, loopNum } = this;
    const swing = tween(this.node).to(sTime, { angle: -angle }).to(sTime, { angle });
    this.#shaking = swing.repeat(loopNum).delay(gapTime).repeat(Infinity);
  }

  protected override onEnable(): void {
    this.#shaking.start();
  }

  protected override onDisable(): void {
    this.#shaking.stop();
  }
}
