import type { RewardTriple } from '#client/config/RewardList';
import { drawn, type Random } from '#client/rules/random';

/** `chance` in ten-thousandths. */
export type WheelCell = [id: number, chance: number, rewards: RewardTriple[]];
/** What a run costs, and the twelve cells round the track. */
export type WheelConfig = [cost: RewardTriple, cells: WheelCell[]];
/** The cell before which the runner stops, from 1 on. */
export type Stopped = { cell: number };

export const drawCell = (cells: readonly WheelCell[], random: Random): number => cells.indexOf(drawn(cells, ([, chance]) => chance, random)!) + 1;
