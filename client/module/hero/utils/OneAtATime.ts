import { TimeMgr } from '#client/extension/time/TimeMgr';

/** In ms. The answer to a refused request reaches no screen. */
const PATIENCE = 1000;

/** A second tap doesn't ask again while the first request is on its way. */
export class OneAtATime {
  #until = 0;

  ask(send: () => void): void {
    if (TimeMgr.Ins.timestamp < this.#until) return;
    this.#until = TimeMgr.Ins.timestamp + PATIENCE;
    send();
  }

  answered(): void {
    this.#until = 0;
  }
}
