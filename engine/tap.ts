import type { Node } from '#engine/Node';
import { TouchType, type Touch } from '#engine/Touches';

/**
 * Calls back when the node is pressed and let go inside it. While `wanted` says no, touches go on to what lies below.
 * The function given back ends it.
 */
export function onTap(node: Node, action: (touch: Touch) => void, wanted = (): boolean => true): () => void {
  const keep = (touch: Touch): void => {
    if (wanted()) touch.keep();
  };
  const end = (touch: Touch): void => {
    if (node.reaches(touch)) action(touch);
  };
  node.on(TouchType.Start, keep);
  node.on(TouchType.End, end);
  return () => {
    node.off(TouchType.Start, keep);
    node.off(TouchType.End, end);
  };
}
