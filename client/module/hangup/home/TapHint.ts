import { TimeMgr } from '#client/extension/time/TimeMgr';
import { EventSubView } from '#client/extension/ui/SubView';
import { HangUpModule } from '#client/module/hangup/HangUpModule';

const GLANCE = 0.5;

/** Where nobody fights for the player, it shows how he does it himself, until he does. */
export class TapHint extends EventSubView {
  #timer = 0;

  start(): void {
    this.#timer = TimeMgr.Ins.callInterval(GLANCE, () => (this.root.active = HangUpModule.Ins.waitsForTaps));
  }

  stop(): void {
    TimeMgr.Ins.remove(this.#timer);
  }
}
