import type { Drawing } from '#engine/Drawing';
import type { Node } from '#engine/Node';

const SHADE = '#140E38';
const ALPHA = 0.62;
const RADIUS = 26;
const STEPS = 6;

type Hole = { x: number; y: number; width: number; height: number };

/** Shades the whole node but for a hole with round corners. */
export function drawShell(drawing: Drawing, { left, right, top, bottom }: Node, hole: Hole): void {
  const rim = around(hole);
  const [start] = rim;
  drawing.clear();
  // One outline that runs around the screen, then to the hole and back around it.
  const screen = [[left, top], [right, top], [right, bottom], [left, bottom], [left, top]] as const;
  drawing.area([...screen, ...rim, start!], SHADE, ALPHA);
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
