import { seeded } from '#client/rules/random';
import type { Jump } from '#client/rules/runs/jump/Jump';
import type { Run } from '#client/rules/runs/Run';

/** Presses as long as it takes to the middle of the next bed, or for another `share` of that. */
export function leap(run: Run<Jump>, share = 1): void {
  const { game } = run;
  const { at, next } = game;
  const needed = (Math.hypot(next.x + game.sway - at.x, next.y - at.y) / 560) * 100 * share;
  run.act(1);
  while (!game.isOver && game.strength < needed && game.strength < 100) run.pass(1 / 60);
  run.act(0);
  do run.pass(1 / 60); while (game.flight && !game.isOver);
}

/** Leaps until he falls or the time is over. `slip`: the part of the way by which he errs at most. */
export function hop(run: Run<Jump>, seed: number, slip = 0.1): void {
  const random = seeded(seed);
  while (!run.game.isOver) leap(run, 1 + slip * (2 * random() - 1));
}
