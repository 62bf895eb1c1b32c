import { serverTime } from '#client/core/manager/TimerManager';
import { TimeMgr } from '#client/extension/time/TimeMgr';

/** A date of the host after which things stand otherwise there, such as the end of a season. */
export class Deadline {
  #timer = 0;

  constructor(private readonly passed: () => void) {}

  /** In place of the former one. What has passed already is no news. */
  set(at: number): void {
    this.clear();
    const left = at - serverTime();
    if (left > 0) this.#timer = TimeMgr.Ins.callLater(left + 1, this.passed);
  }

  clear(): void {
    TimeMgr.Ins.remove(this.#timer);
    this.#timer = 0;
  }
}
