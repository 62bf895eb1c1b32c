import { Listener } from '#client/extension/eventListener/Listener';

export enum ItemListStoreEvent {
  /** A renderer was made: the first value. Whoever listens gives it its node. */
  itemRootInitDone,
}

/** What the store hands out. */
export interface StoredRender {
  index: number;
  x: number;
}

/**
 * The renderers of a list by id. In a pass the list first asks by `getById` for those that stay, then parks the others,
 * and takes from the pool what it still lacks.
 */
export class ItemListStore<R extends StoredRender> extends Listener {
  private readonly _useStroe = new Map<number, R>();
  private readonly _useMark = new Set<number>();
  private readonly _cacheStore: R[] = [];
  /** How many renderers may be made in a frame; 0 sets no limit. */
  private _oneFrameCreatedCount = 0;

  constructor(private readonly _itemRender: new () => R) {
    super();
  }

  get usedStroe(): ReadonlyMap<number, R> {
    return this._useStroe;
  }

  get oneFrameCreatedCount(): number {
    return this._oneFrameCreatedCount;
  }

  set oneFrameCreatedCount(count: number) {
    this._oneFrameCreatedCount = count;
  }

  markAllUnuse(): void {
    this._useMark.clear();
  }

  getById(id: number): R | null {
    const render = this._useStroe.get(id);
    if (render) this._useMark.add(id);
    return render ?? null;
  }

  getFromPool(id: number): R {
    const render = this._useStroe.get(id) ?? this._cacheStore.pop() ?? this.make();
    this._useStroe.set(id, render);
    return render;
  }

  recycleUnuse(): void {
    for (const [id, render] of this._useStroe) {
      if (this._useMark.has(id)) continue;
      this._useStroe.delete(id);
      render.x = Number.MAX_VALUE;
      render.index = -1;
      this._cacheStore.push(render);
    }
  }

  private make(): R {
    const render = new this._itemRender();
    this.dispatchEvent(ItemListStoreEvent.itemRootInitDone, render);
    return render;
  }
}
