import { seeded } from '#client/rules/random';

// How those fight the bosses whom nobody plays.

const [FIRST_HOUR, HOURS] = [7, 16];

/** Everybody has an hour of the day that is his; `turn`: whoever comes more than once has several. */
export const hourOf = (playerId: number, turn = 0): number => FIRST_HOUR + seeded(playerId * 13 + turn)() * HOURS;

/** How well somebody whom nobody plays does on a day, from 0.75 to 1.25. */
export const luckOf = (playerId: number, day: number): number => 0.75 + 0.5 * seeded(playerId + day)();
