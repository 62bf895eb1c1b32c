/** One colour, or a gradient from top to bottom. */
export type Fill = string | readonly [string, string];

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

export function gradient(fill: Fill): { def: string; paint: string } {
  if (typeof fill === 'string') return { def: '', paint: fill };
  const [top, bottom] = fill;
  const id = `v${top}${bottom}`.replace(/[^\w]/g, '_');
  return {
    def: `<linearGradient id="${id}" x1="0" y1="0" x2="0" y2="1">${stops([0, top], [1, bottom])}</linearGradient>`,
    paint: `url(#${id})`,
  };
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
  scaleX?: number;
  /** Degrees, clockwise. */
  turn?: number;
  opacity?: number;
}

export function group(body: string, { x = 0, y = 0, scale = 1, scaleX = 1, turn = 0, opacity = 1 }: Place): string {
  const place = svg`translate(${x} ${y}) rotate(${turn}) scale(${scale * scaleX} ${scale})`;
  return `<g transform="${place}" opacity="${opacity}">${body}</g>`;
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
export function star(x: number, y: number, radius: number, points: number, inner: number): string {
  const corners = Array.from({ length: points * 2 }, (_, i) => {
    const angle = (i / points) * Math.PI - Math.PI / 2;
    const reach = i % 2 ? radius * inner : radius;
    return svg`${x + Math.cos(angle) * reach} ${y + Math.sin(angle) * reach}`;
  });
  return `M${corners.join('L')}Z`;
}
