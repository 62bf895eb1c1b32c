import { Component } from '#engine/Component';
import type { Node } from '#engine/Node';
import { component } from '#prefab/instantiate';

declare module '#prefab/vocabulary' {
  interface PrefabComponents {
    Layout: Layout;
  }
}

/** Puts the active children in a row, a column or a grid, again whenever one of them changes. */
@component
export class Layout extends Component {
  type: 'row' | 'column' | 'grid' = 'column';
  gapX = 0;
  gapY = 0;
  paddingLeft = 0;
  paddingRight = 0;
  paddingTop = 0;
  paddingBottom = 0;
  /** Where a row or column that leaves room stands. */
  align: 'start' | 'center' | 'end' = 'start';
  /** From the other end: right to left, or bottom to top. */
  reverse = false;
  /** The node takes the size that its children need. */
  fit = false;
  #dirty = true;

  protected override onEnable(): void {
    this.node.on('children-changed', this.#change, this);
    this.node.on('size-changed', this.#change, this);
    this.updateLayout();
  }

  protected override onDisable(): void {
    this.node.off('children-changed', this.#change, this);
    this.node.off('size-changed', this.#change, this);
  }

  protected override lateUpdate(): void {
    if (this.#dirty) this.updateLayout();
  }

  updateLayout(): void {
    const children = this.node.children.filter((child) => child.active);
    if (this.type === 'grid') this.#placeGrid(children);
    else if (this.type === 'row') this.#placeRow(children);
    else this.#placeColumn(children);
    this.#dirty = false;
  }

  #change(): void {
    this.#dirty = true;
  }

  #placeRow(children: Node[]): void {
    const needed = sum(children, width) + this.gapX * Math.max(0, children.length - 1);
    if (this.fit) this.node.width = needed + this.paddingLeft + this.paddingRight;
    let x = this.node.left + this.paddingLeft + this.#lead(this.node.width - this.paddingLeft - this.paddingRight - needed);
    for (const child of this.reverse ? [...children].reverse() : children) {
      child.x = x - child.left * Math.abs(child.scaleX);
      x += width(child) + this.gapX;
    }
  }

  #placeColumn(children: Node[]): void {
    const needed = sum(children, height) + this.gapY * Math.max(0, children.length - 1);
    if (this.fit) this.node.height = needed + this.paddingTop + this.paddingBottom;
    let y = this.node.top - this.paddingTop - this.#lead(this.node.height - this.paddingTop - this.paddingBottom - needed);
    for (const child of this.reverse ? [...children].reverse() : children) {
      child.y = y - child.top * Math.abs(child.scaleY);
      y -= height(child) + this.gapY;
    }
  }

  #placeGrid(children: Node[]): void {
    const right = this.node.right - this.paddingRight + 0.01;
    let x = this.node.left + this.paddingLeft;
    let y = this.node.top - this.paddingTop;
    let lineHeight = 0;
    for (const child of children) {
      if (x + width(child) > right && lineHeight) {
        x = this.node.left + this.paddingLeft;
        y -= lineHeight + this.gapY;
        lineHeight = 0;
      }
      child.setPosition(x - child.left * Math.abs(child.scaleX), y - child.top * Math.abs(child.scaleY));
      x += width(child) + this.gapX;
      lineHeight = Math.max(lineHeight, height(child));
    }
    if (!this.fit) return;
    const before = this.node.top;
    const needed = before - y + lineHeight + this.paddingBottom;
    if (needed === this.node.height) return;
    this.node.height = needed;
    // The children were placed from the former upper edge.
    for (const child of children) child.y += this.node.top - before;
  }

  #lead(room: number): number {
    if (this.align === 'start' || this.fit) return 0;
    return this.align === 'center' ? room / 2 : room;
  }
}

const width = (node: Node): number => node.width * Math.abs(node.scaleX);
const height = (node: Node): number => node.height * Math.abs(node.scaleY);
const sum = (nodes: Node[], size: (node: Node) => number): number => nodes.reduce((total, node) => total + size(node), 0);
