import { easing } from '#engine/easing';
import type { Node } from '#engine/Node';
import { stopTweens, tween } from '#engine/tween';

const SECONDS = 0.16;

/** A list grows out of the button beside it. */
export function unfold(list: Node): void {
  stopTweens(list);
  Object.assign(list, { scale: 0.6, opacity: 120 });
  tween(list).to(SECONDS, { scale: 1, opacity: 255 }, easing.cubicOut).start();
}
