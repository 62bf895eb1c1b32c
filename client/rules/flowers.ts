import type { RewardTriple } from '#client/config/RewardList';
import { seeded } from '#client/rules/random';

/** A bouquet of so many rows and columns; cells are counted line by line from 0. */
export const SIDE = 5;
const CELLS = SIDE * SIDE;
const GIFTS = 5;

/** To which cells a line leads from a cell, one bit each. */
export const [ACT_356_BOTTOM, ACT_356_RIGHT, ACT_356_LEFT_BOTTOM, ACT_356_RIGHT_BOTTOM] = [1, 2, 4, 8] as const;
const WAYS: [bit: number, row: number, column: number][] = [[ACT_356_BOTTOM, 1, 0], [ACT_356_RIGHT, 0, 1], [ACT_356_LEFT_BOTTOM, 1, -1], [ACT_356_RIGHT_BOTTOM,
  1, 1]];

/** `gifts`: the cells with a gift, in the order of the prizes; `lines`: the flags of each cell. */
export type Board = { gifts: number[]; lines: number[] };
/** `lit`: buds that have opened; `got`: cells whose gift is received; `boards`: how many were full before this one. */
export type FlowerData = { seed: number; lit: number[]; got: number[]; boards: number };
/** What each gift of a board is, what a full one brings, and at the end what it costs. */
export type FlowerConfig = readonly [gifts: readonly (readonly RewardTriple[])[], full: readonly RewardTriple[], 0, 0, 0, 0, cost: readonly RewardTriple[]];
/** What one action has opened, the gift that it has brought, and whether the board is full now. */
export type Grown = { cell: number; gifts: number[]; isFull: boolean };

const at = (row: number, column: number): number => (row >= 0 && row < SIDE && column >= 0 && column < SIDE ? row * SIDE + column : -1);

const isApart = (one: number, other: number): boolean =>
  Math.abs(Math.floor(one / SIDE) - Math.floor(other / SIDE)) > 1 || Math.abs((one % SIDE) - (other % SIDE)) > 1;

/** Gifts lie apart from each other, and each is joined to some of the buds around it. */
export function flowerBoard(seed: number): Board {
  const random = seeded(seed);
  let gifts: number[] = [];
  while (gifts.length < GIFTS) {
    const free = Array.from({ length: CELLS }, (_, cell) => cell).filter((cell) => gifts.every((other) => isApart(cell, other)));
    // Four of them can leave no room for the fifth.
    if (free.length) gifts.push(free[Math.floor(random() * free.length)]!);
    else gifts = [];
  }
  const lines = Array.from({ length: CELLS }, () => 0);
  for (let cell = 0; cell < CELLS; cell++) {
    for (const [bit, row, column] of WAYS) {
      const other = at(Math.floor(cell / SIDE) + row, (cell % SIDE) + column);
      // Straight lines always join, slanting ones now and then.
      if (other >= 0 && (gifts.includes(cell) || gifts.includes(other)) && (bit <= ACT_356_RIGHT || random() < 0.4)) lines[cell]! |= bit;
    }
  }
  return { gifts, lines };
}

/** The buds to which the lines of a gift lead. */
export function joinedTo({ lines }: Board, cell: number): number[] {
  const [row, column] = [Math.floor(cell / SIDE), cell % SIDE];
  return WAYS.flatMap(([bit, down, right]) => {
    const [after, before] = [at(row + down, column + right), at(row - down, column - right)];
    return [...(lines[cell]! & bit ? [after] : []), ...(before >= 0 && lines[before]! & bit ? [before] : [])];
  }).filter((other) => other >= 0);
}

/** Opens one of the buds that still sleep; `chance` from 0 to 1 says which. */
export function grow(data: FlowerData, chance: number): Grown {
  const board = flowerBoard(data.seed);
  const asleep = Array.from({ length: CELLS }, (_, cell) => cell).filter((cell) => !board.gifts.includes(cell) && !data.lit.includes(cell));
  const cell = asleep[Math.floor(chance * asleep.length)]!;
  data.lit.push(cell);
  const gifts = board.gifts.filter((gift) => !data.got.includes(gift) && joinedTo(board, gift).every((bud) => data.lit.includes(bud)));
  data.got.push(...gifts);
  return { cell, gifts, isFull: asleep.length === 1 };
}
