import { clock } from '#client/extension/time/clock';
import { Timer } from '#client/extension/time/Timer';

/** What a tap on the reel saves, and what remains in any case. */
const [REEL, LEAST_PULL] = [0.45, 1.2];
/** How long the rod shows an outcome before it counts as seen. */
const OUTCOME = 1.7;

/** The pace of a cast, in seconds: a wait until the fish bites, a pull that the reel shortens, and a moment for the outcome. */
export class CastPace {
  waitTime = 0;
  pullTime = 0;
  readonly #timer = new Timer();
  /** When the pull ends, on the device's clock. */
  #endsAt = 0;

  constructor(private readonly ended: () => void) {}

  begin(waitTime: number, pullTime: number): void {
    [this.waitTime, this.pullTime] = [waitTime, pullTime];
    this.#endIn(waitTime + pullTime);
  }

  /** Each turn of the reel brings the fish in a little sooner; answers by how much. */
  reelIn(): number {
    const left = this.#left;
    if (!this.isPulling || left <= LEAST_PULL) return 0;
    const next = Math.max(left - REEL, LEAST_PULL);
    this.#endIn(next);
    return left - next;
  }

  get isRunning(): boolean {
    return this.#timer.isSet;
  }

  get isPulling(): boolean {
    return this.isRunning && this.#left <= this.pullTime;
  }

  /** What is left of the pull, from 1 to 0. */
  get pullLeft(): number {
    return this.pullTime ? Math.min(1, Math.max(0, this.#left / this.pullTime)) : 0;
  }

  showOutcome(seen: () => void): void {
    this.#timer.later(OUTCOME, seen);
  }

  stop(): void {
    this.#timer.stop();
  }

  clear(): void {
    this.stop();
    this.waitTime = this.pullTime = 0;
  }

  get #left(): number {
    return (this.#endsAt - clock.now()) / 1000;
  }

  #endIn(seconds: number): void {
    this.#endsAt = clock.now() + seconds * 1000;
    this.#timer.later(seconds, this.ended);
  }
}
