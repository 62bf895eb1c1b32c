import { single } from '#client/extension/basecore/Single';
import { Listener } from '#client/extension/eventListener/Listener';

export enum HomeNewsEvent {
  Changed,
}

/** A line, what a tap on it opens, and its picture if it has one of its own. */
export type News = { text: string; open: () => void; picture?: string };

/** What has happened without the player's doing. A ribbon on the home screen says it, and he taps it when he wants to know more. */
export class HomeNews extends Listener<{ [HomeNewsEvent.Changed]: [] }> {
  static get Ins() {
    return single(this);
  }

  /** By kind: of each only the latest is still new. */
  readonly #news = new Map<string, News>();

  get next(): News | null {
    return this.#news.values().next().value ?? null;
  }

  tell(kind: string, news: News): void {
    this.#news.set(kind, news);
    this.dispatchEvent(HomeNewsEvent.Changed);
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
