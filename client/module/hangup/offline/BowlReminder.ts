import { i18n } from '#client/extension/i18n/i18n';
import { shell } from '#client/extension/shell/shell';
import { hangupCache } from '#client/module/hangup/HangupCacheVo';
import { fillingTime } from '#client/module/hangup/offline/bowl';

/** Whoever has left the game running elsewhere hears from his device when the bowl is full. */
export class BowlReminder {
  #endWatch = (): void => {};
  #takeBack = (): void => {};

  get isPossible(): boolean {
    return shell.reminder !== null;
  }

  get isOn(): boolean {
    return this.isPossible && hangupCache.load().isSubscribed;
  }

  start(): void {
    this.#endWatch = shell.onVisibility(() => this.#left(), () => this.#takeBack());
  }

  stop(): void {
    this.#endWatch();
    this.#takeBack();
  }

  /** `answered` says whether the player lets the device speak up; it isn't called when he wants no reminder any more. */
  subscribe(isOn: boolean, answered: (isAllowed: boolean) => void): void {
    if (!isOn) return hangupCache.save({ isSubscribed: false });
    shell.reminder?.ask((isAllowed) => {
      hangupCache.save({ isSubscribed: isAllowed });
      answered(isAllowed);
    });
  }

  #left(): void {
    const { seconds, limit } = fillingTime();
    if (this.isOn && seconds < limit) this.#takeBack = shell.reminder!.remind(limit - seconds, i18n('饭盆满了，快来领取挂机奖励！'));
  }
}
