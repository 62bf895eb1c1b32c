import type { Node } from '#engine/Node';
import { Matrix } from 'pixi.js';

/** Leads from places in the world to those in a node; null where the node has no extent. */
export function worldToNode(node: Node): Matrix | null {
  const origin = node.toWorld({ x: 0, y: 0 });
  const right = node.toWorld({ x: 1, y: 0 });
  const up = node.toWorld({ x: 0, y: 1 });
  const matrix = new Matrix(right.x - origin.x, right.y - origin.y, up.x - origin.x, up.y - origin.y, origin.x, origin.y);
  return matrix.a * matrix.d === matrix.b * matrix.c ? null : matrix.invert();
}
