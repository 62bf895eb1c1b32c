import { GREY } from '#engine/grey/GreyPipe';
import type { Node } from '#engine/Node';

/** Takes the colour out of a node and all that lies in it; touches still reach them. */
export function setGrey(node: Node, on: boolean): void {
  if (on) node.view.addEffect(GREY);
  else node.view.removeEffect(GREY);
}

/** 1 leaves a node and all that lies in it as they are, 0 makes them black. */
export function setBrightness(node: Node, factor: number): void {
  const level = Math.round(factor * 255);
  node.view.tint = (level << 16) | (level << 8) | level;
}
