import { easing } from '#engine/easing';
import type { Node } from '#engine/Node';
import { tween, type Tween } from '#engine/tween';

const [UP, DOWN] = [0.07, 0.16];
const jumping = new WeakMap<Node, { rest: { scaleX: number; scaleY: number }; tween: Tween<Node> }>();

/** It has got something: larger for a moment. Jumps that come close after each other become one. */
export function jump(node: Node, size = 1.12): void {
  const former = jumping.get(node);
  former?.tween.stop();
  const rest = former?.rest ?? { scaleX: node.scaleX, scaleY: node.scaleY };
  const high = { scaleX: rest.scaleX * size, scaleY: rest.scaleY * size };
  const hop = tween(node).to(UP, high, easing.quadOut).to(DOWN, rest, easing.backOut).call(() => jumping.delete(node)).start();
  jumping.set(node, { rest, tween: hop });
}
