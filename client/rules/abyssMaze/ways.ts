import { isGuard, neighbours, type MazeEvent } from '#client/rules/abyssMaze/board';

/** What both sides know of a stone. */
export type KnownStone = { event: MazeEvent; isTurned: boolean; isDone: boolean };
export type Known = (at: number) => KnownStone | undefined;

/** One can stand there: it has been turned, and nobody bars the way. */
export const isOpen = (stone: KnownStone | undefined): boolean => stone?.isTurned === true && (!isGuard(stone.event) || stone.isDone);

/** Covered, and next to a stone on which one can stand. */
export const canTurn = (known: Known, at: number): boolean => known(at)?.isTurned === false && neighbours(at).some((other) => isOpen(known(other)));

/** The stones that one steps on to get there, or beside it where one can't stand; empty where one needn't move, or can't. */
export function wayTo(known: Known, from: number, to: number): number[] {
  const goals = isOpen(known(to)) ? [to] : neighbours(to).filter((at) => isOpen(known(at)));
  const before = new Map<number, number>([[from, from]]);
  for (const at of before.keys()) {
    if (goals.includes(at)) return trace(before, at);
    for (const next of neighbours(at)) if (!before.has(next) && isOpen(known(next))) before.set(next, at);
  }
  return [];
}

function trace(before: ReadonlyMap<number, number>, at: number): number[] {
  const last = before.get(at)!;
  return last === at ? [] : [...trace(before, last), at];
}
