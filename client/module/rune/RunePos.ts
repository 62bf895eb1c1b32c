import type { Point } from '#engine/Node';

/** Where the slots of the rune board are, by their numbers. */
export const RunePos_Index: Readonly<Record<number, Point>> = Object.fromEntries([
  [-233, 175], [-132, 175], [-182.5, 85], [-233, -5], [-182.5, -95], [-233, -185], [-132, -185], [-182.5, -275], [-81.5, -275],
  [3, 175], [-47.5, 85], [53.5, 85], [-98, -5], [3, -5], [104, -5], [-47.5, -95], [53.5, -95], [3, -185],
  [131, 175], [232, 175], [181.5, 85], [232, -5], [181.5, -95], [131, -185], [232, -185], [80.5, -275], [181.5, -275],
].map(([x, y], index) => [index + 1, { x: x!, y: y! }]));
