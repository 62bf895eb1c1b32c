import type { Layout } from '#engine/Layout';
import type { Node } from '#engine/Node';

/** Where the items of a long list lie: in lines of equal size, one after the other along the way it scrolls. */
export class Lines {
  horizontal = false;
  perLine = 1;
  /** Lines that can show at the same time. */
  visible = 1;
  #lead = 0;
  #trail = 0;
  #step = 1;
  #gap = 0;
  #across = 0;
  #margin = 0;

  measure(layout: Layout | null, item: Node, view: Node): void {
    const { type = 'column', gapX = 0, gapY = 0, paddingLeft = 0, paddingRight = 0, paddingTop = 0, paddingBottom = 0 } = layout ?? {};
    const width = item.width * Math.abs(item.scaleX) + gapX;
    const height = item.height * Math.abs(item.scaleY) + gapY;
    this.horizontal = type === 'row';
    this.#step = Math.max(1, this.horizontal ? width : height);
    this.#gap = this.horizontal ? gapX : gapY;
    [this.#lead, this.#trail] = this.horizontal ? [paddingLeft, paddingRight] : [paddingTop, paddingBottom];
    this.#across = width;
    this.#margin = paddingLeft;
    const room = view.width - paddingLeft - paddingRight + gapX;
    this.perLine = type === 'grid' ? Math.max(1, Math.floor((room + 0.01) / width)) : 1;
    this.visible = Math.ceil((this.horizontal ? view.width : view.height) / this.#step) + 1;
  }

  length(count: number): number {
    const lines = Math.ceil(count / this.perLine);
    return this.#lead + this.#trail + Math.max(0, lines * this.#step - this.#gap);
  }

  /** The line that is, or just was, at this distance from the start. */
  lineAt(distance: number): number {
    return Math.floor((distance - this.#lead) / this.#step);
  }

  startOf(index: number): number {
    const line = Math.floor(index / this.perLine);
    return line ? this.#lead + line * this.#step : 0;
  }

  /** The content's anchor is the start of the list, in the middle across. There a single line lies where its template does. */
  place(node: Node, index: number, content: Node, template: Node): void {
    const start = this.#lead + Math.floor(index / this.perLine) * this.#step;
    const x = (from: number): number => content.left + from - node.left * Math.abs(node.scaleX);
    if (this.horizontal) return node.setPosition(x(start), template.y);
    const y = content.top - start - node.top * Math.abs(node.scaleY);
    node.setPosition(this.perLine > 1 ? x(this.#margin + (index % this.perLine) * this.#across) : template.x, y);
  }
}
