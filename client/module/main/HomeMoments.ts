import { single } from '#client/extension/basecore/Single';
import { TimeMgr } from '#client/extension/time/TimeMgr';
import { UIEventType } from '#client/extension/ui/UIEventType';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';

/** Until the next one looks whether the way is free, the last one has opened. */
const BREATH = 0.5;

/** What the player is to see on the home screen: one thing after the other, as soon as nothing else lies over it. */
export class HomeMoments {
  static get Ins() { return single(this); }

  #waiting: (() => void)[] = [];
  #timer = 0;

  constructor() {
    for (const event of [UIEventType.Close, UIEventType.TweenPlayDone]) UIMgr.Ins.addListener(event, this.#look, this);
  }

  get isHomeFree(): boolean {
    return UIMgr.Ins.isOpenAndShowed('HangUpView') && UIMgr.Ins.isLayerFree(UILayerType.View);
  }

  /** The next one comes in a moment, or is on its way: its screen may have to be loaded first. */
  get isNextDue(): boolean {
    return (this.#waiting.length > 0 || this.#timer > 0) && this.isHomeFree;
  }

  add(show: () => void): void {
    this.#waiting.push(show);
    this.#look();
  }

  /** Whoever leaves the game has no more use for them. */
  clear(): void {
    this.#waiting = [];
  }

  #look(): void {
    if (!this.#timer && this.#waiting.length) this.#showSoon();
  }

  #showSoon(): void {
    this.#timer = TimeMgr.Ins.callLater(BREATH, () => {
      this.#timer = 0;
      const show = this.isHomeFree && this.#waiting.shift();
      if (!show) return;
      show();
      this.#showSoon();
    });
  }
}
