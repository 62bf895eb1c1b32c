import { RefClass } from '#client/extension/basecore/RefDecorator';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { easing } from '#engine/easing';
import type { Node } from '#engine/Node';
import { tween, type Tween } from '#engine/tween';

/** Its node comes from aside whenever it appears. */
@RefClass
export class UIAnimationMove extends BaseComponent {
  seconds = 0.5;
  delay = 0;
  /** Where it comes from, as seen from its place. */
  x = 0;
  y = 0;
  #rest = { x: 0, y: 0 };
  #tween: Tween<Node> | null = null;

  protected override onEnable(): void {
    const { node } = this;
    this.#rest = { x: node.x, y: node.y };
    node.setPosition(node.x + this.x, node.y + this.y);
    this.#tween = tween(node).delay(this.delay).to(this.seconds, this.#rest, easing.cubicOut).start();
  }

  protected override onDisable(): void {
    this.#tween?.stop();
    this.node.setPosition(this.#rest.x, this.#rest.y);
  }
}
