import type { Point } from '#engine/Node';
import { TimeMgr } from '#client/extension/time/TimeMgr';
import { EventSubView } from '#client/extension/ui/SubView';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { HangUpModule } from '#client/module/hangup/HangUpModule';

const GLANCE = 0.5;

/** Where nobody fights for the player, it shows how he does it himself, until he does. The guide has a finger of its own. */
export class TapHint extends EventSubView {
  #timer = 0;

  /** `enemySpot`: where a tap would strike somebody right now. */
  start(enemySpot: () => Point | null): void {
    this.#timer = TimeMgr.Ins.callInterval(GLANCE, () => {
      const spot = HangUpModule.Ins.waitsForTaps && !UIMgr.Ins.isOpen('GuideView') ? enemySpot() : null;
      this.root.active = spot !== null;
      if (spot) Object.assign(this.root, this.root.parent!.toLocal(spot));
    });
  }

  stop(): void {
    TimeMgr.Ins.remove(this.#timer);
  }
}
