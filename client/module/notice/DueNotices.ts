import { TimeMgr } from '#client/extension/time/TimeMgr';
import { NoticeMgr } from '#client/module/notice/NoticeMgr';

/** The red points of a feature. Whatever changes in a frame is looked at once, in the next one. */
export class DueNotices {
  #isDue = false;

  constructor(private readonly ids: readonly number[]) {}

  changed(): void {
    if (this.#isDue) return;
    this.#isDue = true;
    TimeMgr.Ins.callFew(() => {
      this.#isDue = false;
      for (const id of this.ids) NoticeMgr.Ins.updateNotice(id);
    }, this);
  }
}
