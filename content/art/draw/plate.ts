import { box, line as stroke, path, svg, type Fill } from '#content/art/draw/shapes';

export interface Plate {
  width: number;
  height: number;
  radius: number;
  fill: Fill;
  /** Colour and width of the outline. */
  line: string;
  border: number;
  /** The lower edge that makes the plate stand out; part of `height`. */
  edge?: { color: string; depth: number };
  /** The light that falls on the upper rim. */
  shine?: { color?: string; opacity: number; depth: number };
  /** How much the upper half mirrors the sky. */
  gloss?: number;
}

/** The raised plate with outline, lower edge and light that panels, buttons and tiles are pressed out of. */
export function plate({ width, height, radius, fill, line, border, edge, shine, gloss }: Plate, x = 0, y = 0): string {
  const top = height - (edge?.depth ?? 0);
  const inner = Math.max(0, radius - border);
  const within = { x: x + border, y: y + border, width: width - border * 2, height: top - border * 2, radius: inner };
  return (
    (edge ? box(x, y + edge.depth, width, top, radius, edge.color) : '') +
    box(x, y, width, top, radius, line) +
    box(within.x, within.y, within.width, within.height, inner, fill) +
    (gloss ? mirror(within, gloss) : '') +
    (shine ? rim(within, shine) : '')
  );
}

interface Field {
  x: number;
  y: number;
  width: number;
  height: number;
  radius: number;
}

/** Ends in the middle, where a plate is stretched: its rim stays sharp in the corners. */
function mirror({ x, y, width, height, radius }: Field, opacity: number): string {
  const [left, right, top, low] = [x + 3, x + width - 3, y + 3, y + height * 0.5];
  const turn = Math.max(0, radius - 3);
  const shape = svg`M${left} ${low}V${top + turn}Q${left} ${top} ${left + turn} ${top}H${right - turn}Q${right} ${top} ${right} ${top + turn}V${low}Q${x + width / 2} ${low - 3} ${left} ${low}Z`;
  return path(shape, '#fff', `opacity="${opacity}"`);
}

/** A line of light along the upper rim, thinner towards its ends. */
function rim({ x, y, width, radius }: Field, { color = '#fff', opacity, depth }: NonNullable<Plate['shine']>): string {
  const high = y + depth / 2 + 1;
  const [from, to] = [x + radius * 0.72, x + width - radius * 0.72];
  return stroke(svg`M${from} ${high}H${to}`, color, depth, `opacity="${opacity}"`);
}
