/** In seconds: what he finds when he comes back keeps a player busy for so long. */
const AT_ONCE = 300;

/**
 * How long a player waits, as he feels it: from the last step forward to the next. An absence after which it goes on
 * at once is no wait; one that has helped nothing is. All times in seconds.
 */
export class Wait {
  #since = 0;
  #came = 0;
  #left = 0;
  #longest = 0;

  come(time: number): void {
    this.#came = time;
  }

  leave(time: number): void {
    this.#left = time;
  }

  step(time: number): void {
    this.#longest = this.#longestUntil(time - this.#came > AT_ONCE ? time : this.#left);
    this.#since = time;
  }

  /** Since it was last asked for; what still goes on counts as far as he has seen it. */
  takeLongest(): number {
    const longest = this.#longestUntil(this.#left);
    this.#longest = 0;
    return longest;
  }

  #longestUntil(time: number): number {
    return Math.max(this.#longest, time - this.#since);
  }
}
