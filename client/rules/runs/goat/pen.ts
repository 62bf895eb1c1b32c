import type { Point } from '#client/rules/runs/goat/PathFindingManager';
import Matter, { type Body } from 'matter-js';

/** So long a line may be. */
export const INK = 900;
/** Shorter pieces only cost time. */
const PIECE = 22;

const isIn = (solids: readonly Body[], place: Point): boolean => solids.some(({ vertices }) => Matter.Vertices.contains(vertices, place));

/**
 * What of a finger's way becomes a line: it begins where it leaves what is solid, ends where it meets that again, or where
 * the ink is used up.
 */
export function drawable(way: readonly Point[], solids: readonly Body[]): Point[] {
  const line: Point[] = [];
  let ink = INK;
  for (const place of way) {
    const last = line.at(-1);
    if (!last) {
      if (!isIn(solids, place)) line.push(place);
      continue;
    }
    const [dx, dy] = [place.x - last.x, place.y - last.y];
    const length = Math.sqrt(dx * dx + dy * dy);
    if (length < PIECE) continue;
    // A quick finger leaves gaps, in which something may stand.
    const pieces = Math.ceil(length / PIECE);
    for (let piece = 1; piece <= pieces; piece++) {
      const next = { x: last.x + (dx * piece) / pieces, y: last.y + (dy * piece) / pieces };
      ink -= length / pieces;
      if (ink < 0 || isIn(solids, next)) return line;
      line.push(next);
    }
  }
  return line;
}
