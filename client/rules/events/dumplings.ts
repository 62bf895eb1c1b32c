import type { RewardTriple } from '#client/config/RewardList';
import { drawn, type Random } from '#client/rules/random';

/** `chance` in ten-thousandths. */
export type Filling = [chance: number, reward: RewardTriple];
/** The points that each one brings, and what may be inside. */
export type Dumpling = [item: number, grade: number, fillings: Filling[]];
export type BowlGoal = [id: number, grade: number, rewards: RewardTriple[]];
export type DumplingConfig = [dumplings: Dumpling[], goals: BowlGoal[]];
export type DumplingTold = { grade: number; targeted: number[] };

/** At a time. */
export const MOUTHFUL = 10;

export const bite = ([, , fillings]: Dumpling, random: Random): RewardTriple => drawn(fillings, ([chance]) => chance, random)![1];

/** Where he stands: the first that he hasn't claimed. */
export const nextGoal = ([, goals]: DumplingConfig, targeted: readonly number[]): BowlGoal | undefined => goals.find(([id]) => !targeted.includes(id));
