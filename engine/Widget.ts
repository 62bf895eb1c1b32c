import { Component } from '#engine/Component';
import type { Node } from '#engine/Node';
import { screen } from '#engine/screen';
import { component } from '#prefab/instantiate';

declare module '#prefab/vocabulary' {
  interface PrefabComponents {
    Widget: Widget;
  }
}

/** Pins a node to the edges of its parent; two opposite edges stretch it. */
@component
export class Widget extends Component {
  left?: number;
  right?: number;
  top?: number;
  bottom?: number;
  /** Distance of the middles. */
  centerX?: number;
  centerY?: number;
  /** Stays clear of what the device itself covers at the top and bottom of the screen. */
  inSight = false;
  #parent: Node | null = null;

  protected override onEnable(): void {
    this.#parent = this.node.parent;
    this.#parent?.on('size-changed', this.align, this);
    this.node.on('size-changed', this.align, this);
    this.align();
  }

  protected override onDisable(): void {
    this.#parent?.off('size-changed', this.align, this);
    this.node.off('size-changed', this.align, this);
  }

  align(): void {
    const { node, left, right, centerX, centerY } = this;
    const top = this.inSight && this.top !== undefined ? this.top + screen.safeTop : this.top;
    const bottom = this.inSight && this.bottom !== undefined ? this.bottom + screen.safeBottom : this.bottom;
    const { parent } = node;
    if (!parent) return;
    if (left !== undefined && right !== undefined) node.width = parent.width - left - right;
    if (top !== undefined && bottom !== undefined) node.height = parent.height - top - bottom;
    // Edges of the node from its own anchor, as they lie in the parent.
    const [ownLeft, ownRight] = [node.left * Math.abs(node.scaleX), node.right * Math.abs(node.scaleX)];
    const [ownBottom, ownTop] = [node.bottom * Math.abs(node.scaleY), node.top * Math.abs(node.scaleY)];
    if (left !== undefined) node.x = parent.left + left - ownLeft;
    else if (right !== undefined) node.x = parent.right - right - ownRight;
    else if (centerX !== undefined) node.x = (parent.left + parent.right - ownLeft - ownRight) / 2 + centerX;
    if (top !== undefined) node.y = parent.top - top - ownTop;
    else if (bottom !== undefined) node.y = parent.bottom + bottom - ownBottom;
    else if (centerY !== undefined) node.y = (parent.bottom + parent.top - ownBottom - ownTop) / 2 + centerY;
  }
}
