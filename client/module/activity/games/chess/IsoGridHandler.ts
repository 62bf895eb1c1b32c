import { SIZE } from '#client/rules/runs/chess/ChessModule';
import type { Point } from '#engine/Node';

const [HALF_WIDTH, HALF_HEIGHT] = [66, 39];

/** Where the cells of the board lie: its upper corner is at 0, 0, columns run to the right and down, rows to the left and down. */
export class IsoGridHandler {
  /** The middle of a cell. A row below 0 lies before the board, where newcomers wait. */
  static placeOf(cell: number, rowsBefore = 0): Point {
    const column = cell % SIZE;
    const row = Math.floor(cell / SIZE) - rowsBefore;
    return { x: (column - row) * HALF_WIDTH, y: -(column + row + 1) * HALF_HEIGHT };
  }

  /** -1 beside the board. */
  static cellAt({ x, y }: Point): number {
    const across = x / HALF_WIDTH;
    const down = -y / HALF_HEIGHT;
    const [column, row] = [Math.floor((down + across) / 2), Math.floor((down - across) / 2)];
    return column < 0 || row < 0 || column >= SIZE || row >= SIZE ? -1 : row * SIZE + column;
  }
}
