import { seeded } from '#client/rules/random';
import { DAY_SECONDS, serverDayStart } from '#client/rules/serverDate';
import type { Race } from '#host/module/activity/races/races';
import { hourOf, luckOf } from '#host/module/boss/neighbours';

/** So often a day they do something for it. */
const TURNS = 6;

/** What somebody whom nobody plays gets between two moments of a race: he comes at hours of his own, and is keen or not. */
export function gains(playerId: number, { ranking, daily: [lazy, keen] }: Race, [from, to]: readonly [number, number], startDt: number): number {
  const usual = lazy + (keen - lazy) * seeded(playerId + ranking * 7919 + startDt)() ** 3;
  let sum = 0;
  for (let day = serverDayStart(from); day <= to; day += DAY_SECONDS) {
    for (let turn = 0; turn < TURNS; turn++) {
      const at = day + Math.floor(hourOf(playerId, turn) * 3600);
      if (at > from && at <= to) sum += Math.ceil((usual / TURNS) * luckOf(playerId, at));
    }
  }
  return sum;
}
