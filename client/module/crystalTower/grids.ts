import type { Point } from '#engine/Node';

/** One of the five stands: where it is, whose it is, where its crystal floats, and what of it answers to a finger. */
export type Grid = { readonly x: number; readonly y: number; readonly quality: number; readonly reward: Point; readonly polygon: readonly Point[] };

const grid = (x: number, y: number, quality: number, [rewardX, rewardY]: [number, number], corners: [number, number][]): Grid => ({
  x,
  y,
  quality,
  reward: { x: rewardX, y: rewardY },
  polygon: corners.map(([left, up]) => ({ x: left, y: up })),
});

/** In the order in which they are drawn: those in front lie over the others. */
export const GRIDS: readonly Grid[] = [
  grid(-244, 65, 1, [-22, 41], [[78, 115], [-102, 78], [-110, -22], [-67, -115], [111, 32], [111, 45]]),
  grid(-180, -28, 2, [1.5, 28.5], [[43, 138.5], [-132, 4], [-132, -24.5], [-49.3, -94], [59.8, -138.5], [131, 74.5], [131, 89.5], [130.5, 90.5]]),
  grid(242, 67, 5, [15.5, 57.5], [[-77, 115], [-110, 45], [-110, 26], [65, -116], [109, -17], [104, 77]]),
  grid(178, -27, 4, [-14.5, 24.5], [[-46, 138], [-130, 90], [-130, 70], [-56, -140], [130, -18], [130, 4]]),
  grid(1, -58, 3, [-9, 9], [[-54, 122], [-125, -86], [0, -124], [125, -86], [54, 122]]),
];

/** Whether a point lies in a polygon; corners and edges belong to it. */
export function rayCasting({ x, y }: Point, polygon: readonly Point[]): boolean {
  let isInside = false;
  for (let i = 0; i < polygon.length; i++) {
    const [end, start] = [polygon[i]!, polygon.at(i - 1)!];
    if ((x === end.x && y === end.y) || (x === start.x && y === start.y)) return true;
    if (end.y < y === start.y < y) continue;
    const crossing = start.x + ((y - start.y) * (end.x - start.x)) / (end.y - start.y);
    if (crossing === x) return true;
    if (crossing > x) isInside = !isInside;
  }
  return isInside;
}
