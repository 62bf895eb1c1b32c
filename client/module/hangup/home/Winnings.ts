import type { BaseEntityDataLoader } from '#client/core/entity/BaseEntityDataLoader';
import { single } from '#client/extension/basecore/Single';
import { HangUpModuleEventType } from '#client/module/hangup/HangUpEnum';
import { HangUpModule } from '#client/module/hangup/HangUpModule';
import { HomeMoments } from '#client/module/main/HomeMoments';

/** What the campaign has paid while the player looked elsewhere: it is his, and he sees all of it at once when he comes home. */
export class Winnings {
  static get Ins() {
    return single(this);
  }

  #unseen: BaseEntityDataLoader[] = [];

  add(rewards: readonly BaseEntityDataLoader[]): void {
    const isWaiting = this.#unseen.length > 0;
    this.#unseen.push(...rewards);
    if (!isWaiting && rewards.length) HomeMoments.Ins.whenFree(() => HangUpModule.Ins.dispatchEvent(HangUpModuleEventType.Won, this.#unseen.splice(0)));
  }
}
