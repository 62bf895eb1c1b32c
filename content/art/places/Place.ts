import { group } from '#content/art/draw/shapes';
import type { Picture } from '#content/art/draw/Picture';

/** Where a screen is. All is drawn for a screen of 720 × 1280; the two grounds reach 160 further above and below. */
export interface Place {
  /** Behind everything. */
  far: string;
  mid: string;
  /** Hangs from the upper edge of the screen, however high it is. */
  top?: Edge;
  /** Stands on its lower edge. */
  foot?: Edge;
}

interface Edge {
  height: number;
  body: string;
}

export const [WIDTH, HEIGHT] = [720, 1280];
/** How far the grounds reach beyond it at both ends. */
export const MORE = 160;

const ground = (body: string, density: number): Picture =>
  ({ width: WIDTH, height: HEIGHT + MORE * 2, density, body: group(body, { y: MORE }) });

export function picturesOf({ far, mid, top, foot }: Place): Record<string, Picture> {
  return {
    far: ground(far, 1),
    mid: ground(mid, 1.25),
    ...(top && { top: { width: WIDTH, height: top.height, density: 1.5, body: top.body } }),
    ...(foot && { foot: { width: WIDTH, height: foot.height, density: 1.5, body: group(foot.body, { y: foot.height - HEIGHT }) } }),
  };
}
