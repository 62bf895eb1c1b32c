import { jump } from '#client/extension/moments/jump';
import { easing } from '#engine/easing';
import type { Node } from '#engine/Node';
import { tween, type Tween } from '#engine/tween';

const SECONDS = 0.5;
const counting = new WeakMap<Node, Tween<Node>>();

/** A number runs from the old value to the new one and stands there with a hop. */
export function countUp(label: { node: Node; string: string }, from: number, to: number, write: (value: number) => string = String): void {
  const { node } = label;
  counting.get(node)?.stop();
  if (from === to || !node.activeInTree) return void (label.string = write(to));
  const run = tween(node)
    .drive(SECONDS, (part) => (label.string = write(part < 1 ? Math.round(from + (to - from) * part) : to)), easing.cubicOut)
    .call(() => jump(node, 1.08))
    .start();
  counting.set(node, run);
}
