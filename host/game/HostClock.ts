import { DAY_SECONDS, serverDayStart, serverWeekday } from '#client/rules/serverDate';

/** A clock that was set back begins no day twice. */
export const isNewDay = (last: number, day: number): boolean => last < day;

/** The time of the game, which a test may move and hasten. */
export class HostClock {
  #since = Date.now();
  #then = this.#since;
  #speed = 1;

  /** In ms. */
  get exact(): number {
    return this.#then + (Date.now() - this.#since) * this.#speed;
  }

  /** In seconds, like all times on the wire. */
  get now(): number {
    return Math.floor(this.exact / 1000);
  }

  /** When the day has begun. */
  get day(): number {
    return serverDayStart(this.now);
  }

  /** When the week has begun. */
  get week(): number {
    return this.day - (serverWeekday(this.now) - 1) * DAY_SECONDS;
  }

  /** Seconds until the next day. */
  get leftToday(): number {
    return this.day + DAY_SECONDS - this.now;
  }

  move(seconds: number, speed = this.#speed): void {
    this.#then = this.exact + seconds * 1000;
    this.#since = Date.now();
    this.#speed = speed;
  }
}
