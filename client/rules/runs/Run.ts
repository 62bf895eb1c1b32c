/**
 * A small game as a pure rule: the same beginning and the same acts at the same steps lead to the same end on every
 * machine. It asks neither the clock nor `Math.random` (`seeded` stands for both), and `steadyMath` in place of `Math`
 * for angles. Screens only draw it.
 */
export interface RunGame {
  /** Seconds after which it is over by itself, at the latest. */
  readonly longest: number;
  readonly isOver: boolean;
  /** An act tells where the finger points: of several between two steps only the last counts. */
  readonly isSteered?: boolean;
  /** The player does something, between two steps. Whole numbers, whose meaning is the game's own; what can't be changes nothing. */
  act(values: readonly number[]): void;
  /** A sixtieth of a second passes. */
  step(): void;
}

/** One that is played for points. */
export interface ScoreGame extends RunGame {
  readonly score: number;
}

export const STEPS_PER_SECOND = 60;

/** A game while it is played on a screen: lets the time pass in steps, and writes down what the player does. */
export class Run<Game extends RunGame> {
  /** While the player looks at something else no time passes in it. */
  isPaused = false;
  /** For each the steps since the last one, and its values. */
  readonly #acts: number[][] = [];
  #steps = 0;
  #lastAct = 0;
  #waiting = 0;

  constructor(readonly game: Game) {}

  act(...values: number[]): void {
    if (this.game.isOver) return;
    let wait = this.#steps - this.#lastAct;
    if (this.game.isSteered && !wait) [wait = 0] = this.#acts.pop() ?? [];
    this.#acts.push([wait, ...values]);
    this.#lastAct = this.#steps;
    this.game.act(values);
  }

  /** As much time as a frame has taken. */
  pass(seconds: number): void {
    if (this.isPaused) return;
    this.#waiting += seconds * STEPS_PER_SECOND;
    // A frame of exactly one step may be a hair too short.
    for (; this.#waiting > 0.999 && !this.game.isOver; this.#waiting--) {
      this.game.step();
      this.#steps++;
    }
  }

  get seconds(): number {
    return this.#steps / STEPS_PER_SECOND;
  }

  /** From this the host plays the run again. */
  get record(): string {
    return this.#acts.map((act) => act.join(' ')).join(';');
  }
}

const ACT = /^\d{1,9}( -?\d{1,9})+$/;

/** Plays a game to its end as a record tells. Gives the seconds that it took, or null when no such run ends there. */
export function replay(game: RunGame, record: string): number | null {
  const most = game.longest * STEPS_PER_SECOND;
  let steps = 0;
  const pass = (until: number): void => {
    for (; steps < until && !game.isOver; steps++) game.step();
  };
  for (const act of record ? record.split(';') : []) {
    if (!ACT.test(act)) return null;
    const [wait, ...values] = act.split(' ').map(Number);
    pass(Math.min(steps + wait!, most));
    if (game.isOver) return null;
    game.act(values);
  }
  pass(most);
  return game.isOver ? steps / STEPS_PER_SECOND : null;
}
