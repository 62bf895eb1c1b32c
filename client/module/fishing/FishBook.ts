import { FishHandbookLO } from '#client/config/lo/FishHandbookLO';
import { UserCacheMgr } from '#client/core/userCache/UserCacheMgr';
import { Dictionary } from '#client/extension/basecore/Dictionary';
import type { FishHistory_Fishing_S2C as Entry } from '#client/proxy/proto/FishingProto';

const FISH_SEEN = 'FishingHandBookLook';

/** The hand book of fishing: a chapter for each ground, and what the player has landed of each fish. */
export class FishBook {
  readonly chapters = new Dictionary<number, FishHandbookLO[]>();
  readonly chapterOf = new Dictionary<number, number>();
  readonly entries = new Dictionary<number, Entry>();
  /** The pages that he has opened; the others are marked as new. */
  lookedAt: Record<number, true> = {};

  load(): void {
    this.chapters.clear();
    this.chapterOf.clear();
    for (const row of FishHandbookLO.store.getValues()) {
      this.chapterOf.setValue(row.code, row.chapterId);
      this.chapters.setValue(row.chapterId, [...this.chapters.getValue(row.chapterId) ?? [], row]);
    }
    this.lookedAt = UserCacheMgr.Ins.getData<Record<number, true>>(FISH_SEEN) ?? {};
  }

  fill(entries: Iterable<Entry>): void {
    this.entries.clear();
    for (const entry of entries) this.entries.setValue(entry.code, entry);
  }

  /** How many of this fish he has landed. */
  readonly landed = (code: number): number => this.entries.getValue(code)?.num ?? 0;

  /** Those whose attributes help him. */
  get activated(): number[] {
    return this.entries.getValues().filter(({ isActive }) => isActive === 1).map(({ code }) => code);
  }

  progressOf(chapterId: number): { curValue: number; maxValue: number } {
    const rows = this.chapters.getValue(chapterId) ?? [];
    return { curValue: rows.filter(({ code }) => this.landed(code) > 0).length, maxValue: rows.length };
  }

  /** Answers whether there was anything new for him. */
  look(codes: readonly number[]): boolean {
    const news = codes.filter((code) => !this.lookedAt[code] && this.landed(code) > 0);
    if (!news.length) return false;
    for (const code of news) this.lookedAt[code] = true;
    UserCacheMgr.Ins.saveData(FISH_SEEN, this.lookedAt);
    return true;
  }
}
