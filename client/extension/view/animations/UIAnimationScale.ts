import { RefClass } from '#client/extension/basecore/RefDecorator';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { easing } from '#engine/easing';
import { tween, type Tween } from '#engine/tween';

/** Its node grows to its size whenever it appears. */
@RefClass
export class UIAnimationScale extends BaseComponent {
  seconds = 0.25;
  delay = 0;
  /** Part of the size that it begins with. */
  from = 0;
  #rest = { x: 1, y: 1 };
  #tween: Tween<object> | null = null;

  protected override onEnable(): void {
    this.#rest = { x: this.node.scaleX, y: this.node.scaleY };
    this.#show(0);
    this.#tween = tween<object>(this.node)
      .delay(this.delay)
      .drive(this.seconds, (part) => this.#show(part), easing.backOut)
      .start();
  }

  protected override onDisable(): void {
    this.#tween?.stop();
    this.#show(1);
  }

  #show(part: number): void {
    const size = this.from + (1 - this.from) * part;
    this.node.scaleX = this.#rest.x * size;
    this.node.scaleY = this.#rest.y * size;
  }
}
