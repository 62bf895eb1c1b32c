import { ZoneType } from '#client/core/zone/ZoneConfig';
import { ZoneUtils } from '#client/core/zone/ZoneUtils';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameSprite } from '#client/extension/display/GameSprite';
import { child } from '#client/extension/prefab/child';
import { clock } from '#client/extension/time/clock';
import { BaseView } from '#client/extension/ui/BaseView';
import { UIEventType } from '#client/extension/ui/UIEventType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { logoPicture } from '#client/module/login/logo';
import { tween } from '#engine/tween';

/** Long enough to be read, in ms. */
const SHORTEST = 1200;
const FADE_SECONDS = 0.3;

/** Greets the player while the start screen gets ready behind it. */
@RefClass
export class SplashScreenView extends BaseView {
  override skinName = 'login/prefabs/view/login/SplashScreenView';
  override isPlayDefaultCloseSound = false;
  override ignoreWidgetTopAdjust = true;
  override ignoreWidgetBottomAdjust = true;
  @child(GameSprite) accessor img_bg!: GameSprite;
  @child(GameSprite) accessor icon!: GameSprite;
  #since = 0;

  override initRunData(): void {
    const isJapan = ZoneUtils.Ins.area === ZoneType.JA;
    this.img_bg.source = `login/new_ui/bg/${isJapan ? 'jalaunch' : 'denglu_bg_jzydi'}.jpg`;
    if (isJapan) this.img_bg.sizeMode = 'raw';
    this.icon.source = logoPicture();
    this.icon.node.active = !isJapan;
    this.#since = clock.now();
  }

  /** The next screen stands, perhaps before the greeting has come. */
  static end(): void {
    const splash = UIMgr.Ins.getView(SplashScreenView);
    if (splash) splash.leave();
    else UIMgr.Ins.close(SplashScreenView);
  }

  /** Until the greeting is over the first screen has the line to itself: what may come later waits for that. */
  static afterwards(action: () => void): void {
    const wait = (): void => {
      if (UIMgr.Ins.isOpen(SplashScreenView)) return;
      UIMgr.Ins.removeListener(UIEventType.Close, wait, null);
      action();
    };
    UIMgr.Ins.addListener(UIEventType.Close, wait, null);
    wait();
  }

  leave(): void {
    const rest = Math.max(0, this.#since + SHORTEST - clock.now()) / 1000;
    this.needs.later(rest, () => {
      tween(this.root).to(FADE_SECONDS, { opacity: 0 }).call(() => this.close(true)).start();
    });
  }
}
