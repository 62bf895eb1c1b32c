import { ARENA_TICKETS } from '#client/rules/arena';
import { incomeOf } from '#client/rules/income';
import type { Entry } from '#host/game/booking';
import type { Player } from '#host/game/Player';

/** Three arenas share an income, and the places pay the rest of it. */
const SHARE = 0.6 / 3;
const [WON, LOST] = [1.2, 0.8];

/** What one of the day's fights brings. */
export const fightPay = ({ state }: Player, hasWon: boolean): Entry[] =>
  incomeOf('arenas', state.riskLayer, (SHARE / ARENA_TICKETS.day) * (hasWon ? WON : LOST));
