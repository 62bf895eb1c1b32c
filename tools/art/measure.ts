/*
 * Finds how much room a drawing takes by reading its SVG text tag by tag, without painting it. A
 * stack of groups carries transform, pen width and clipping down to the shapes, whose bounds are
 * joined into one area. `areaOf` widens that area to whole units and remembers it, so that the
 * sheet and the skeleton, which both ask for it, agree on where a part lies.
 */
import type { Part } from '#content/art/models/Part';
import { Path2D } from '@napi-rs/canvas';

export type Area = [left: number, top: number, width: number, height: number];
/**
 * Takes a point to x' = a * x + c * y + e and y' = b * x + d * y + f, the order that SVG and
 * canvas use.
 */
type Matrix = [a: number, b: number, c: number, d: number, e: number, f: number];

const numbers = (text: string) => (text.match(/-?[\d.]+/g) ?? []).map(Number);

/**
 * A point goes through the second matrix first, then through the first one, as with nested groups.
 */
function times([a, b, c, d, e, f]: Matrix, [g, h, i, j, k, l]: Matrix): Matrix {
  return [a * g + c * h, b * g + d * h, a * i + c * j, b * i + d * j, a * k + c * l + e, b * k + d * l + f];
}

function matrix(transform: string): Matrix {
  let product: Matrix = [1, 0, 0, 1, 0, 0];
  for (const [, kind, values] of transform.matchAll(/(\w+)\(([^)]*)\)/g)) {
    const [x = 0, second, y = 0] = numbers(values!);
    if (kind === 'translate') product = times(product, [1, 0, 0, 1, x, second ?? 0]);
    if (kind === 'scale') product = times(product, [x, 0, 0, second ?? x, 0, 0]);
    if (kind === 'rotate') {
      const [cos, sin, left] = [Math.cos((x * Math.PI) / 180), Math.sin((x * Math.PI) / 180), second ?? 0];
      // Turns about the point (left, y): `rotate(90 10 10)` shifts by 10 - 0 + 10 = 20 and 10 - 10
      // - 0 = 0, so that (10, 0) lands on (20, 10).
      product = times(product, [cos, sin, -sin, cos, left - cos * left + sin * y, y - sin * left - cos * y]);
    }
  }
  return product;
}

function outline(tag: string, of: (name: string) => string): Path2D {
  const value = (name: string) => Number(of(name) || 0);
  if (tag === 'path') return new Path2D(of('d'));
  const shape = new Path2D();
  if (tag === 'rect') shape.rect(value('x'), value('y'), value('width'), value('height'));
  else {
    const [rx, ry] = tag === 'circle' ? [value('r'), value('r')] : [value('rx'), value('ry')];
    shape.ellipse(value('cx'), value('cy'), rx, ry, 0, 0, Math.PI * 2);
  }
  return shape;
}

/** The area that a drawing fills. What is cut off at the rim of something doesn't count. */
export function measure(markup: string): Area {
  const bounds = [Infinity, Infinity, -Infinity, -Infinity];
  const groups: { place: Matrix; line: number; cut: boolean }[] = [{ place: [1, 0, 0, 1, 0, 0], line: 0, cut: false }];
  const drawn = markup.replace(/<(clipPath|filter|linearGradient|radialGradient|defs)\b.*?<\/\1>/gs, '');
  for (const [tag, closing, name, attributes] of drawn.matchAll(/<(\/?)(\w+)\b([^>]*)>/g)) {
    // Takes off the top group whatever the tag is called, so shapes have to close themselves with
    // `/>`.
    if (closing) {
      groups.pop();
      continue;
    }
    // The name must follow a space or the start, or `width` would be found in `stroke-width`.
    const of = (attribute: string) => new RegExp(`(?:^|\\s)${attribute}="([^"]*)"`).exec(attributes!)?.[1] ?? '';
    const above = groups.at(-1)!;
    const place = of('transform') ? times(above.place, matrix(of('transform'))) : above.place;
    const line = of('stroke') === 'none' ? 0 : Number(of('stroke-width') || above.line);
    const cut = above.cut || attributes!.includes('clip-path');
    if (name === 'g') {
      if (!tag.endsWith('/>')) groups.push({ place, line, cut });
      continue;
    }
    if (cut) continue;
    const [a, b, c, d, e, f] = place;
    const [left, top, right, bottom] = outline(name!, of).transform({ a, b, c, d, e, f }).computeTightBounds();
    // An empty outline measures as zeros and would pull the area towards the origin.
    if (right < left || (left === 0 && right === 0 && top === 0 && bottom === 0)) continue;
    // The bounds are those of the bare path, so half the pen is added, at the larger scale of the
    // two axes: a pen of 4 under `scale(2)` reaches 4.
    const reach = (line / 2) * Math.max(Math.hypot(a, b), Math.hypot(c, d));
    bounds[0] = Math.min(bounds[0]!, left - reach);
    bounds[1] = Math.min(bounds[1]!, top - reach);
    bounds[2] = Math.max(bounds[2]!, right + reach);
    bounds[3] = Math.max(bounds[3]!, bottom + reach);
  }
  const [left, top, right, bottom] = bounds as Area;
  // Without any shape the bounds are still infinite and the wrong way round.
  return right < left ? [0, 0, 0, 0] : [left, top, right - left, bottom - top];
}

/**
 * Keyed by the part object itself, so a body must not change once it has been measured.
 */
const areas = new WeakMap<Part, Area>();

/** The room that a part needs, in whole units. */
export function areaOf(part: Part): Area {
  let area = part.area ?? areas.get(part);
  if (!area) {
    const [x, y, width, height] = measure(part.body);
    // Leaves a unit to spare on each side: -2.5 to 2.5 becomes -4 to 4. An empty body gets 2 by 2,
    // never zero.
    const [left, top] = [Math.floor(x) - 1, Math.floor(y) - 1];
    area = [left, top, Math.ceil(x + width) + 1 - left, Math.ceil(y + height) + 1 - top];
    areas.set(part, area);
  }
  return area;
}
