import type { RewardTriple } from '#client/config/RewardList';
import { seeded } from '#client/rules/random';
import { DAY_SECONDS, serverDayStart } from '#client/rules/serverDate';

// --- on the bench

export type Present = readonly [thing: RewardTriple, intimacy: number];
export type IntimacyStep = readonly [id: number, intimacy: number, rewards: readonly RewardTriple[]];
/** A hero, what one can give him, and what it brings. */
export type GuestRow = readonly [hero: number, presents: readonly Present[], steps: readonly IntimacyStep[]];
export type Intimacy = { id: number; intimacy: number };

// --- flowers of the whole town

export type Popularity = { hero: number; count: number };
/** `given`: what the player has given each of them. */
export type PopularData = { heroes: Popularity[]; given: Record<number, number> };
export const sumOf = (given: PopularData['given']): number => Object.values(given).reduce((sum, num) => sum + num, 0);
/** Heroes, the flower, and what one gets for so many. */
export type PopularConfig = readonly [
  heroes: readonly number[],
  flower: number,
  thanks: readonly (readonly [count: number, rewards: readonly RewardTriple[]])[],
];

const [FEW, MANY] = [30, 110];
/** What everybody whom nobody plays has given a hero by now: it grows all day, and each day another one is in fashion. */
export function townFlowers(hero: number, startDt: number, now: number): number {
  let sum = 0;
  for (let day = serverDayStart(startDt); day <= now; day += DAY_SECONDS) {
    const [from, to] = [Math.max(day, startDt), Math.min(day + DAY_SECONDS, now)];
    sum += ((FEW + (MANY - FEW) * seeded(hero + day)()) * Math.max(0, to - from)) / DAY_SECONDS;
  }
  return Math.floor(sum);
}
