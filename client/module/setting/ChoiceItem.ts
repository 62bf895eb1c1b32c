import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { onTap } from '#engine/tap';

/** A row that one taps to choose it. It draws itself anew in the frame after its data came. */
export abstract class ChoiceItem<Data> extends BaseComponent<Data> {
  #isDirty = false;

  protected abstract show(data: Data): void;
  abstract _onClick(): void;

  override setData(data: Data): void {
    super.setData(data);
    this.#isDirty = true;
  }

  protected override onEnable(): void {
    this.needs.add(onTap(this.node, () => this._onClick()));
  }

  protected override update(): void {
    if (!this.#isDirty) return;
    this.#isDirty = false;
    this.show(this.data);
  }
}
