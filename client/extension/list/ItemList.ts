/*
 * Shows an array as rows that an `ItemListStore` keeps by index. `init` must run first, since it
 * creates the store that the `dataProvider` setter uses. New data keep the rows whose index still
 * exists, park the others, and then `#draw` fills the rows, over several frames if the number of
 * new ones is limited.
 */
import type { BaseItemRender } from '#client/extension/list/BaseItemRender';
import { ItemListStore, ItemListStoreEvent } from '#client/extension/list/ItemListStore';
import { Layout } from '#engine/Layout';
import type { Node } from '#engine/Node';
import { clone } from '#prefab/instantiate';

import { Timer } from '#client/extension/time/Timer';
/** A list that is no component: `new ItemList<Mail>()`, then `init` with the node of the rows and their class. */
export class ItemList<T = any> {
  #content!: Node;
  #store!: ItemListStore<BaseItemRender<T>>;
  #elements: readonly T[] = [];
  readonly #timer = new Timer();

  /** The node's child "item" is the template of a row, its `Layout` places them. */
  init(content: Node, render: new () => BaseItemRender<T>, oneFrameCreatedCount = 0): void {
    const template = content.getChildByName('item')!;
    template.removeFromParent();
    this.#content = content;
    this.#store = new ItemListStore(render);
    this.#store.oneFrameCreatedCount = oneFrameCreatedCount;
    // Runs inside `getFromPool`, so a new row has its node before `#draw` touches it.
    this.#store.addListener(ItemListStoreEvent.itemRootInitDone, (_type, [row]) => {
      row.root = clone(template);
      content.addChild(row.root);
    }, this);
  }

  get dataProvider(): readonly T[] {
    return this.#elements;
  }

  set dataProvider(elements: readonly T[]) {
    this.#elements = elements;
    this.#store.markAllUnuse();
    elements.forEach((_element, index) => this.#store.getById(index));
    // Taken before recycling, which drops the parked rows from the map and sets their index to -1;
    // these are hidden below.
    const before = [...this.#store.usedStroe.values()];
    this.#store.recycleUnuse();
    for (const row of before) row.root.active = row.index >= 0;
    this.#draw(0);
  }

  #draw(from: number): void {
    this.#timer.stop();
    if (!this.#content.isValid) return;
    const { usedStroe, oneFrameCreatedCount } = this.#store;
    // Rows from the pool count too. With 3 in use, a limit of 2 and 6 elements, `most` is 5:
    // indexes 0 to 4 are drawn now, 5 in the next frame.
    const most = usedStroe.size + (oneFrameCreatedCount || Infinity);
    for (let index = from; index < this.#elements.length; index++) {
      if (usedStroe.size === most && !usedStroe.has(index)) {
        this.#timer.nextFrame(() => this.#draw(index));
        break;
      }
      const row = this.#store.getFromPool(index);
      row.index = index;
      // Undoes the far-off position that parking gave the row.
      row.x = 0;
      row.root.active = true;
      row.data = this.#elements[index]!;
    }
    this.#content.getComponent(Layout)?.updateLayout();
  }
}
