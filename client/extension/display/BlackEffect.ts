import { Mathf } from '#client/extension/basecore/Mathf';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { setBrightness } from '#engine/tones';

/** While it is enabled, its node and what lies in it are darkened. */
@RefClass
export class BlackEffect extends BaseComponent {
  private _blackFactor = 0.4;

  /** 0 leaves the colours as they are, 1 is black. */
  get blackFactor(): number {
    return this._blackFactor;
  }

  set blackFactor(factor: number) {
    this._blackFactor = Mathf.clamp(factor, 0, 1);
    if (this.enabled && this.node.activeInTree) setBrightness(this.node, 1 - this._blackFactor);
  }

  protected override onEnable(): void {
    setBrightness(this.node, 1 - this._blackFactor);
  }

  protected override onDisable(): void {
    setBrightness(this.node, 1);
  }
}
