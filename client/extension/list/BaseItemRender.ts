/*
 * Holds one element and its node; assigning `data` calls `onDataChanged` at once, even for the
 * same value, while `x` needs `root` set before.
 */
import { BaseLog } from '#client/extension/log/BaseLog';
import type { Node } from '#engine/Node';

/** A row of an `ItemList`. */
export class BaseItemRender<T = any> extends BaseLog {
  root!: Node;
  index = -1;
  #data!: T;

  get data(): T {
    return this.#data;
  }

  set data(data: T) {
    this.#data = data;
    this.onDataChanged();
  }

  get x(): number {
    return this.root.x;
  }

  set x(x: number) {
    this.root.x = x;
  }

  /** Subclasses draw here. */
  onDataChanged(): void {}
}
