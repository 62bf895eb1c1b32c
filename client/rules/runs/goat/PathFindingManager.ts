/*
 * Lays a grid over the screen and notes for its cells how many steps they are from the nearest
 * dog, so that a bee can ask which way leads round what is solid. `look` builds these numbers anew
 * from where bodies and dogs stand, and `next` reads them without changing them. So a way is as
 * old as the last `look`, however far things have moved since.
 */
import Matter, { type Body } from 'matter-js';

export type Point = { x: number; y: number };

const CELL = 24;
const [COLUMNS, ROWS] = [32, 44];
const [LEFT, LOW] = [-COLUMNS * CELL / 2, -400];
/** Straight on first: a bee turns no more than it must. */
const STEPS = [[1, 0], [-1, 0], [0, 1], [0, -1]] as const;

/**
 * -1 outside the grid. The place 0, 0 lies in column 16 and row 16, so in cell 16 * 32 + 16 = 528,
 * whose middle is 12, -4.
 */
const cellOf = ({ x, y }: Point): number => {
  const column = Math.floor((x - LEFT) / CELL);
  const row = Math.floor((y - LOW) / CELL);
  return column < 0 || row < 0 || column >= COLUMNS || row >= ROWS ? -1 : row * COLUMNS + column;
};
const middleOf = (cell: number): Point => ({ x: LEFT + ((cell % COLUMNS) + 0.5) * CELL, y: LOW + (Math.floor(cell / COLUMNS) + 0.5) * CELL });

/** The ways round all that is solid to the nearest dog, from everywhere. */
export class PathFindingManager {
  /** Cells from a dog; -1 where no way leads. */
  readonly #far = new Int16Array(COLUMNS * ROWS);

  /** `room`: how far from solid things a bee has to fly. */
  look(solid: readonly Body[], dogs: readonly Point[], room: number): void {
    const far = this.#far.fill(-1);
    const blocked = new Uint8Array(far.length);
    for (const body of solid) {
      const { min, max } = body.bounds;
      // Goes one cell too far on purpose: from 20 to 50, counted from the grid's edge, it would
      // else stop at 44 and miss the cell that begins at 48.
      for (let x = min.x - room; x < max.x + room + CELL; x += CELL) {
        for (let y = min.y - room; y < max.y + room + CELL; y += CELL) {
          const cell = cellOf({ x, y });
          if (cell >= 0 && !blocked[cell] && isNear(body, middleOf(cell), room)) blocked[cell] = 1;
        }
      }
    }
    let edge = dogs.map(cellOf).filter((cell) => cell >= 0);
    // A dog's cell counts even if it is blocked, or a line close to the dog would leave no way at
    // all.
    for (const cell of edge) far[cell] = 0;
    for (let distance = 1; edge.length; distance++) {
      const next: number[] = [];
      for (const cell of edge) {
        for (const [dx, dy] of STEPS) {
          const column = (cell % COLUMNS) + dx;
          const row = Math.floor(cell / COLUMNS) + dy;
          const other = row * COLUMNS + column;
          if (column < 0 || row < 0 || column >= COLUMNS || row >= ROWS || far[other]! >= 0 || blocked[other]) continue;
          far[other] = distance;
          next.push(other);
        }
      }
      edge = next;
    }
  }

  /** The next place on the way from here; null where none leads on. */
  next(from: Point): Point | null {
    const cell = cellOf(from);
    if (cell < 0) return null;
    let best = -1;
    for (const dx of [-1, 0, 1]) {
      for (const dy of [-1, 0, 1]) {
        const column = (cell % COLUMNS) + dx;
        const other = cell + dy * COLUMNS + dx;
        // The column is checked by itself, since one step right of a row's last cell is the first
        // cell of the next row.
        if (column < 0 || column >= COLUMNS || other < 0 || other >= this.#far.length || this.#far[other]! < 0) continue;
        if (best < 0 || this.#far[other]! < this.#far[best]!) best = other;
      }
    }
    // Next to a dog cells are too coarse to aim by: on null the bee flies straight at it.
    return best < 0 || this.#far[best]! === 0 ? null : middleOf(best);
  }
}

function isNear(body: Body, place: Point, room: number): boolean {
  const { Bounds, Vertices } = Matter;
  return Bounds.contains({
    min: { x: body.bounds.min.x - room, y: body.bounds.min.y - room },
    max: { x: body.bounds.max.x + room, y: body.bounds.max.y + room },
  }, place) &&
    [[0, 0], [room, 0], [-room, 0], [0, room], [0, -room]].some(([dx, dy]) => Vertices.contains(body.vertices, { x: place.x + dx!, y: place.y + dy! }));
}
