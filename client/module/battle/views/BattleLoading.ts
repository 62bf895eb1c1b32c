import { GameLabel } from '#client/extension/display/GameLabel';
import { child } from '#client/extension/prefab/child';
import { TimeMgr } from '#client/extension/time/TimeMgr';
import { SubView } from '#client/extension/ui/SubView';
import { LoadingBar } from '#client/module/common/LoadingBar';
import { stopTweens, tween } from '#engine/tween';
import { Widget } from '#engine/Widget';

const FADE_SECONDS = 0.25;
/** In ms. What comes sooner needs no full bar. */
const SHORT = 400;

/** Covers a battle until it is there. */
export class BattleLoading extends SubView {
  @child(Widget, 'bar') accessor _progressWidget!: Widget;
  @child(GameLabel) accessor tipText!: GameLabel;
  _doneCallback: (() => void) | null = null;
  #bar: LoadingBar | null = null;
  #since = 0;

  /** `done` is called once, when the cover has gone or its screen closes. */
  override initRunData(done: (() => void) | null = null): void {
    this._doneCallback = done;
    this.root.opacity = 255;
    this.#since = TimeMgr.Ins.timestamp;
  }

  override addEvents(): void {
    this.#bar = new LoadingBar(this._progressWidget, this.tipText);
    this.#bar.start(this.needs);
  }

  complete(): void {
    const fade = (): void => void tween(this.root).to(FADE_SECONDS, { opacity: 0 }).call(() => this.hide()).start();
    if (TimeMgr.Ins.timestamp - this.#since < SHORT) fade();
    else this.#bar?.complete(this.needs, fade);
  }

  override removeEvents(): void {
    this.#bar = null;
    stopTweens(this.root);
    const done = this._doneCallback;
    this._doneCallback = null;
    done?.();
  }
}
