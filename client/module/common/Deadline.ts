import { serverTime } from '#client/core/manager/TimerManager';

import { Timer } from '#client/extension/time/Timer';
/** A date of the host after which things stand otherwise there, such as the end of a season. */
export class Deadline {
  readonly #timer = new Timer();

  constructor(private readonly passed: () => void) {}

  /** In place of the former one. What has passed already is no news. */
  set(at: number): void {
    const left = at - serverTime();
    if (left > 0) this.#timer.later(left + 1, this.passed);
    else this.clear();
  }

  clear(): void {
    this.#timer.stop();
  }
}
