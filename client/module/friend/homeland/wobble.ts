import type { Node } from '#engine/Node';
import { stopTweens, tween } from '#engine/tween';

/** Draws the eye: three little turns to and fro, then a rest, again and again. Begun anew, the former one ends. */
export function wobble(node: Node, degrees = 5): void {
  calm(node);
  const sway = tween(node);
  for (let i = 0; i < 3; i++) sway.to(0.1, { angle: degrees }).to(0.1, { angle: -degrees });
  sway.delay(0.4).repeat(Infinity).start();
}

export function calm(node: Node): void {
  stopTweens(node);
  node.angle = 0;
}
