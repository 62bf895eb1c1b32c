import { RefClass } from '#client/extension/basecore/RefDecorator';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { UIUtils } from '#client/extension/utils/UIUtils';
import type { Node } from '#engine/Node';
import type { Tween } from '#engine/tween';

/** Moves the scene on its node as if the camera moved. */
@RefClass
export class CameraController extends BaseComponent {
  #shaking: Tween<Node> | null = null;

  /** A shake during another is left out: the scene would not come back to its place. */
  shakeCamera(seconds: number, distance: number, times: number, lastDistance: number): void {
    if (!this.#shaking?.isRunning) this.#shaking = UIUtils.shake(this.node, seconds, distance, times, lastDistance).start();
  }
}
