import type { EventKey, Listener } from '#client/extension/eventListener/Listener';
import { TimeMgr } from '#client/extension/time/TimeMgr';
import type { Needs } from '#client/extension/ui/Needs';
import { NoticeMgr } from '#client/module/notice/NoticeMgr';

/** The red points of a feature. Whatever changes in a frame is looked at once, in the next one. */
export class DueNotices {
  #isDue = false;

  constructor(private readonly ids: readonly number[]) {}

  /** Looks again whenever `source` tells one of these. */
  follow(needs: Needs, source: Pick<Listener, 'addListener' | 'removeListener'>, ...events: EventKey[]): void {
    for (const event of events) needs.listen(source, event, () => this.changed());
  }

  changed(): void {
    if (this.#isDue) return;
    this.#isDue = true;
    TimeMgr.Ins.callFew(() => {
      this.#isDue = false;
      for (const id of this.ids) NoticeMgr.Ins.updateNotice(id);
    }, this);
  }
}
