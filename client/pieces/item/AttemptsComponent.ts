/*
 * Shows how many attempts are left, as a number and as a row of hooks, and counts down to the next
 * one. `setData` draws it all and ticks once, so the countdown is right at once; from then on the
 * tick registered in `onEnable` keeps it going. When the time is up, the tick reports it through
 * `onBack`, and new numbers have to come in by `setData`.
 */
import { serverTime } from '#client/core/manager/TimerManager';
import { countdownText } from '#client/core/utils/durationText';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { i18n } from '#client/extension/i18n/i18n';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child, optionalChild } from '#client/extension/prefab/child';
import { Node } from '#engine/Node';

export interface Attempts {
  left: number;
  most: number;
  /** Server time in seconds when the next one comes back. */
  backAt?: number;
}

/** What is left hangs on the board, what was used has left its outline there. */
@RefClass
export class AttemptsComponent extends BaseComponent<Attempts> {
  @child(GameLabel) accessor lb_count!: GameLabel;
  @optionalChild(GameLabel) accessor lb_back: GameLabel | null = null;
  /** Called when the next attempt is due back. */
  onBack: (() => void) | null = null;

  override setData(data: Attempts): void {
    super.setData(data);
    this.lb_count.string = `${data.left}/${data.most}`;
    for (const hook of this.node.children) {
      // "hook3" gives 3; children with other names give 0 and are left alone.
      const number = Number(/^hook(\d+)$/.exec(hook.name)?.[1] ?? 0);
      if (!number) continue;
      // With 2 left of 3, hooks 1 and 2 carry their thing, hook 3 its outline, and hook 4 is
      // hidden.
      hook.active = number <= data.most;
      this.#child(hook, 'thing').active = number <= data.left;
      this.#child(hook, 'gone').active = number > data.left;
    }
    this.#tick();
  }

  protected override onEnable(): void {
    this.needs.every(1, this.#tick);
  }

  #child(hook: Node, name: string): Node {
    return hook.getChildByName(name)!;
  }

  #tick(): void {
    // A tick may come before any data; a `backAt` of 0 then hides the countdown and reports
    // nothing.
    const { backAt = 0 } = this._data ?? {};
    const left = backAt - serverTime();
    if (this.lb_back) {
      this.lb_back.node.active = left > 0;
      if (left > 0) this.lb_back.string = i18n`${countdownText(left)}后恢复一次`;
    }
    if (backAt && left <= 0) {
      // Cleared before the call, so each due time is reported once and fresh data set by the
      // listener isn't overwritten. The copy leaves the caller's object as it was.
      this._data = { ...this._data, backAt: 0 };
      this.onBack?.();
    }
  }
}
