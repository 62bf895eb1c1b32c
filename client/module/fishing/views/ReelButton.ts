import type { GameLabel } from '#client/extension/display/GameLabel';
import type { GameSprite } from '#client/extension/display/GameSprite';
import { i18n } from '#client/extension/i18n/i18n';
import { openView } from '#client/extension/ui/openView';
import { FishingModule } from '#client/module/fishing/FishingModule';

interface Parts {
  readonly img_rim: GameSprite;
  readonly lb_cast: GameLabel;
}

/** The big button of the pier: throws the line out, reels it in, and shows who hangs on it. */
export class ReelButton {
  constructor(private readonly parts: Parts) {}

  press(): void {
    const fishing = FishingModule.Ins;
    if (fishing.cast.isPulling) return fishing.cast.reelIn();
    if (fishing.waitingFishing) return;
    if (fishing.currentfish) openView('FishDetailView');
    else fishing.startFishing();
  }

  update(): void {
    const { cast: { isPulling, pullLeft }, waitingFishing, currentfish } = FishingModule.Ins;
    this.parts.img_rim.fillRange = isPulling ? -pullLeft : 0;
    const text = isPulling ? i18n('收线') : waitingFishing ? i18n('等鱼…') : currentfish ? i18n('看鱼') : i18n('抛竿');
    if (this.parts.lb_cast.string !== text) this.parts.lb_cast.string = text;
  }
}
