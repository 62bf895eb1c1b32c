import { RefClass } from '#client/extension/basecore/RefDecorator';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import type { Node } from '#engine/Node';
import { tween, type Tween } from '#engine/tween';

/** While it is enabled, its node fades out and in again. What the prefab says holds for good. */
@RefClass
export class FadeOutCmp extends BaseComponent {
  /** 0 to 255, where it is faintest. */
  opacity = 5;
  /** Seconds for the way out, and as many for the way back. */
  gapTime = 0.4;
  loop = true;
  /** Without `loop` it fades this many times, and all that as many times again: 3 makes 9. */
  num = 0;
  #fading!: Tween<Node>;

  protected override onLoad(): void {
    const { opacity, gapTime, loop, num } = this;
    this.#fading = tween(this.node).to(gapTime, { opacity }).to(gapTime, { opacity: 255 });
    if (loop) this.#fading.repeat(Infinity);
    else this.#fading.repeat(num).repeat(num);
  }

  protected override onEnable(): void {
    this.#fading.start();
  }

  protected override onDisable(): void {
    this.#fading.stop();
  }
}
