/*
 * Builds mazes from fixed seeds and walks each from its start, to prove that the gate and two keys
 * never need a fight with an ordinary guard.
 */
import { MazeEvent, neighbours, newBoard } from '#client/rules/abyssMaze/board';
import { seeded } from '#client/rules/random';
import { expect, test } from 'vitest';

test('in 10,000 mazes the gate can be reached with two keys past its keeper alone', () => {
  const closed: number[] = [];
  // Seeds that fail are collected, so that a failure names the mazes to build again.
  for (let seed = 1; seed <= 10_000; seed++) {
    const { start, stones } = newBoard(seeded(seed));
    const reached = new Set([start]);
    // A `Set` also yields what is added during the loop, which makes this a full search without a
    // queue.
    for (const at of reached)
      for (const next of neighbours(at)) if (stones.has(next) && stones.get(next) !== MazeEvent.Guard && stones.get(at) !== MazeEvent.Gate) reached.add(next);
    const found = [...reached].map((at) => stones.get(at));
    const guards = [...stones.values()].filter((event) => event === MazeEvent.Keeper).length;
    if (!found.includes(MazeEvent.Gate) || found.filter((event) => event === MazeEvent.Key).length < 2 || guards !== 1) closed.push(seed);
  }
  expect(closed).toEqual([]);
});
