/*
 * Plays a board to its end: when the game isn't busy, it lets the looking time pass and picks at
 * random among the moves worth more than 0.
 */
import { seeded } from '#client/rules/random';
import { SIZE, WAYS, type ChessModule } from '#client/rules/runs/chess/ChessModule';
import type { Run } from '#client/rules/runs/Run';

/** Takes the first good move that he sees, after a moment of looking for it. */
export function playBoard(run: Run<ChessModule>, seed: number, secondsToLook = 1): void {
  const random = seeded(seed);
  const { game } = run;
  while (!game.isOver) {
    if (!game.isBusy) {
      run.pass(secondsToLook);
      // The index counts all ways of one cell before the next cell.
      const moves = Array.from({ length: SIZE * SIZE * WAYS.length }, (_, index) => [Math.floor(index / WAYS.length), index % WAYS.length] as const).filter((
        [cell, way],
      ) => game.worthOf(cell, way) > 0);
      const [cell, way] = moves[Math.floor(random() * moves.length)] ?? [0, 0];
      run.act(cell, way);
    }
    run.pass(1 / 60);
  }
}
