import { box, path, svg, type Fill } from '#content/art/draw/shapes';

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
}

/** The raised plate with outline, lower edge and light rim that panels, buttons and tiles are made of. */
export function plate({ width, height, radius, fill, line, border, edge, shine }: Plate, x = 0, y = 0): string {
  const top = height - (edge?.depth ?? 0);
  const inner = Math.max(0, radius - border);
  return (
    (edge ? box(x, y + edge.depth, width, top, radius, edge.color) : '') +
    box(x, y, width, top, radius, line) +
    box(x + border, y + border, width - border * 2, top - border * 2, inner, fill) +
    (shine ? rim(x + border, y + border, width - border * 2, inner, shine.depth, shine.color ?? '#fff', shine.opacity) : '')
  );
}

function rim(x: number, y: number, width: number, radius: number, depth: number, color: string, opacity: number): string {
  const right = x + width;
  const arc = svg`A${radius} ${radius} 0 0`;
  const outer = svg`M${x} ${y + radius}${arc} 1 ${x + radius} ${y}H${right - radius}${arc} 1 ${right} ${y + radius}`;
  const low = y + depth;
  const back = svg`V${low + radius}${arc} 0 ${right - radius} ${low}H${x + radius}${arc} 0 ${x} ${low + radius}Z`;
  return path(outer + back, color, `opacity="${opacity}"`);
}
