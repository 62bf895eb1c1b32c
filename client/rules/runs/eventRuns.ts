import type { RewardTriple } from '#client/config/RewardList';
import type { JumpSetting } from '#client/rules/runs/jump/Jump';

/** How often a day one plays the small game of an event. */
export const RUNS_A_DAY = 3;

/** What the client is told of a player. */
export type RunsData = {
  /** The best score, and that of the last run. */
  readonly hGrade: number;
  readonly score: number;
  /** Runs of today. */
  readonly times: number;
  /** With which the next run begins, also after one that was broken off. */
  readonly seed: number;
};

/** What the player sends after a run. */
export type RunResult = { readonly seed: number; readonly record: string };

export type GameOfScores = [0, tiers: [score: number, place: number, rewards: RewardTriple[]][]];
export type GameOfJumps = [tiers: [place: number, score: number, rewards: RewardTriple[]][], game: JumpSetting];
/** What a score brings. */
export type ScoreTier = readonly [score: number, rewards: readonly RewardTriple[]];

const isOfJumps = (game: GameOfScores | GameOfJumps): game is GameOfJumps => Array.isArray(game[0]);

/** The lowest first. */
export const scoreTiers = (game: GameOfScores | GameOfJumps): ScoreTier[] =>
  isOfJumps(game) ? game[0].map(([, score, rewards]) => [score, rewards]) : game[1].map(([score, , rewards]) => [score, rewards]);
