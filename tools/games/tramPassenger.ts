import type { Random } from '#client/rules/random';
import { Match3Act, type Match3 } from '#client/rules/runs/match3/Match3';
import { STEPS_PER_SECOND, type Run } from '#client/rules/runs/Run';

/** Always takes the card that matches best: the one whose like sits in the tray most often. Of equals, any. */
export function takeBest(run: Run<Match3>, random: Random): void {
  const { game } = run;
  while (!game.isOver) {
    const free = game.cards.filter((card) => game.isFree(card));
    const alike = (wanted: number): number => game.tray.filter(({ kind }) => kind === wanted).length;
    const most = Math.max(...free.map(({ kind }) => alike(kind)));
    const best = free.filter(({ kind }) => alike(kind) === most);
    run.act(Match3Act.Take, best[Math.floor(random() * best.length)]!.index);
    while (game.isDoorBusy) run.pass(1 / STEPS_PER_SECOND);
  }
}
