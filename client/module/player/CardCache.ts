import { serverTime } from '#client/core/manager/TimerManager';
import { Dictionary } from '#client/extension/basecore/Dictionary';

/** Cards of other players, with the time at which the server sent them. */
export class CardCache<T> extends Dictionary<string, { info: T; dt: number }> {
  keep(key: string, info: T): void {
    this.setValue(key, { info, dt: serverTime() });
  }

  isFresh(key: string, seconds: number): boolean {
    const held = this.getValue(key);
    return held !== undefined && serverTime() - held.dt < seconds;
  }
}
