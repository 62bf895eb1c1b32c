/*
 * Draws item n for element n, in one go or in batches that `update` continues. `#drawn` counts the
 * items that show the present data; new data reset it to 0, and items already there are drawn
 * again instead of being replaced.
 */
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { BaseList, type Item } from '#client/extension/list/BaseList';
import type { Node } from '#engine/Node';

/** A short list: it has an item for every element, in their order. */
@RefClass
export class ListView<T = any> extends BaseList<T> {
  /** How many items it draws in a frame; 0 draws all at once. */
  maxCountPerProcess = 0;
  readonly #items: Item<T>[] = [];
  #drawn = 0;

  set reSetDataProvider(elements: readonly T[]) {
    this.dataProvider = elements;
  }

  getItemByIndex(index: number): Node | null {
    return this.#items[index]?.node ?? null;
  }

  updateOneItem(index: number, element: T): void {
    this.replace(index, element);
    const item = this.#items[index];
    if (item) this.draw(item, index);
  }

  scrollToIndex(index: number, seconds = 0): void {
    const node = this.getItemByIndex(index);
    if (!node) return;
    const { left, top } = this.content;
    // The left and top edges of the item, whatever its anchor and scale.
    const [x, y] = [node.x + node.left * Math.abs(node.scaleX), node.y + node.top * Math.abs(node.scaleY)];
    this.scrollView?.scrollTo(x - left, top - y, seconds);
  }

  protected override redraw(): void {
    while (this.#items.length > this.elements.length) this.giveBack(this.#items.pop()!);
    this.#drawn = 0;
    this.#drawSome();
  }

  protected override update(): void {
    if (this.#drawn < this.elements.length) this.#drawSome();
  }

  #drawSome(): void {
    // With 5 elements and a maximum of 2, the calls end at 2, 4 and 5; a maximum of 0 becomes
    // Infinity.
    const end = Math.min(this.elements.length, this.#drawn + (this.maxCountPerProcess || Infinity));
    for (; this.#drawn < end; this.#drawn++) this.draw(this.#items[this.#drawn] ??= this.take(), this.#drawn);
    this.layout?.updateLayout();
  }
}
