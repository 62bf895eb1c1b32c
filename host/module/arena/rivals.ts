import { RIVALS } from '#client/rules/arena';
import type { Player } from '#host/game/Player';
import type { Placed } from '#host/store/Board';

/** How far a rival's power may lie from what is looked for. */
const SPREAD = 0.06;

/** Five rivals, from a safe one to a daring one; nobody is offered twice. `power`: of the player's team; `others` with theirs. */
export function chooseRivals({ id, game }: Player, power: number, others: readonly Placed[]): number[] {
  const left = others.filter(({ member }) => member !== id);
  return RIVALS.flatMap((share) => {
    const wanted = power * share;
    const fitting = left.filter(({ score }) => Math.abs(score - wanted) <= power * SPREAD);
    const rival = fitting[Math.floor(game.random() * fitting.length)] ?? nearest(left, wanted);
    if (!rival) return [];
    left.splice(left.indexOf(rival), 1);
    return [rival.member];
  });
}

function nearest(others: readonly Placed[], power: number): Placed | undefined {
  return others.reduce<Placed | undefined>((best, each) => (!best || Math.abs(each.score - power) < Math.abs(best.score - power) ? each : best), undefined);
}
