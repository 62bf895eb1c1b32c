import { single } from '#client/extension/basecore/Single';
import { logger } from '#client/extension/log/logger';
import { clock } from '#client/extension/time/clock';
import { UpdateMgr } from '#client/extension/update/UpdateMgr';

type Timer = {
  id: number;
  due: number;
  /** The timer runs in a later frame than this one, so never in the frame that started it. */
  afterFrame: number;
  /** In ms; 0 for a timer that runs once. */
  interval: number;
  callback: () => unknown;
  owner: unknown;
};

/**
 * Timers on real time. Frames stop while the page is hidden; in the first frame after that,
 * each timer that came due in between runs once, the earliest first. A timer ends with the component that owns it.
 */
export class TimeMgr {
  static get Ins() {
    return single(this);
  }

  /** Sorted by due time. */
  readonly #timers: Timer[] = [];
  #lastId = 0;

  constructor() {
    UpdateMgr.Ins.addUpdateHandler(this);
  }

  /** In ms. */
  get timestamp(): number {
    return clock.now();
  }

  callLater(seconds: number, callback: () => unknown, owner?: unknown): number {
    return this.#start({ seconds, callback, owner });
  }

  callInterval(seconds: number, callback: () => unknown, owner?: unknown): number {
    return this.#start({ seconds, interval: seconds * 1000, callback, owner });
  }

  /** Runs the callback in the next frame, when the nodes changed in this one have been laid out. */
  callFew(callback: () => unknown, owner?: unknown, frames = 1): number {
    return this.#start({ frames, callback, owner });
  }

  remove(id: number): void {
    const position = this.#timers.findIndex((timer) => timer.id === id);
    if (position >= 0) this.#timers.splice(position, 1);
  }

  onUpdate(): void {
    const now = clock.now();
    if (!this.#timers.length || this.#timers[0]!.due > now) return;
    const frame = UpdateMgr.Ins.frame;
    const due = this.#timers.filter((timer) => timer.due <= now && timer.afterFrame < frame);
    for (const timer of due) if (this.#timers.includes(timer)) this.#run(timer, now);
  }

  #start(options: { seconds?: number; frames?: number; interval?: number; callback: () => unknown; owner: unknown }): number {
    const { seconds = 0, frames = 1, interval = 0, callback, owner } = options;
    const id = ++this.#lastId;
    const afterFrame = UpdateMgr.Ins.frame + frames - 1;
    this.#insert({ id, due: clock.now() + seconds * 1000, afterFrame, interval, callback, owner });
    return id;
  }

  #insert(timer: Timer): void {
    const position = this.#timers.findIndex((other) => other.due > timer.due);
    this.#timers.splice(position < 0 ? this.#timers.length : position, 0, timer);
  }

  #run(timer: Timer, now: number): void {
    this.remove(timer.id);
    if ((timer.owner as { isValid?: boolean } | undefined)?.isValid === false) return;
    if (timer.interval > 0) {
      const next = timer.due + timer.interval;
      timer.due = next > now ? next : now + timer.interval;
      this.#insert(timer);
    }
    try {
      timer.callback.call(timer.owner);
    } catch (error) {
      logger.error('a timer failed', error);
    }
  }
}
