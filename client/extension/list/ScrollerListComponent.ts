import { RefClass } from '#client/extension/basecore/RefDecorator';
import { BaseList, type Item } from '#client/extension/list/BaseList';
import { Lines } from '#client/extension/list/Lines';
import { easing } from '#engine/easing';
import type { Node } from '#engine/Node';
import { ScrollEvent, ScrollView } from '#engine/ScrollView';

const FRAME = 1 / 60;
/** How long an item takes to appear, and how far it rises meanwhile. */
const ENTRANCE = 0.25;
const RISE = 40;

/**
 * A long list: it has only as many items as fit on screen, and gives them other elements while it scrolls.
 * A list that keeps its place shows new data where it is; one whose items enter again begins at the top.
 */
@RefClass
export class ScrollerListComponent<T = any> extends BaseList<T> {
  /** False lets the items enter one after the other when the next data come. */
  hasPlayAnimation = false;
  /** Frames between one item that enters and the next. */
  delayFrame = 2;
  /** Item n stands at n modulo the length, so that scrolling on moves only those that have left the screen. */
  #ring: (Item<T> | null)[] = [];
  readonly #lines = new Lines();
  /** Seconds since the items began to enter, and the one that entered first. */
  #entering = Infinity;
  #firstEntering = 0;

  get scrollerView(): ScrollView {
    return this.scrollView!;
  }

  /** The position after the last item on screen. */
  get endShowIndex(): number {
    const { offset, node } = this.scrollerView;
    const end = this.#lines.horizontal ? offset.x + node.width : offset.y + node.height;
    return Math.min(this.elements.length, (this.#lines.lineAt(end - 1) + 1) * this.#lines.perLine);
  }

  replaceAll(elements: readonly T[]): void {
    this.dataProvider = elements;
  }

  updateItem(index: number, element: T): void {
    this.replace(index, element);
    const item = this.#itemAt(index);
    if (item) this.draw(item, index);
  }

  getItemByIndex(index: number): Node | null {
    return this.#itemAt(index)?.node ?? null;
  }

  scrollToIndex(index: number, seconds = 0): void {
    const start = this.#lines.startOf(index);
    this.scrollerView.scrollTo(start, start, seconds);
  }

  /** Lays the items out again after a change of the template, the layout or the size. */
  updateLayout(): void {
    const { node, content, scrollerView } = this;
    const lines = this.#lines;
    lines.measure(this.layout, this.item, node);
    const length = lines.length(this.elements.length);
    scrollerView.horizontal = lines.horizontal;
    scrollerView.vertical = !lines.horizontal;
    content.setAnchor(lines.horizontal ? 0 : 0.5, lines.horizontal ? 0.5 : 1);
    content.setSize(lines.horizontal ? length : node.width, lines.horizontal ? node.height : length);
    this.#fitRing();
    const { offset } = scrollerView;
    if (!scrollerView.isMoving) scrollerView.scrollTo(offset.x, offset.y);
    this.#show();
    for (const item of this.#ring) if (item) this.#place(item);
  }

  protected override redraw(): void {
    if (!this.hasPlayAnimation && this.elements.length) {
      this.hasPlayAnimation = true;
      this.#entering = 0;
      this.scrollerView.scrollToStart();
    }
    for (const item of this.#ring) if (item) item.index = -1;
    this.updateLayout();
  }

  protected override onLoad(): void {
    super.onLoad();
    // The lines do its work; it only says how.
    if (this.layout) this.layout.enabled = false;
  }

  protected override onEnable(): void {
    this.node.on(ScrollEvent.Scrolling, this.#show, this);
    this.node.on('size-changed', this.updateLayout, this);
    this.updateLayout();
  }

  protected override onDisable(): void {
    this.node.off(ScrollEvent.Scrolling, this.#show, this);
    this.node.off('size-changed', this.updateLayout, this);
  }

  protected override update(seconds: number): void {
    if (this.#entering === Infinity) return;
    this.#entering += seconds;
    if (this.#entered(Infinity) === 1) this.#entering = Infinity;
    for (const item of this.#ring) if (item) this.#place(item);
  }

  #fitRing(): void {
    const size = this.#lines.visible * this.#lines.perLine;
    if (size === this.#ring.length) return;
    for (const item of this.#ring) if (item) this.giveBack(item);
    this.#ring = new Array<null>(size).fill(null);
  }

  /** Gives the elements that came into sight the items of those that left it. */
  #show(): void {
    const ring = this.#ring;
    const { offset } = this.scrollerView;
    const { perLine, horizontal, visible } = this.#lines;
    const lastLine = Math.ceil(this.elements.length / perLine) - visible;
    const line = Math.max(0, Math.min(lastLine, this.#lines.lineAt(horizontal ? offset.x : offset.y)));
    const first = line * perLine;
    if (this.#entering === 0) this.#firstEntering = first;
    for (let index = first; index < first + ring.length; index++) {
      const slot = index % ring.length;
      const item = ring[slot];
      if (item?.index === index && index < this.elements.length) continue;
      if (index < this.elements.length) {
        const next = (ring[slot] = item ?? this.take());
        this.draw(next, index);
        this.#place(next);
      } else if (item) {
        this.giveBack(item);
        ring[slot] = null;
      }
    }
  }

  #place({ node, index }: Item<T>): void {
    this.#lines.place(node, index, this.content, this.item);
    const shown = this.#entered(index);
    node.opacity = this.item.opacity * shown;
    if (shown < 1) node.y -= RISE * (1 - shown);
  }

  /** How far the item has entered, from 0 to 1. */
  #entered(index: number): number {
    const order = Math.min(this.#ring.length, Math.max(0, index - this.#firstEntering));
    const part = (this.#entering - order * this.delayFrame * FRAME) / ENTRANCE;
    return easing.cubicOut(Math.min(1, Math.max(0, part)));
  }

  #itemAt(index: number): Item<T> | null {
    const item = this.#ring[index % this.#ring.length];
    return item?.index === index ? item : null;
  }
}
