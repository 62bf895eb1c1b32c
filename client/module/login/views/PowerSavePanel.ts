import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { i18n } from '#client/extension/i18n/i18n';
import { child } from '#client/extension/prefab/child';
import { shell } from '#client/extension/shell/shell';
import { clock } from '#client/extension/time/clock';
import { BaseView } from '#client/extension/ui/BaseView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { PowerSaveDescView } from '#client/module/login/views/PowerSaveDescView';
import { SettingModule } from '#client/module/setting/SettingModule';
import { Drawing } from '#engine/Drawing';
import { Node } from '#engine/Node';
import { screen } from '#engine/screen';
import { TouchType, type Touch } from '#engine/Touches';

/** The layers below the dark screen. They aren't drawn meanwhile. */
const COVERED = [
  UILayerType.FullScreen,
  UILayerType.Menu,
  UILayerType.View,
  UILayerType.Tooltip,
  UILayerType.ExtGame,
  UILayerType.Post,
];

/** Pictures a second: nobody looks at the dark screen, and the phone may lie there all night. The game itself moves on at its usual speed. */
const [BRIGHT, DARK] = [60, 12];

/** Half of the dark square, larger than any screen. */
const REACH = 2000;

/** Lies over the game and counts the time without a touch. Then it turns the screen dark, until the next touch. */
@RefClass
export class PowerSavePanel extends BaseView {
  override skinName = 'login/prefabs/view/login/PowerSavePanel';
  override isBlockInputEvents = false;
  override ignoreWidgetTopAdjust = true;
  override ignoreWidgetBottomAdjust = true;
  @child(Node) accessor gp_dark!: Node;
  @child(GameLabel) accessor lb_time!: GameLabel;
  @child(GameLabel) accessor lb_date!: GameLabel;
  #lastTouch = 0;

  override init(): void {
    this.gp_dark.getComponent(Drawing)!.area([[-REACH, -REACH], [-REACH, REACH], [REACH, REACH], [REACH, -REACH]], '#0B0A14');
    this.root.on(TouchType.Start, (touch: Touch) => this.#touched(touch));
  }

  override initRunData(): void {
    this.#lastTouch = clock.now();
    this.#turnDark(false);
  }

  override addEvents(): void {
    this.needs.every(1, () => this.#look());
    this.needs.add(shell.onVisibility(() => {}, () => this.#wake()));
  }

  override onClose(): void {
    this.#turnDark(false);
  }

  /** The touch that wakes the game does nothing else. */
  #touched(touch: Touch): void {
    if (this.gp_dark.active) touch.keep();
    this.#wake();
  }

  /** Who comes back to the page is here as much as somebody who touches it. */
  #wake(): void {
    this.#lastTouch = clock.now();
    if (this.gp_dark.active) this.#turnDark(false);
  }

  #look(): void {
    const seconds = SettingModule.Ins.powerSaveIdleTime;
    const isIdle = seconds > 0 && clock.now() - this.#lastTouch >= seconds * 1000;
    if (isIdle !== this.gp_dark.active) this.#turnDark(isIdle);
    if (isIdle) this.#showTime();
  }

  #turnDark(dark: boolean): void {
    this.gp_dark.active = dark;
    screen.frameRate = dark ? DARK : BRIGHT;
    for (const layer of COVERED) UIMgr.Ins.getLayer(layer).opacity = dark ? 0 : 255;
    if (dark) UIMgr.Ins.open(PowerSaveDescView, UILayerType.SideCover);
    else UIMgr.Ins.close(PowerSaveDescView);
  }

  #showTime(): void {
    const now = new Date(clock.now());
    this.lb_time.string = `${now.getHours()}:${String(now.getMinutes()).padStart(2, '0')}`;
    this.lb_date.string = i18n`${now.getMonth() + 1}月${now.getDate()}日`;
  }
}
