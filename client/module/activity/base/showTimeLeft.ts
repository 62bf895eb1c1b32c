import { serverTime, TimerManager } from '#client/core/manager/TimerManager';
import type { GameLabel } from '#client/extension/display/GameLabel';
import { TimeMgr } from '#client/extension/time/TimeMgr';

/** Shows, second by second, how long it is until `endDt`. Whoever calls it removes the timer whose id it returns. */
export function showTimeLeft(label: GameLabel, endDt: () => number, owner: object): number {
  const show = (): void => {
    label.string = TimerManager.Ins.getFormatBySecond2(Math.max(endDt() - serverTime(), 0));
  };
  show();
  return TimeMgr.Ins.callInterval(1, show, owner);
}
