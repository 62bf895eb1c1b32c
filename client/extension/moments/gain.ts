import { easing } from '#engine/easing';
import type { Node } from '#engine/Node';
import { stopTweens, tween } from '#engine/tween';

const places = new WeakMap<Node, { x: number; y: number }>();

/** What has been won bursts out where it counts, stands there for a moment and rises away. The label lies unseen at its place. */
export function showGain(label: { node: Node; string: string }, text: string): void {
  const { node } = label;
  if (!places.has(node)) places.set(node, { x: node.x, y: node.y });
  const { x, y } = places.get(node)!;
  label.string = text;
  stopTweens(node);
  Object.assign(node, { x, y: y - 16, scale: 0.3, opacity: 255 });
  tween(node)
    .to(0.1, { scale: 1.25, y }, easing.quadOut)
    .to(0.1, { scale: 1 })
    .delay(0.55)
    .to(0.25, { y: y + 24, opacity: 0 }, easing.quadIn)
    .start();
}
