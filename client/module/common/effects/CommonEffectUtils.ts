import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { CommonEffectView } from '#client/module/common/effects/CommonEffectView';
import type { FightUp } from '#client/module/common/effects/FightUpEffect';

export class CommonEffectUtils {
  static readonly #holders = new Set<object>();
  static #waiting: FightUp | null = null;

  static playFightUpEffect(add: number, total: number): void {
    if (this.#holders.size) this.#waiting = { add: add + (this.#waiting?.add ?? 0), total };
    else UIMgr.Ins.open(CommonEffectView, UILayerType.Post, { add, total });
  }

  /** Something better is shown right now: these effects wait until everybody who held them says `goOn`. */
  static hold(holder: object): void {
    this.#holders.add(holder);
  }

  static goOn(holder: object): void {
    this.#holders.delete(holder);
    const waiting = this.#waiting;
    if (!waiting || this.#holders.size) return;
    this.#waiting = null;
    this.playFightUpEffect(waiting.add, waiting.total);
  }
}
