/**
 * Holds the layouts of the boards on which a piece moves from cell to cell, and turns their grid
 * points into positions on the picture. Cells are listed by index, each with a point for the piece
 * and, except for the first, one for its content. `getPostion` scales such a point by the size of
 * a grid step and shifts it by the board's `startPoint`.
 */
export type GridPoint = readonly [x: number, y: number];

export interface BoardLayout {
  /**
   * In the units of the board, from its middle, whereas the points in `posArr` count grid steps
   * from here and may be fractions.
   */
  startPoint: GridPoint;
  /** A bubble stands behind the reward of a cell. */
  isFloat: boolean;
  /** Of a cell with a building. */
  buildScale: number;
  isShowNum: boolean;
  /** Where the piece stands on each cell, and where lies what the cell holds. */
  posArr: readonly (readonly [piece: GridPoint, content?: GridPoint])[];
}

/**
 * For boards where the piece stands right on the content. The first cell gets no content point, so
 * readers of `posArr` must allow for a missing second entry.
 */
const same = (...points: GridPoint[]): BoardLayout['posArr'] => points.map((point, index) => (index ? [point, point] : [point]));

/** The boards, by the names of their pictures. */
export const ActVIew343Config = {
  ywly_bg_ywly: {
    startPoint: [-57, -267],
    isFloat: true,
    buildScale: 1,
    isShowNum: true,
    posArr: [
      [[0.5, 0]],
      [[-0.2, 0.8], [-0.2, 0.8]],
      [[-1.2, 1.7], [-1.2, 1.7]],
      [[-2.1, 3.1], [-2.2, 2.9]],
      [[-1.2, 3.8], [-1.2, 4]],
      [[-0.3, 4.8], [-0.3, 4.8]],
      [[0.7, 5.7], [0.7, 5.7]],
      [[-0.2, 6.7], [-0.2, 6.7]],
      [[-1.2, 7.8], [-1.2, 7.8]],
      [[-2.3, 8.6], [-2.2, 8.8]],
      [[-1.3, 9.7], [-1.3, 9.7]],
      [[-0.3, 10.6], [-0.3, 10.6]],
      [[0.6, 11.6], [0.6, 11.6]],
      [[1.7, 10.5], [1.7, 10.5]],
      [[2.7, 9.6], [2.7, 9.8]],
      [[3.7, 8.6], [3.6, 8.6]],
      [[4.6, 7.6], [4.6, 7.6]],
      [[3.7, 6.8], [3.6, 6.7]],
      [[4.6, 5.6], [4.6, 5.6]],
      [[5.6, 4.6], [5.6, 4.6]],
      [[4.7, 3.7], [4.7, 3.9]],
      [[3.7, 2.7], [3.7, 2.7]],
      [[2.7, 1.7], [2.7, 1.7]],
      [[1.7, 0.7], [1.7, 0.7]],
    ],
  },
  ssy_bg_dafuweng: {
    startPoint: [-60, -265],
    isFloat: true,
    buildScale: 1,
    isShowNum: true,
    posArr: [
      [[0, 0]],
      [[-1, 1], [-2, 0]],
      [[-2, 2], [-3, 1]],
      [[-3, 3], [-4, 4]],
      [[-2, 4], [-3, 5]],
      [[-1, 5], [-2, 6]],
      [[0, 6], [1, 7]],
      [[-1, 7], [0, 8]],
      [[-2, 8], [-3, 7]],
      [[-3, 9], [-4, 10]],
      [[-2, 10], [-3, 11]],
      [[-1, 11], [-2, 12]],
      [[0, 12], [1, 13]],
      [[1, 11], [2, 12]],
      [[2, 10], [3, 11]],
      [[3, 9], [4, 10]],
      [[4, 8], [5, 9]],
      [[3, 7], [2, 6]],
      [[4, 6], [5, 7]],
      [[5, 5], [6, 6]],
      [[4, 4], [5, 3]],
      [[3, 3], [4, 2]],
      [[2, 2], [3, 1]],
      [[1, 1], [2, 0]],
    ],
  },
  /** A heart. */
  qrjhd_bg_lqxy: {
    startPoint: [0, -128],
    isFloat: false,
    buildScale: 0.8,
    isShowNum: false,
    posArr: same(
      [0, 0],
      [-1, 1],
      [-2, 2],
      [-3, 3],
      [-4, 4],
      [-5, 5],
      [-4, 6],
      [-3, 7],
      [-2, 8],
      [-1, 7],
      [0, 6],
      [1, 7],
      [2, 8],
      [3, 7],
      [4, 6],
      [5, 5],
      [4, 4],
      [3, 3],
      [2, 2],
      [1, 1],
    ),
  },
} as const satisfies Record<string, BoardLayout>;

/**
 * `satisfies` checks each layout without widening the object, so this stays a union of the exact
 * names; an annotation as a `Record` would turn it into any string.
 */
export type BoardName = keyof typeof ActVIew343Config;

const [GRID_WIDTH, GRID_HEIGHT] = [65, 47];

/** Where a point of the grid lies on the board, from its middle. */
export function getPostion({ startPoint }: BoardLayout, [x, y]: GridPoint): { x: number; y: number } {
  // On the first board, the piece's point [-0.2, 0.8] of cell 1 gives x = -57 - 13 = -70 and y =
  // -267 + 37.6 = -229.4.
  return { x: startPoint[0] + x * GRID_WIDTH, y: startPoint[1] + y * GRID_HEIGHT };
}
