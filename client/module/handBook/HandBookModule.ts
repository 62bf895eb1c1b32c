import { HeroStarHandbookLO } from '#client/config/lo/HeroStarHandbookLO';
import { single } from '#client/extension/basecore/Single';
import { BaseModule } from '#client/extension/module/BaseModule';
import { MVCRegister } from '#client/extension/module/MVCRegister';
import { entryOf, HandBookItemState, type HandBookEntry } from '#client/module/handBook/HandBookEntry';
import { HandBookEventType } from '#client/module/handBook/HandBookEventType';
import { HandBookNotices } from '#client/module/handBook/HandBookNotices';
import { nextFriends } from '#client/module/hero/utils/nextFriends';
import type { HandBookPage_GameDef_S2C } from '#client/proxy/proto/GameDefProto';
import { bookFamilies, bookPoints, bookStages, earnedRewards, type BookPage } from '#client/rules/handBook';

type Claim = { pages: { family: number; claimed: number }[] };
/**
 * What a collection does for its chapter: its own server module answers for the points. That of the heroes also hands out
 * the rewards of the whole book.
 */
export type Chapter = { claim(claim: Claim): void; claimRewards?(request: { id: number }): void; onPagesUpdate?(): void };

const EMPTY: BookPage = { reached: 0, claimed: 0 };
const keyOf = (kind: number, family: number): string => `${kind} ${family}`;

/** What the player has ever had of everything that can be collected, and the points that he got for it. */
@MVCRegister
export class HandBookModule extends BaseModule<{ [HandBookEventType.PagesUpdate]: []; [HandBookEventType.RewardTaken]: [] }> {
  static get Ins() {
    return single(this);
  }

  readonly #chapters = new Map<number, Chapter>();
  readonly #pages = new Map<string, BookPage>();
  readonly #notices = new HandBookNotices();
  #rewards = 0;
  #joiningSections: ReadonlyMap<number, number> | null = null;

  override onEnterGame(): void {
    this.#notices.start(this.needs);
  }

  override onExitGame(): void {
    this.#pages.clear();
    this.#rewards = 0;
  }

  /** Each collection adds its chapter in `onLoad`. */
  addChapter(kind: number, chapter: Chapter): void {
    this.#chapters.set(kind, chapter);
  }

  // --- what the server tells

  updatePages(pages: Iterable<HandBookPage_GameDef_S2C>): void {
    const kinds = new Set<number>();
    for (const { type, family, reached, claimed } of pages) {
      this.#pages.set(keyOf(type, family), { reached, claimed });
      kinds.add(type);
    }
    for (const kind of kinds) this.#chapters.get(kind)?.onPagesUpdate?.();
    this.dispatchEvent(HandBookEventType.PagesUpdate);
  }

  updateRewards(taken: number): void {
    this.#rewards = taken;
    this.dispatchEvent(HandBookEventType.RewardTaken);
  }

  // --- entries

  pageOf(kind: number, family: number): BookPage {
    return this.#pages.get(keyOf(kind, family)) ?? EMPTY;
  }

  entry(kind: number, family: number): HandBookEntry {
    return entryOf(kind, family, this.pageOf(kind, family));
  }

  entriesOf(kind: number): HandBookEntry[] {
    return bookFamilies(kind).map((family) => this.entry(kind, family));
  }

  /** Heroes who join in the campaign, and after which section. Every card of somebody missing asks for it. */
  get joiningSections(): ReadonlyMap<number, number> {
    return (this.#joiningSections ??= new Map(nextFriends(Infinity).map(({ code, section }) => [code, section])));
  }

  /** Points of that kind wait. */
  isDue(kind: number): boolean {
    return bookFamilies(kind).some((family) => {
      const { reached, claimed } = this.pageOf(kind, family);
      return reached > claimed;
    });
  }

  /** The points for one star more of an entry. */
  collect({ type, family }: HandBookEntry): void {
    const { claimed } = this.pageOf(type, family);
    this.#chapters.get(type)!.claim({ pages: [{ family, claimed: claimed + 1 }] });
  }

  /** All points that wait in these entries. */
  collectAll(entries: readonly HandBookEntry[]): void {
    const due = entries.filter(({ handBookState }) => handBookState === HandBookItemState.CanCollect);
    for (const kind of new Set(due.map(({ type }) => type))) {
      const pages = due.filter(({ type }) => type === kind).map(({ family }) => ({ family, claimed: this.pageOf(kind, family).reached }));
      this.#chapters.get(kind)!.claim({ pages });
    }
  }

  /** What waits in all chapters, and what their points have earned. */
  takeAll(): void {
    this.collectAll([...this.#chapters.keys()].flatMap((kind) => this.entriesOf(kind)));
    this.takeRewards();
  }

  /** How many entries of these kinds the player has, and how many there are. */
  ownedOf(...kinds: number[]): [owned: number, all: number] {
    const pages = kinds.flatMap((kind) => bookFamilies(kind).map((family) => this.pageOf(kind, family)));
    return [pages.filter(({ reached }) => reached > 0).length, pages.length];
  }

  // --- score

  get score(): number {
    return this.#sum((kind, family, { claimed }) => bookPoints(kind, family, claimed));
  }

  /** Stars that are collected, that are reached, and that there are. */
  get stars(): { claimed: number; reached: number; all: number } {
    return {
      claimed: this.#sum((_kind, _family, page) => page.claimed),
      reached: this.#sum((_kind, _family, page) => page.reached),
      all: this.#sum((kind, family) => bookStages(kind, family).length),
    };
  }

  #sum(value: (kind: number, family: number, page: BookPage) => number): number {
    return [...this.#chapters.keys()].reduce(
      (sum, kind) => bookFamilies(kind).reduce((part, family) => part + value(kind, family, this.pageOf(kind, family)), sum),
      0,
    );
  }

  /** How many rewards the player has taken. */
  get rewardsTaken(): number {
    return this.#rewards;
  }

  /** The next one for the points of the whole book; null after the last. */
  get nextReward(): HeroStarHandbookLO | null {
    return HeroStarHandbookLO.get(this.#rewards + 1);
  }

  get isRewardDue(): boolean {
    return earnedRewards(this.score) > this.#rewards;
  }

  /** All that the score has earned. */
  takeRewards(): void {
    if (!this.isRewardDue) return;
    for (const chapter of this.#chapters.values()) chapter.claimRewards?.({ id: earnedRewards(this.score) });
  }
}
