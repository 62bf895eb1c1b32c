import { Mathf } from '#client/extension/basecore/Mathf';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { optionalChild } from '#client/extension/prefab/child';
import { Node } from '#engine/Node';

/** A bar that fills from the left: its child "bar" grows to the width of the node. */
@RefClass
export class commonProgressBar extends BaseComponent {
  @optionalChild(Node) accessor bar: Node | null = null;
  #curValue = 0;
  #maxValue = 1;

  init(curValue: number, maxValue: number): void {
    this.#curValue = curValue;
    this.#maxValue = maxValue;
    this.#draw();
  }

  get curValue(): number {
    return this.#curValue;
  }

  set curValue(value: number) {
    this.init(value, this.#maxValue);
  }

  get maxValue(): number {
    return this.#maxValue;
  }

  set maxValue(value: number) {
    this.init(this.#curValue, value);
  }

  get totalLength(): number {
    return this.node.width;
  }

  protected override onEnable(): void {
    this.needs.on(this.node, 'size-changed', this.#draw);
    this.#draw();
  }

  #draw(): void {
    const { bar, node } = this;
    if (!bar) return;
    const part = this.#maxValue > 0 ? Mathf.clamp(this.#curValue / this.#maxValue, 0, 1) : 0;
    bar.active = part > 0;
    // Shorter than high it would lose its round ends.
    bar.width = Math.max(bar.height, node.width * part);
  }
}
