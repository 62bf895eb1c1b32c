import { MaterialEffect } from '#client/pieces/effect/MaterialEffect';
import { worldToNode } from '#engine/material/worldToNode';
import type { Node } from '#engine/Node';

/** Distances from the left, right, top and bottom edge of the node. */
export type Edges = [left: number, right: number, top: number, bottom: number];

/** Its material finds the places of the picture by their place in the world, so it must know where the node is. */
export abstract class PlacedMaterialEffect extends MaterialEffect {
  protected _parentNodes: Node[] = [];

  override redraw(): void {
    super.redraw();
    const { width, height, anchorX, anchorY } = this.node;
    this.push({ nodeSize: [width, height], nodeAnchor: [anchorX, anchorY] });
  }

  protected override pushAll(): void {
    super.pushAll();
    this.#pushPlace();
  }

  protected override onEnable(): void {
    for (let node: Node | null = this.node; node; node = node.parent) this._parentNodes.push(node);
    for (const node of this._parentNodes) node.on('transform-changed', this.#pushPlace, this);
    this.node.on('size-changed', this.redraw, this);
    this.node.on('anchor-changed', this.redraw, this);
    super.onEnable();
  }

  protected override onDisable(): void {
    for (const node of this._parentNodes) node.off('transform-changed', this.#pushPlace, this);
    this._parentNodes = [];
    this.node.off('size-changed', this.redraw, this);
    this.node.off('anchor-changed', this.redraw, this);
    super.onDisable();
  }

  /** Where `edges` leave the node visible: left, right, top and bottom end in parts of its size. */
  protected inside([left, right, top, bottom]: Edges): number[] {
    const { width, height } = this.node;
    return [left / width, 1 - right / width, top / height, 1 - bottom / height];
  }

  /** Pictures that move right and up draw places further left and further down. */
  protected speed({ x, y }: { x: number; y: number }): number[] {
    return [-x / this.node.width, y / this.node.height];
  }

  #pushPlace(): void {
    const matrix = worldToNode(this.node);
    this.push({ useInvertMat: matrix ? 1 : 0, ...(matrix && { worldInvertMat: matrix }) });
  }
}
