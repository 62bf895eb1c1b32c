import { RefClass } from '#client/extension/basecore/RefDecorator';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child } from '#client/extension/prefab/child';
import { easing } from '#engine/easing';
import { Node } from '#engine/Node';
import { stopTweens, tween } from '#engine/tween';

/** One of the five batteries that a stage takes. */
@RefClass
export class HeroTransformBatteryComp extends BaseComponent<{ isFull: boolean }> {
  @child(Node) accessor full!: Node;

  override setData(data: { isFull: boolean }): void {
    super.setData(data);
    stopTweens(this.full);
    this.full.scale = 1;
    this.full.active = data.isFull;
  }

  /** It has just been filled. */
  spark(): void {
    this.full.scale = 0.2;
    tween(this.full).to(0.35, { scale: 1 }, easing.backOut).start();
  }
}
