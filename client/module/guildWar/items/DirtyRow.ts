import { BaseComponent } from '#client/extension/prefab/BaseComponent';

/** A row that draws itself once for each change of its data, in the next frame. */
export abstract class DirtyRow<Data> extends BaseComponent<Data> {
  #dirty = false;

  override setData(data: Data): void {
    super.setData(data);
    this.#dirty = true;
  }

  protected override update(): void {
    if (!this.#dirty || !this._data) return;
    this.#dirty = false;
    this.redraw(this._data);
  }

  protected abstract redraw(data: Data): void;
}
