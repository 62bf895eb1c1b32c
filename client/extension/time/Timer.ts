import { TimeMgr } from '#client/extension/time/TimeMgr';

/** For one thing at a time: what it is set to replaces what it was set to before. */
export class Timer {
  #id = 0;

  constructor(private readonly owner?: unknown) {}

  /** Something is still to come. */
  get isSet(): boolean {
    return this.#id > 0;
  }

  /** Without an action it only `isSet` until then. */
  later(seconds: number, action: () => unknown = () => {}): void {
    this.stop();
    this.#id = TimeMgr.Ins.callLater(seconds, () => this.#run(action), this.owner);
  }

  every(seconds: number, action: () => unknown): void {
    this.stop();
    this.#id = TimeMgr.Ins.callInterval(seconds, action, this.owner);
  }

  nextFrame(action: () => unknown): void {
    this.stop();
    this.#id = TimeMgr.Ins.callFew(() => this.#run(action), this.owner);
  }

  stop(): void {
    TimeMgr.Ins.remove(this.#id);
    this.#id = 0;
  }

  #run(action: () => unknown): void {
    this.#id = 0;
    action.call(this.owner);
  }
}
