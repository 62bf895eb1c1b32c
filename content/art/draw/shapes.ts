/** A gradient with its definition, which stands in front of whatever is painted with it. */
export interface Paint {
  def: string;
  paint: string;
}

/** One colour, or two from top to bottom. */
export type Fade = string | readonly [string, string];

/** One colour, a gradient from top to bottom, or what `across` and `radiant` make. */
export type Fill = string | readonly string[] | Paint;

const format = (value: number) => String(Math.round(value * 100) / 100);

/** Joins markup with its numbers rounded, so that equal pictures are equal texts. */
export function svg(parts: TemplateStringsArray, ...values: (string | number)[]): string {
  return parts.reduce((text, part, i) => {
    const value = values[i - 1]!;
    return text + (typeof value === 'number' ? format(value) : value) + part;
  });
}

/** The colours of a gradient, each with its place and opacity. */
export function stops(...colors: [at: number, color: string, opacity?: number][]): string {
  return colors
    .map(([at, color, opacity = 1]) => svg`<stop offset="${at}" stop-color="${color}" stop-opacity="${opacity}"/>`)
    .join('');
}

/** Named by its colours, not by counting: equal pictures are equal texts. */
function blend(kind: 'linear' | 'radial', axis: string, colors: readonly string[]): Paint {
  const id = `${kind[0]}${axis}${colors.join('')}`.replace(/\W/g, '_');
  const steps = colors.map((text, i): [number, string, number] => {
    const [color, opacity = 1, at = i / (colors.length - 1)] = text.split('/');
    return [Number(at), color!, Number(opacity)];
  });
  return { def: `<${kind}Gradient id="${id}" ${axis}>${stops(...steps)}</${kind}Gradient>`, paint: `url(#${id})` };
}

/** A gradient from left to right. A colour may carry its opacity and place: "#fff/0.5/0.3". */
export const across = (...colors: string[]): Paint => blend('linear', 'x1="0" x2="1"', colors);

/** A gradient from the middle to the rim. */
export const radiant = (...colors: string[]): Paint => blend('radial', '', colors);

export function gradient(fill: Fill): Paint {
  if (typeof fill === 'string') return { def: '', paint: fill };
  return 'paint' in fill ? fill : blend('linear', 'x1="0" y1="0" x2="0" y2="1"', fill);
}

export function box(x: number, y: number, width: number, height: number, radius: number, fill: Fill, more = ''): string {
  const { def, paint } = gradient(fill);
  return def + svg`<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${radius}" fill="${paint}" ${more}/>`;
}

export function disc(x: number, y: number, radius: number, fill: Fill, more = ''): string {
  const { def, paint } = gradient(fill);
  return def + svg`<circle cx="${x}" cy="${y}" r="${radius}" fill="${paint}" ${more}/>`;
}

export function oval(x: number, y: number, rx: number, ry: number, fill: Fill, more = ''): string {
  const { def, paint } = gradient(fill);
  return def + svg`<ellipse cx="${x}" cy="${y}" rx="${rx}" ry="${ry}" fill="${paint}" ${more}/>`;
}

export function path(d: string, fill: Fill, more = ''): string {
  const { def, paint } = gradient(fill);
  return `${def}<path d="${d}" fill="${paint}" ${more}/>`;
}

export function line(d: string, color: string, width: number, more = ''): string {
  const stroke = svg`stroke="${color}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"`;
  return `<path d="${d}" fill="none" ${stroke} ${more}/>`;
}

export interface Place {
  x?: number;
  y?: number;
  scale?: number;
  /** On top of `scale`. */
  scaleX?: number;
  scaleY?: number;
  /** Degrees, clockwise. */
  turn?: number;
  opacity?: number;
}

export function group(body: string, { x = 0, y = 0, scale = 1, scaleX = 1, scaleY = 1, turn = 0, opacity = 1 }: Place): string {
  const place = svg`translate(${x} ${y}) rotate(${turn}) scale(${scale * scaleX} ${scale * scaleY})`;
  return `<g transform="${place}" opacity="${opacity}">${body}</g>`;
}

/** Only what lies inside the outline. */
export function within(outline: string, body: string): string {
  const id = `c${outline}`.replace(/\W/g, '_');
  return `<clipPath id="${id}"><path d="${outline}"/></clipPath><g clip-path="url(#${id})">${body}</g>`;
}

/** Draws something for every row of a small table. */
export function each<Row extends [unknown, ...unknown[]]>(
  rows: readonly Readonly<Row>[],
  draw: (...row: Row) => string,
): string {
  return rows.map((row) => draw(...(row as Row))).join('');
}

/** A soft spot of light that fades to nothing at its rim. */
export function glow(x: number, y: number, radius: number, color: string, strength = 1): string {
  const id = `g${color}${strength}`.replace(/[^\w]/g, '_');
  const light = stops([0, color, strength], [0.5, color, strength * 0.45], [1, color, 0]);
  return (
    `<radialGradient id="${id}">${light}</radialGradient>` + svg`<circle cx="${x}" cy="${y}" r="${radius}" fill="url(#${id})"/>`
  );
}

/** A circle that is only a line. */
export function ring(x: number, y: number, radius: number, color: string, width: number, more = ''): string {
  return svg`<circle cx="${x}" cy="${y}" r="${radius}" fill="none" stroke="${color}" stroke-width="${width}" ${more}/>`;
}

/** A round-cornered rectangle that is only a line. */
export function outline(
  x: number,
  y: number,
  width: number,
  height: number,
  radius: number,
  color: string,
  thick: number,
  more = '',
): string {
  return box(x, y, width, height, radius, 'none', svg`stroke="${color}" stroke-width="${thick}" ${more}`);
}

/** The points of a star or, with `inner` = 1, of a regular polygon. */
export function star(x: number, y: number, radius: number, points: number, inner: number, turn = 0): string {
  const corners = Array.from({ length: points * 2 }, (_, i) => {
    const angle = (i / points) * Math.PI - Math.PI / 2 + turn;
    const reach = i % 2 ? radius * inner : radius;
    return svg`${x + Math.cos(angle) * reach} ${y + Math.sin(angle) * reach}`;
  });
  return `M${corners.join('L')}Z`;
}
