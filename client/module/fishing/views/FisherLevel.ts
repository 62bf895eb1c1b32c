import { FishingExpLO } from '#client/config/lo/FishingExpLO';
import type { GameLabel } from '#client/extension/display/GameLabel';
import type { GameSpine } from '#client/extension/display/GameSpine';
import { i18n } from '#client/extension/i18n/i18n';
import { FishingModule } from '#client/module/fishing/FishingModule';
import type { commonProgressBar } from '#client/pieces/progressBar/commonProgressBar';
import { easing } from '#engine/easing';
import type { Node } from '#engine/Node';
import { tween, type Tween } from '#engine/tween';

interface Parts {
  readonly _lb_fishingLevel: GameLabel;
  readonly _lb_fishingExp: GameLabel;
  readonly _expbar: commonProgressBar;
  readonly img_brocken: Node;
  readonly _sp_levelup: GameSpine;
  readonly _lb_level_up_effect: GameLabel;
}

const LEVEL_UP = 'fishing/spine/ui_yufushengjila/ui_yufushengjila';

/** The fisher's level on the pier: how far the next one is, a mark when it waits for a breakthrough, and the cheer when it rises. */
export class FisherLevel {
  #mark: Tween<Node> | null = null;
  #caption: Tween<Node> | null = null;

  constructor(private readonly parts: Parts) {}

  update(): void {
    const { fishingLevel, fishingExp } = FishingModule.Ins.fishingInfo!;
    const { exp = 0 } = FishingExpLO.get(fishingLevel) ?? {};
    this.#showLevel();
    this.parts._lb_fishingExp.string = exp ? `${fishingExp}/${exp}` : i18n('已满级');
    this.parts._expbar.curValue = exp ? Math.min(fishingExp / exp, 1) : 1;
    this.#showBreakthrough(FishingModule.Ins.checkFishingBreakthrough());
  }

  cheer(): void {
    const { _sp_levelup: effect, _lb_level_up_effect: caption } = this.parts;
    effect.node.opacity = 255;
    effect.source = LEVEL_UP;
    effect.setCompleteListener(() => {
      effect.setCompleteListener(null);
      effect.node.opacity = caption.node.opacity = 0;
    });
    effect.play('ui_yufushengjila', false, true);
    this.#caption ??= tween(caption.node).to(0, { opacity: 0 }).delay(0.5).to(0.5, { opacity: 255 }).to(1, { opacity: 0 });
    this.#caption.start();
    this.#showLevel();
  }

  #showLevel(): void {
    this.parts._lb_fishingLevel.string = i18n`渔夫等级\nLv.${FishingModule.Ins.fishingInfo!.fishingLevel}`;
  }

  #showBreakthrough(isDue: boolean): void {
    const { img_brocken: mark } = this.parts;
    mark.active = isDue;
    this.#mark?.stop();
    this.#mark = null;
    if (!isDue) return;
    mark.scale = 1;
    this.#mark = tween(mark).to(0.5, { scale: 1.15 }, easing.sineInOut).to(0.5, { scale: 1 }, easing.sineInOut).repeat(Infinity).start();
  }
}
