/*
 * Lines up a node's active children edge to edge, inside its padding. Events from the node only
 * mark the layout as dirty, and `lateUpdate` then places everything once, however many changes a
 * frame brought; `updateLayout` does it at once. Rows and the lines of a grid share `#lineUp` for
 * the horizontal part. As y points up, columns and grids start at the top edge and count
 * downwards.
 */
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
  /** Where a row, a column or a line of the grid stands that leaves room. */
  align: 'start' | 'center' | 'end' = 'start';
  /** From the other end: right to left, or bottom to top. */
  reverse = false;
  /** The node takes the size that its children need. */
  fit = false;
  #dirty = true;

  protected override onEnable(): void {
    this.node.on('children-changed', this.#change, this);
    this.node.on('size-changed', this.#change, this);
    // Changes were not heard while it was disabled, so the children are placed anew here.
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
    // Has to come last: with `fit`, placing sets the node's own size, which calls `#change` and
    // would otherwise ask for another round.
    this.#dirty = false;
  }

  #change(): void {
    this.#dirty = true;
  }

  #placeRow(children: Node[]): void {
    // Before lining up, because a new width also moves the node's left edge unless the anchor is
    // at 0.
    if (this.fit) this.node.width = this.#lengthOf(children) + this.paddingLeft + this.paddingRight;
    this.#lineUp(this.reverse ? [...children].reverse() : children);
  }

  #placeColumn(children: Node[]): void {
    const needed = sum(children, height) + this.gapY * Math.max(0, children.length - 1);
    if (this.fit) this.node.height = needed + this.paddingTop + this.paddingBottom;
    // In a node 100 high with its anchor in the middle, two children of 20 with a gap of 10 need
    // 50. Centred, they leave 25 above, so y starts at 50 - 25 = 25.
    let y = this.node.top - this.paddingTop - this.#lead(this.node.height - this.paddingTop - this.paddingBottom - needed);
    for (const child of this.reverse ? [...children].reverse() : children) {
      // `child.top` is the way from the child's anchor to its upper edge, so children with
      // different anchors still line up by their edges.
      child.y = y - child.top * Math.abs(child.scaleY);
      y -= height(child) + this.gapY;
    }
  }

  #placeGrid(children: Node[]): void {
    let y = this.node.top - this.paddingTop;
    for (const line of this.#linesOf(children)) {
      this.#lineUp(line);
      for (const child of line) child.y = y - child.top * Math.abs(child.scaleY);
      // The tallest child sets the height of the line; the others hang from the same upper edge.
      y -= Math.max(...line.map(height)) + this.gapY;
    }
    if (!this.fit) return;
    const before = this.node.top;
    // After the last line y has gone one gap too far: two lines of 20 with a gap of 5 bring it
    // down by 50, but need 45.
    const needed = before - y - (children.length ? this.gapY : 0) + this.paddingBottom;
    if (needed === this.node.height) return;
    // With the anchor in the middle, growing from 40 to 60 lifts the top from 20 to 30, so the
    // children go up by 10.
    this.node.height = needed;
    // The children were placed from the former upper edge.
    for (const child of children) child.y += this.node.top - before;
  }

  #linesOf(children: Node[]): Node[][] {
    // The small extra keeps rounding errors from pushing a child that just fits into the next
    // line.
    const room = this.node.width - this.paddingLeft - this.paddingRight + 0.01;
    const lines: Node[][] = [];
    for (const child of children) {
      const line = lines.at(-1);
      // A child wider than the room still gets a line of its own, so no line is ever empty.
      if (line && this.#lengthOf([...line, child]) <= room) line.push(child);
      else lines.push([child]);
    }
    return lines;
  }

  #lineUp(children: Node[]): void {
    const room = this.node.width - this.paddingLeft - this.paddingRight;
    let x = this.node.left + this.paddingLeft + this.#lead(room - this.#lengthOf(children));
    for (const child of children) {
      child.x = x - child.left * Math.abs(child.scaleX);
      x += width(child) + this.gapX;
    }
  }

  #lengthOf(children: Node[]): number {
    return sum(children, width) + this.gapX * Math.max(0, children.length - 1);
  }

  /**
   * If the children need more than there is, `room` is negative: centred, they stick out equally
   * on both sides; at the end, they stick out at the start.
   */
  #lead(room: number): number {
    if (this.align === 'start') return 0;
    return this.align === 'center' ? room / 2 : room;
  }
}

/**
 * A negative scale mirrors a node but takes up just as much room, hence the absolute value.
 */
const width = (node: Node): number => node.width * Math.abs(node.scaleX);
const height = (node: Node): number => node.height * Math.abs(node.scaleY);
const sum = (nodes: Node[], size: (node: Node) => number): number => nodes.reduce((total, node) => total + size(node), 0);
