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
