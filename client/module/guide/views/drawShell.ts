import type { Drawing } from '#engine/Drawing';
import type { Node } from '#engine/Node';

const SHADE = '#140E38';
const ALPHA = 0.62;
const RADIUS = 26;
const STEPS = 6;

/** Between the hole and the edge of the screen. */
const RIM = 1;

type Sides = Pick<Node, 'left' | 'right' | 'top' | 'bottom'>;
type Hole = { x: number; y: number; width: number; height: number };

/** Shades the whole node but for a hole with round corners. */
export function drawShell(drawing: Drawing, { left, right, top, bottom }: Sides, hole: Hole): void {
  const rim = around(within({ left, right, top, bottom }, hole));
  const [start] = rim;
  drawing.clear();
  // One outline that runs around the screen, then to the hole and back around it.
  const screen = [[left, top], [right, top], [right, bottom], [left, bottom], [left, top]] as const;
  drawing.area([...screen, ...rim, start!], SHADE, ALPHA);
}

/** A hole that reaches over the edge would turn the outline inside out. */
function within({ left, right, top, bottom }: Sides, { x, y, width, height }: Hole): Hole {
  const [west, east] = [Math.max(left + RIM, x - width / 2), Math.min(right - RIM, x + width / 2)];
  const [south, north] = [Math.max(bottom + RIM, y - height / 2), Math.min(top - RIM, y + height / 2)];
  return { x: (west + east) / 2, y: (south + north) / 2, width: east - west, height: north - south };
}

/** Counter-clockwise from the upper left corner on, against the direction of the screen's outline. */
function around({ x, y, width, height }: Hole): (readonly [number, number])[] {
  const radius = Math.min(RADIUS, width / 2, height / 2);
  const [dx, dy] = [width / 2 - radius, height / 2 - radius];
  const corners = [[-dx, dy, 90], [-dx, -dy, 180], [dx, -dy, 270], [dx, dy, 0]] as const;
  return corners.flatMap(([cx, cy, from]) => Array.from({ length: STEPS + 1 }, (_, step) => {
    const angle = ((from + (step / STEPS) * 90) * Math.PI) / 180;
    return [x + cx + Math.cos(angle) * radius, y + cy + Math.sin(angle) * radius] as const;
  }));
}
