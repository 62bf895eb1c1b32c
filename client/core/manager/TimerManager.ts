import { agoText, clockText, countdownText, durationText } from '#client/core/utils/durationText';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { single } from '#client/extension/basecore/Single';
import { Listener } from '#client/extension/eventListener/Listener';
import { i18n } from '#client/extension/i18n/i18n';
import { clock } from '#client/extension/time/clock';
import { TimeMgr } from '#client/extension/time/TimeMgr';
import { DAY_SECONDS, serverDaysBetween, serverDayStart } from '#client/rules/serverDate';

export type TimeOfDay = readonly [hour: number, minute: number, second: number];

export enum TimerManagerEventType {
  /** Entrances that open at certain times look whether theirs has come. */
  CheckEntranceTime,
}

/** What a mode keeps for its week. */
export class WeeklySchedule {
  readonly _schedule: Record<string, unknown> = {};

  resetSchedule(): void {
    for (const key of Object.keys(this._schedule)) delete this._schedule[key];
  }
}

/** Now, by the server's clock, in whole seconds. */
export const serverTime = (): number => TimerManager.Ins.getServerTime();

/** The server's clock, on which all countdowns and days of the game run, and the texts that show them. */
@RefClass
export class TimerManager extends Listener {
  static get Ins(): TimerManager {
    return single(this);
  }

  _timeScale = 1;
  _timeScaleExtra = 1;
  _count = 0;
  /** Server time minus device time in ms; the device's clock serves until the server has told its own. */
  #ahead = 0;
  #openTime = 0;

  /** Every reply that carries the server's time, in seconds, sets the clock anew. */
  setServerTime(seconds: number): void {
    this.#ahead = seconds * 1000 - clock.now();
  }

  setOpenServerTime(seconds: number): void {
    this.#openTime = seconds;
  }

  /** Whole seconds, also for callers that ask for the exact time. */
  getServerTime(_exact = false): number {
    return Math.floor((clock.now() + this.#ahead) / 1000);
  }

  getOpenServerTime(): number {
    return this.#openTime;
  }

  getTimeInDaysAfterServerOpen(days: number): number {
    return this.#openTime + days * DAY_SECONDS;
  }

  /** 0 on the day on which the server opened. */
  getServerOpenDays(): number {
    return serverDaysBetween(this.#openTime, this.getServerTime());
  }

  /** Midnights of the device between a and b, both in seconds. */
  getHowManyDayAtoB(a: number, b: number): number {
    const midnight = new Date(a * 1000).setHours(24, 0, 0, 0) / 1000;
    return b > midnight ? Math.ceil((b - midnight) / DAY_SECONDS) : 0;
  }

  /** Seconds until that time of the server's day; [24, 0, 0] is the coming midnight. */
  getLeftTime(time: TimeOfDay): number {
    return this.getLeftTime2(this.getServerTime(false), time);
  }

  getLeftTime2(now: number, [hour, minute, second]: TimeOfDay): number {
    return serverDayStart(now) + hour * 3600 + minute * 60 + second - now;
  }

  /** "25:00:07" */
  getFormatBySecond1(seconds = 0, separator = ':'): string {
    return clockText(seconds, separator);
  }

  /** "3天5小时" */
  getFormatBySecond2(seconds: number): string {
    return durationText(Math.max(0, seconds));
  }

  /** "1天02:03:04" */
  getFormatBySecond3(seconds: number): string {
    return countdownText(Math.max(0, seconds));
  }

  /** How long something is still valid that ends at `expiry`. */
  getFormatBySecond4(expiry: number): string {
    const left = expiry - this.getServerTime();
    return left > 0 ? durationText(left) : i18n('已过期');
  }

  getTimeLeftDescBySecond(secondsOffline: number): string {
    return agoText(secondsOffline);
  }

  checkEntranceTime(): void {
    this.dispatchEvent(TimerManagerEventType.CheckEntranceTime);
  }

  setTimeScale(scale: number): void {
    this._timeScale = scale;
  }

  setTimeScaleExtra(scale: number): void {
    this._timeScaleExtra = scale;
  }

  getTimeScale(): number {
    return this._timeScale * this._timeScaleExtra;
  }

  /** How many timers were started here. */
  get count(): number {
    return this._count;
  }

  doTimer(seconds: number, callback: () => unknown, owner?: unknown): number {
    this._count++;
    return TimeMgr.Ins.callLater(seconds, callback, owner);
  }

  doFrame(frames: number, callback: () => unknown, owner?: unknown): number {
    this._count++;
    return TimeMgr.Ins.callFew(callback, owner, frames);
  }

  createWeeklySchedule(): WeeklySchedule {
    return new WeeklySchedule();
  }
}
