import type { RewardTriple } from '#client/config/RewardList';

/** Of the beach: a place from 1 on, the snowballs on it, and whether today's ice has been sold. */
export type Land = [place: number, balls: number, sold: number];
export type Standard = readonly [id: number, points: number, rewards: readonly RewardTriple[]];
/** The money, what a finished one sells each morning, and what one gets for so many points. */
export type SnowConfig = readonly [money: readonly (readonly [type: number, code: number])[], ice: readonly RewardTriple[], standards: readonly Standard[]];
export type SnowData = { landInfo: Land[]; points: number; taken: number[] };

export const BALLS_OF_ONE = 10;
export const PLACES = 5;
export const [BALL, FINISHED] = [10, 50];

export const landOf = (lands: readonly Land[], place: number): Land => lands.find((land) => land?.[0] === place) ?? [place, 0, 0];
export const isFinished = ([, balls]: Land): boolean => balls >= BALLS_OF_ONE;
/** Each finished one opens the next place. */
export const levelOf = (lands: readonly Land[]): number => 1 + lands.filter(isFinished).length;
/** Where the next ball goes; beyond the last place they lie on a heap, and only count. */
export const openPlace = (lands: readonly Land[]): number =>
  Array.from({ length: PLACES }, (_, index) => index + 1).find((place) => !isFinished(landOf(lands, place))) ?? 0;

/** Puts a ball on, and gives its points. */
export function addBall(lands: Land[]): number {
  const place = openPlace(lands);
  if (!place) return BALL;
  let land = lands.find(([each]) => each === place);
  if (!land) lands.push(land = [place, 0, 0]);
  land[1]++;
  if (!isFinished(land)) return BALL;
  // It opens its shop tomorrow morning.
  land[2] = 1;
  return BALL + FINISHED;
}
