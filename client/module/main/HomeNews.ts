import { single } from '#client/extension/basecore/Single';
import { Listener } from '#client/extension/eventListener/Listener';
import { TimeMgr } from '#client/extension/time/TimeMgr';

export enum HomeNewsEvent {
  Changed,
}

/** In seconds: whoever hasn't come to read it for so long has seen it for himself. */
const STALE = 180;

/** A line, what a tap on it opens, and its picture if it has one of its own. */
export type News = { text: string; open: () => void; picture?: string };

/** What has happened without the player's doing. A ribbon on the home screen says it, and he taps it when he wants to know more. */
export class HomeNews extends Listener<{ [HomeNewsEvent.Changed]: [] }> {
  static get Ins() {
    return single(this);
  }

  /** By kind: of each only the latest is still new. */
  #news = new Map<string, News & { since: number }>();

  get next(): News | null {
    const oldest = TimeMgr.Ins.timestamp - STALE * 1000;
    return [...this.#news.values()].find(({ since }) => since > oldest) ?? null;
  }

  /** `isNow`: it is about this very moment, and doesn't wait for the others. */
  tell(kind: string, news: News, isNow = false): void {
    const told = { ...news, since: TimeMgr.Ins.timestamp };
    if (isNow) this.#news = new Map([[kind, told], ...[...this.#news].filter(([other]) => other !== kind)]);
    else this.#news.set(kind, told);
    this.dispatchEvent(HomeNewsEvent.Changed);
  }

  has(kind: string): boolean {
    return this.#news.has(kind);
  }

  /** He has seen it, here or elsewhere. */
  forget(kind: string): void {
    if (this.#news.delete(kind)) this.dispatchEvent(HomeNewsEvent.Changed);
  }

  /** Also what he let pass has been said. */
  said(news: News): void {
    for (const [kind, each] of this.#news) if (each === news) this.forget(kind);
  }

  clear(): void {
    this.#news.clear();
  }
}
