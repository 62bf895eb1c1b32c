import type { ActionInfo } from '#engine/assets/Manifest';

export interface TrackListener {
  /** An action says that something happens now, such as the blow that hits. */
  onEvent(track: Track, name: string): void;
  /** At the end of an action, and of each round of one that repeats. */
  onComplete(track: Track): void;
}

/** One action that plays. It knows times and events, and needs no picture for that. */
export class Track {
  /** Seconds from the start of the action. */
  time = 0;
  /** Where a round begins and ends; both may be moved while it plays. */
  animationStart = 0;
  animationEnd: number;
  stopped = false;
  #fresh = true;

  constructor(
    readonly name: string,
    private readonly action: ActionInfo,
    public loop: boolean,
  ) {
    this.animationEnd = action.seconds;
  }

  /** As smooth with half the frames. */
  get calm(): boolean {
    return this.loop && this.action.calm === true;
  }

  /** Tells whether it began a new round. */
  advance(seconds: number, listener: TrackListener): boolean {
    let rest = seconds;
    let again = false;
    while (!this.stopped) {
      const step = Math.min(rest, this.animationEnd - this.time);
      this.#tellEvents(this.time + step, listener);
      this.time += step;
      rest -= step;
      if (this.time < this.animationEnd - 1e-6) return again;
      const repeats = this.loop && this.animationEnd > this.animationStart;
      if (repeats) {
        this.time = this.animationStart;
        this.#fresh = again = true;
      } else this.stopped = true;
      listener.onComplete(this);
      if (rest <= 0) return again;
    }
    return again;
  }

  #tellEvents(until: number, listener: TrackListener): void {
    const { time } = this;
    const fresh = this.#fresh;
    this.#fresh = false;
    for (const { name, at } of this.action.events ?? []) {
      if (!this.stopped && (at > time || (fresh && at === time)) && at <= until) listener.onEvent(this, name);
    }
  }
}
