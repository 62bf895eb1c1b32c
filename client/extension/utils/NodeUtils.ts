import type { Node } from '#engine/Node';
import { Widget } from '#engine/Widget';

export class NodeUtils {
  /** Holds the node at these distances from the edges of its parent. */
  static addWidget(node: Node, top: number, bottom: number, left: number, right: number): Widget {
    return node.addComponent(Widget, { top, bottom, left, right });
  }
}
