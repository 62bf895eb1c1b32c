import { RefClass } from '#client/extension/basecore/RefDecorator';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import type { Node } from '#engine/Node';
import { tween, type Tween } from '#engine/tween';

/** Its node fades in whenever it appears. */
@RefClass
export class UIAnimationAlpha extends BaseComponent {
  seconds = 0.25;
  delay = 0;
  #opacity = 255;
  #tween: Tween<Node> | null = null;

  protected override onEnable(): void {
    this.#opacity = this.node.opacity;
    this.node.opacity = 0;
    this.#tween = tween(this.node).delay(this.delay).to(this.seconds, { opacity: this.#opacity }).start();
  }

  protected override onDisable(): void {
    this.#tween?.stop();
    this.node.opacity = this.#opacity;
  }
}
