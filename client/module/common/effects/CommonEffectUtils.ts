import { eachRun } from '#client/extension/basecore/Single';
import { TimeMgr } from '#client/extension/time/TimeMgr';
import type { Needs } from '#client/extension/ui/Needs';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { CommonEffectView } from '#client/module/common/effects/CommonEffectView';
import type { FightUp } from '#client/module/common/effects/FightUpEffect';
import { HomeMoments } from '#client/module/main/HomeMoments';

/** In seconds: until then whatever celebrates the same step has opened, and can hold the effect. */
const PATIENCE = 0.3;

/** What a screen celebrates with: nodes of the shared effect. */
const PARTS = { ActView348: ['gougou', 'zi_zhangjietongguan'] } as const;

export class CommonEffectUtils {
  static readonly #now = eachRun(() => ({ holders: new Set<object>(), waiting: null as FightUp | null }));

  /** Changes that come at the same time are shown as one. */
  static playFightUpEffect(add: number, total: number): void {
    const now = this.#now();
    if (!now.waiting) TimeMgr.Ins.callLater(PATIENCE, () => this.#play());
    now.waiting = { add: add + (now.waiting?.add ?? 0), total };
  }

  static celebrate(view: keyof typeof PARTS): void {
    UIMgr.Ins.open(CommonEffectView, UILayerType.Post, { parts: PARTS[view] });
  }

  /** Something better is shown right now: these effects wait until everybody who held them says `goOn`. */
  static hold(holder: object): void {
    this.#now().holders.add(holder);
  }

  /** As long as a screen is open. */
  static holdWhile(needs: Needs): void {
    this.hold(needs);
    needs.add(() => this.goOn(needs));
  }

  static get isHeld(): boolean {
    return this.#now().holders.size > 0;
  }

  /** Often the next panel follows at once: the effect lets it go first. */
  static goOn(holder: object): void {
    this.#now().holders.delete(holder);
    TimeMgr.Ins.callLater(PATIENCE, () => this.#play());
  }

  static #play(): void {
    const now = this.#now();
    if (!now.waiting || now.holders.size) return;
    if (HomeMoments.Ins.isNextDue || UIMgr.Ins.isOpening(UILayerType.View)) return void TimeMgr.Ins.callLater(PATIENCE, () => this.#play());
    const effect = now.waiting;
    now.waiting = null;
    UIMgr.Ins.open(CommonEffectView, UILayerType.Post, effect);
  }
}
