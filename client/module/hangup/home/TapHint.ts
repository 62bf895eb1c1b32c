import { TimeMgr } from '#client/extension/time/TimeMgr';
import { EventSubView } from '#client/extension/ui/SubView';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { HangUpModule } from '#client/module/hangup/HangUpModule';

const GLANCE = 0.5;

/** Where nobody fights for the player, it shows how he does it himself, until he does. The guide has a finger of its own. */
export class TapHint extends EventSubView {
  #timer = 0;

  start(): void {
    this.#timer = TimeMgr.Ins.callInterval(GLANCE, () => (this.root.active = HangUpModule.Ins.waitsForTaps && !UIMgr.Ins.isOpen('GuideView')));
  }

  stop(): void {
    TimeMgr.Ins.remove(this.#timer);
  }
}
