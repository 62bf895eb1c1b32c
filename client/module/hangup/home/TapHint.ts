import { SubView } from '#client/extension/ui/SubView';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { HangUpModule } from '#client/module/hangup/HangUpModule';
import type { Point } from '#engine/Node';

const GLANCE = 0.5;

/** Where nobody fights for the player, it shows how he does it himself, until he does. The guide has a finger of its own. */
export class TapHint extends SubView {
  /** Where a tap would strike somebody right now. */
  enemySpot: () => Point | null = () => null;

  override addEvents(): void {
    this.needs.every(GLANCE, () => {
      const spot = HangUpModule.Ins.waitsForTaps && !UIMgr.Ins.isOpen('GuideView') ? this.enemySpot() : null;
      this.root.active = spot !== null;
      if (spot) Object.assign(this.root, this.root.parent!.toLocal(spot));
    });
  }
}
