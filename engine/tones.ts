import { ColorMatrixFilter } from 'pixi.js';
import type { Node } from '#engine/Node';

let grey: ColorMatrixFilter | null = null;

/** Takes the colour out of a node and all that lies in it; touches still reach them. */
export function setGrey(node: Node, on: boolean): void {
  if (!grey) {
    // Shadows reach beyond their pictures.
    grey = new ColorMatrixFilter({ resolution: 'inherit', antialias: 'inherit', padding: 10 });
    grey.desaturate();
  }
  const others = [node.view.filters ?? []].flat().filter((filter) => filter !== grey);
  node.view.filters = on ? [...others, grey] : others;
}

/** 1 leaves a node and all that lies in it as they are, 0 makes them black. */
export function setBrightness(node: Node, factor: number): void {
  const level = Math.round(factor * 255);
  node.view.tint = (level << 16) | (level << 8) | level;
}
