import { serverTime, TimerManager } from '#client/core/manager/TimerManager';
import type { GameLabel } from '#client/extension/display/GameLabel';
import type { Timer } from '#client/extension/time/Timer';

/** Shows, second by second, how long it is until `endDt`. */
export function showTimeLeft(timer: Timer, label: GameLabel, endDt: () => number): void {
  const show = (): void => {
    label.string = TimerManager.Ins.getFormatBySecond2(Math.max(endDt() - serverTime(), 0));
  };
  show();
  timer.every(1, show);
}
