/*
 * Counts down to a moment in server time and then calls back. setLeftTime fixes the end and starts
 * the ticks, and the time left is worked out anew from serverTime at each use, so a late tick does
 * not make the countdown drift.
 */
import { serverTime, TimerManager } from '#client/core/manager/TimerManager';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child } from '#client/extension/prefab/child';

import { Timer } from '#client/extension/time/Timer';
export enum TimerFormat {
  /** "25:00:07" */
  Clock = 1,
  /** "3天5小时" */
  Short = 2,
}

/** Counts down to a moment; the part of the screen that shows it can be hidden. */
@RefClass
export class TimerComponent extends BaseComponent {
  @child(GameLabel) accessor lb_time!: GameLabel;
  #end = 0;
  readonly #timer = new Timer(this);
  #format = TimerFormat.Clock;
  #done = (): void => {};

  setLeftTime(seconds: number, onEnd: () => void, owner: unknown, format = TimerFormat.Clock): void {
    this.#end = serverTime() + seconds;
    this.#done = () => onEnd.call(owner);
    this.#format = format;
    this.#timer.every(1, this.#tick);
    // Shows the time at once instead of at the first tick. The callback still waits for a tick,
    // even with 0 seconds.
    this.#show();
  }

  showNode(): void {
    this.#part.active = true;
  }

  hideNode(): void {
    this.#part.active = false;
    // A hidden countdown stops without calling back, and showNode does not start it again: that
    // takes another setLeftTime.
    this.#timer.stop();
  }

  protected override onDestroy(): void {
    this.#timer.stop();
  }

  get #part() {
    return this.node.find('timeNode') ?? this.lb_time.node;
  }

  get #left(): number {
    return Math.max(0, this.#end - serverTime());
  }

  #tick(): void {
    this.#show();
    if (this.#left > 0) return;
    // Stops before the callback, so that a callback which calls setLeftTime doesn't have its new
    // countdown stopped.
    this.#timer.stop();
    this.#done();
  }

  #show(): void {
    const { Ins } = TimerManager;
    this.lb_time.string = this.#format === TimerFormat.Short ? Ins.getFormatBySecond2(this.#left) : Ins.getFormatBySecond1(this.#left);
  }
}
