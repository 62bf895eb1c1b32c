import { RefClass } from '#client/extension/basecore/RefDecorator';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { setGrey } from '#engine/tones';

/** While it is enabled, its node and what lies in it are grey. */
@RefClass
export class GrayEffect extends BaseComponent {
  protected override onEnable(): void {
    setGrey(this.node, true);
  }

  protected override onDisable(): void {
    setGrey(this.node, false);
  }
}
