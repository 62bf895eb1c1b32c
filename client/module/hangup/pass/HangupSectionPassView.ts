/*
 * Shows the chapter of a passed section as a card that falls in after a short wait, and closes on
 * a tap or when the countdown ends. `initRunData` fills the card and resets the countdown,
 * `addEvents` starts the animation, the tap and the ticks, and `onClose` hands control back
 * through the caller's callback, whichever way the view was closed.
 */
import { HangUpChapterLO } from '#client/config/lo/HangUpChapterLO';
import { HangUpLO } from '#client/config/lo/HangUpLO';
import { ResPathUtils } from '#client/core/utils/ResPathUtils';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSpine } from '#client/extension/display/GameSpine';
import { GameSprite } from '#client/extension/display/GameSprite';
import { i18n } from '#client/extension/i18n/i18n';
import { child } from '#client/extension/prefab/child';
import { BasePanel } from '#client/extension/ui/BasePanel';
import { easing } from '#engine/easing';
import { Node } from '#engine/Node';
import { onTap } from '#engine/tap';
import { tween } from '#engine/tween';

const SECONDS = 10;

type Data = { sectionID: number; cb?: () => void };

/** In seconds: until then the lamp is being hung up, and then the moment becomes a postcard. */
const MOMENT = 1.2;

/** The postcard from a chapter that is free again. Whoever closes it, the campaign goes on then. */
@RefClass
export class HangupSectionPassView extends BasePanel {
  override skinName = 'hangup/prefabs/view/hangup_section_pass_view';
  /** What the chapter has paid stands in the panel behind, and stays readable. */
  override darkAlpha = 0;
  @child(GameSprite) accessor img_place!: GameSprite;
  @child(GameSprite) accessor img_sp!: GameSprite;
  @child(GameSpine) accessor model!: GameSpine;
  @child(GameLabel) accessor lb_title!: GameLabel;
  @child(GameLabel) accessor lb_tip!: GameLabel;
  @child(GameLabel) accessor lb_cd!: GameLabel;
  private _cd = SECONDS;
  @child(Node) accessor card!: Node;
  @child(Node) accessor flash!: Node;
  #data: Data | null = null;

  override initRunData(data: Data): void {
    this.#data = data;
    // The section and its chapter must both be in the config, as neither lookup is checked.
    const { name, desc, img, background } = HangUpChapterLO.get(HangUpLO.get(data.sectionID)!.chapterID)!;
    this.lb_title.string = name;
    this.lb_tip.string = desc;
    this.img_sp.source = ResPathUtils.getShuzhiPath(img);
    this.img_place.source = ResPathUtils.getShuzhiPath(background);
    this.model.play('ui_zhangjietongguan_02', false, true);
    this._cd = SECONDS;
    this.#showTime();
  }

  override addEvents(): void {
    this.#develop();
    // While the card is still invisible its opacity is 0, and a tap does nothing.
    this.needs.add(onTap(this.root, () => void (this.card.opacity && this.close())));
    this.needs.every(1, () => {
      this._cd--;
      // Counts 9 down to 1 on the label; the tenth tick closes the view.
      if (this._cd > 0) this.#showTime();
      else this.close();
    });
  }

  override onClose(): void {
    const goOn = this.#data?.cb;
    // Cleared before the call, so the callback runs once at most, and new data set by a callback
    // that opens this view again is not lost.
    this.#data = null;
    goOn?.();
  }

  /** A flash, and the picture hangs on the rope. */
  #develop(): void {
    const { card, flash } = this;
    const { y } = card;
    this.isClickMaskerToClose = false;
    Object.assign(card, { opacity: 0, y: y + 60, scale: 1.1 });
    flash.opacity = 0;
    // The flash is brightest at 1.12 + 0.08 = 1.2 seconds, just when the card begins to appear and
    // the mask may be clicked.
    const [light, fall] = [
      tween(flash).delay(MOMENT - 0.08).to(0.08, { opacity: 230 }).to(0.3, { opacity: 0 }).start(),
      tween(card).delay(MOMENT).call(() => (this.isClickMaskerToClose = true)).to(0.35, { opacity: 255, y, scale: 1 }, easing.backOut).start(),
    ];
    // Closing in the middle of the fall must leave the card at its resting place; otherwise the
    // next opening would take a shifted `y` as its goal.
    this.needs.add(() => {
      light.stop();
      fall.stop();
      Object.assign(card, { opacity: 255, y, scale: 1 });
    });
  }

  #showTime(): void {
    this.lb_cd.string = i18n`${this._cd}秒后自动关闭`;
  }
}
