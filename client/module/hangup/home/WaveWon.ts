import { GameLabel } from '#client/extension/display/GameLabel';
import { i18n } from '#client/extension/i18n/i18n';
import { child } from '#client/extension/prefab/child';
import { SubView } from '#client/extension/ui/SubView';
import { UIEventType } from '#client/extension/ui/UIEventType';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { easing } from '#engine/easing';
import { stopTweens, tween } from '#engine/tween';

/** It snaps in while the team is in the air, and makes room for the next wave. */
const [LATE, SNAP, STAYS, GOES] = [0.2, 0.12, 0.5, 0.14];

/** A ribbon says which wave has just been won. */
export class WaveWon extends SubView {
  @child(GameLabel) accessor lb_won!: GameLabel;

  /** What opens isn't mixed up with it. */
  override addEvents(): void {
    this.needs.listen(UIMgr.Ins, UIEventType.Open, () => UIMgr.Ins.isLayerFree(UILayerType.View) || this.stop());
  }

  override removeEvents(): void {
    this.stop();
  }

  announce(round: number): void {
    const { root } = this;
    this.lb_won.string = i18n`第${round}波 胜利`;
    stopTweens(root);
    root.active = true;
    Object.assign(root, { scaleX: 0.1, scaleY: 1, opacity: 0 });
    tween(root)
      .delay(LATE)
      .to(SNAP, { scaleX: 1, opacity: 255 }, easing.backOut)
      .delay(STAYS)
      .to(GOES, { scaleY: 0.1, opacity: 0 }, easing.quadIn)
      .call(() => (root.active = false))
      .start();
  }

  stop(): void {
    stopTweens(this.root);
    this.root.active = false;
  }
}
