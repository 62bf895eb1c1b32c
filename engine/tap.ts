import type { Node } from '#engine/Node';
import { TouchType, type Touch } from '#engine/Touches';

/**
 * Calls back when the node is pressed and let go inside it. While `wanted` says no, touches go on to what lies below,
 * or to others who wait for taps on the same node. The function given back ends it.
 */
export function onTap(node: Node, action: (touch: Touch) => void, wanted = (): boolean => true): () => void {
  let pressing: Touch | null = null;
  const keep = (touch: Touch): void => {
    if (!wanted()) return;
    touch.keep();
    pressing = node.world?.touches.isMeant(node, touch) ? touch : null;
  };
  const end = (touch: Touch): void => {
    if (touch === pressing && node.reaches(touch)) node.world?.touches.carryOut(node, () => action(touch));
  };
  node.on(TouchType.Start, keep);
  node.on(TouchType.End, end);
  return () => {
    node.off(TouchType.Start, keep);
    node.off(TouchType.End, end);
  };
}
