import { RefClass } from '#client/extension/basecore/RefDecorator';
import { ListEvent } from '#client/extension/list/ListEvent';
import { ListView } from '#client/extension/list/ListView';
import '#client/extension/list/TabBarItemComponent';
import type { TabRecord } from '#client/extension/list/TabRecord';

type OnSelect<R extends TabRecord> = (index: number, record: R | undefined) => unknown;

/** A row of tabs of which at most one is selected. Its child "item" is the template of a tab. */
@RefClass
export class TabBarComponent<R extends TabRecord = any> extends ListView<R> {
  /** The index that no tab has. */
  static readonly NONE = -1;

  override itemComponentName = 'TabBarItemComponent';
  /** The index of the selected tab. */
  currentIndex = TabBarComponent.NONE;
  /** A tap on the selected tab leaves none selected. */
  canDisselect = false;
  onItemSelectCallback: OnSelect<R> | null = null;

  get data(): readonly R[] {
    return this.dataProvider;
  }

  setData(records: readonly R[]): void {
    const marked = records.find(({ isSelected }) => isSelected);
    if (marked && this.currentIndex === TabBarComponent.NONE) this.currentIndex = marked.index;
    this.#select(records);
  }

  /** Selects a tab and tells the screen, or `then` in its place; with false nobody is told. */
  setIndex(index: number, then?: OnSelect<R> | boolean | null): void {
    this.currentIndex = index;
    this.#select(this.data);
    if (then === false) return;
    const tell = typeof then === 'function' ? then : this.onItemSelectCallback;
    tell?.(index, this.data.find((record) => record.index === index));
  }

  protected override onLoad(): void {
    super.onLoad();
    this.node.on(ListEvent.ListItemTouched, this.#tapped, this);
  }

  #tapped(index: number, selected: boolean): void {
    if (!this.enabled) return;
    if (selected) this.setIndex(index);
    else if (this.canDisselect) this.setIndex(TabBarComponent.NONE);
  }

  #select(records: readonly R[]): void {
    for (const record of records) record.isSelected = record.index === this.currentIndex;
    this.dataProvider = records;
  }
}
