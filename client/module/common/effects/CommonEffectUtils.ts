import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { CommonEffectView } from '#client/module/common/effects/CommonEffectView';
import type { FightUp } from '#client/module/common/effects/FightUpEffect';

export class CommonEffectUtils {
  static #isHeld = false;
  static #waiting: FightUp | null = null;

  static playFightUpEffect(add: number, total: number): void {
    if (this.#isHeld) this.#waiting = { add: add + (this.#waiting?.add ?? 0), total };
    else UIMgr.Ins.open(CommonEffectView, UILayerType.Post, { add, total });
  }

  /** Something better is shown right now: these effects wait until `goOn`. */
  static hold(): void {
    this.#isHeld = true;
  }

  static goOn(): void {
    this.#isHeld = false;
    const waiting = this.#waiting;
    this.#waiting = null;
    if (waiting) this.playFightUpEffect(waiting.add, waiting.total);
  }
}
