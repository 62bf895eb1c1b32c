/*
 * Plays the boards of 59 seeds bud by bud until they are full; `grow` keeps its progress in the
 * one `data` of each seed.
 */
import { flowerBoard, grow, joinedTo, SIDE, type FlowerData } from '#client/rules/flowers';
import { expect, test } from 'vitest';

const fresh = (seed: number): FlowerData => ({ seed, lit: [], got: [], boards: 0 });

test('a gift is received when all buds are open to which its lines lead, each once, and the last bud fills the board', () => {
  for (let seed = 1; seed < 60; seed++) {
    const board = flowerBoard(seed);
    const data = fresh(seed);
    const received: number[] = [];
    expect(board.gifts).toHaveLength(5);
    const buds = SIDE * SIDE - board.gifts.length;
    for (let count = 1; count <= buds; count++) {
      // The chance runs 0.7, 0.4, 0.1 and so on, never reaching 1, which would point past the last
      // sleeping bud.
      const { cell, gifts, isFull } = grow(data, ((count * 7) % 10) / 10);
      expect(board.gifts).not.toContain(cell);
      for (const gift of gifts) expect(joinedTo(board, gift)).toContain(cell);
      received.push(...gifts);
      expect(isFull).toBe(count === buds);
    }
    expect(received.toSorted()).toEqual(board.gifts.toSorted());
    // Even a gift in a corner has two straight neighbours, and those lines are never left to
    // chance.
    expect(board.gifts.every((gift) => joinedTo(board, gift).length > 1)).toBe(true);
  }
});
