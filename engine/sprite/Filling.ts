import { Mesh, MeshGeometry, type Texture } from 'pixi.js';

export type FillType = 'horizontal' | 'vertical' | 'radial';
type Corner = [x: number, y: number];

/** The part of a picture that is filled: a bar that grows, a cooldown that turns. */
export class Filling extends Mesh<MeshGeometry> {
  constructor(texture: Texture) {
    super({ texture, geometry: new MeshGeometry({}) });
  }

  /** `start` and `range` are parts of the whole; the range may be negative. */
  show(type: FillType, start: number, range: number, width: number, height: number): void {
    const outline = type === 'radial' ? wedge(start, range) : strip(type, start, range);
    this.geometry.positions = new Float32Array(outline.flatMap(([x, y]) => [x * width, (1 - y) * height]));
    this.geometry.uvs = new Float32Array(outline.flatMap(([x, y]) => [x, 1 - y]));
    const triangles = outline.slice(2).flatMap((_, index) => [0, index + 1, index + 2]);
    this.geometry.indices = new Uint32Array(triangles);
  }
}

const within = (value: number): number => Math.min(1, Math.max(0, value));

/** All outlines lie in a square from 0 to 1 with y up, and are seen whole from their first corner. */
function strip(type: FillType, start: number, range: number): Corner[] {
  const from = within(Math.min(start, start + range));
  const to = within(Math.max(start, start + range));
  if (type === 'vertical') return [[0, from], [1, from], [1, to], [0, to]];
  return [[from, 0], [to, 0], [to, 1], [from, 1]];
}

/** `start` 0 points right, 0.25 up; positive ranges turn counter-clockwise. */
function wedge(start: number, range: number): Corner[] {
  const turn = Math.min(1, Math.abs(range));
  const from = range < 0 ? start - turn : start;
  const corners: Corner[] = [];
  // The square's own corners lie at odd eighths of the turn.
  for (let eighth = Math.floor(from * 8) + 1; eighth < (from + turn) * 8; eighth++) if (eighth % 2) corners.push(rim(eighth / 8));
  return [[0.5, 0.5], rim(from), ...corners, rim(from + turn)];
}

function rim(turn: number): Corner {
  const [x, y] = [Math.cos(turn * 2 * Math.PI), Math.sin(turn * 2 * Math.PI)];
  const reach = 0.5 / Math.max(Math.abs(x), Math.abs(y));
  return [0.5 + x * reach, 0.5 + y * reach];
}
