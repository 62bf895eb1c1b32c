import { HeroStarHandbookLO } from '#client/config/lo/HeroStarHandbookLO';
import { HandBookPage_GameDef_S2C, type HandBookClaim_GameDef_C2S } from '#client/proxy/proto/GameDefProto';
import { HandBookInfoP_Hero_S2C } from '#client/proxy/proto/HeroProto';
import { addedUp } from '#client/rules/entries';
import { ErrorCode } from '#client/rules/ErrorCode';
import { bookPlace, bookPoints, bookStages, earnedRewards, type BookPage } from '#client/rules/handBook';
import { entriesOf, grant } from '#host/game/booking';
import type { Player } from '#host/game/Player';
import { demand } from '#host/game/Refusal';

/** By kind and family: what the player has ever had, and what he has collected for it. */
const bookOf = (player: Player) => player.part('HandBook', () => ({ pages: {} as Record<number, Record<number, BookPage>>, rewards: 0 }));

/** Call it for whatever a player gets, and for each star that it gains. What the book doesn't list is passed over. */
export function met(player: Player, kind: number, code: number, star = 0): void {
  const [family, stage] = bookPlace(kind, code, star);
  const pages = (bookOf(player).pages[kind] ??= {});
  const { reached, claimed } = pages[family] ?? { reached: 0, claimed: 0 };
  if (stage <= reached || !bookStages(kind, family)[stage - 1]) return;
  const page = (pages[family] = { reached: stage, claimed });
  player.push(HandBookInfoP_Hero_S2C, { pages: [record(kind, family, page)] });
}

/** The codes of all that the player has ever had of a kind, one for each star. */
export function everHad(player: Player, kind: number): number[] {
  return Object.entries(bookOf(player).pages[kind] ?? {}).flatMap(([family, { reached }]) =>
    bookStages(kind, Number(family)).slice(0, reached).map(({ code }) => code)
  );
}

/** The whole book, as the client begins with it. */
export function handBook(player: Player) {
  const { pages, rewards } = bookOf(player);
  const handBook = Object.entries(pages).flatMap(([kind, families]) =>
    Object.entries(families).map(([family, page]) => record(Number(kind), Number(family), page))
  );
  return { handBook, handBookRewards: rewards };
}

/** The answer of every module to a claim for its part of the book. */
export const claimsOf = (kind: number) => (player: Player, { pages = [] }: { pages?: Iterable<Partial<HandBookClaim_GameDef_C2S>> }) => {
  const claimed = [...pages].map(({ family = 0, claimed: stages = 0 }) => {
    const page = bookOf(player).pages[kind]?.[family];
    demand(page && stages <= page.reached, ErrorCode.BadValue);
    demand(stages > page.claimed, ErrorCode.AlreadyDone);
    page.claimed = stages;
    return record(kind, family, page);
  });
  demand(claimed.length, ErrorCode.BadValue);
  return { pages: claimed };
};

/** Gives the player all rewards up to that one. */
export function takeBookRewards(player: Player, id = 0) {
  const book = bookOf(player);
  demand(id > book.rewards, ErrorCode.AlreadyDone);
  demand(id <= earnedRewards(bookScore(player)), ErrorCode.NotNow);
  const steps = HeroStarHandbookLO.store.getValues().slice(book.rewards, id);
  book.rewards = id;
  return { id, clientReward: grant(player, addedUp(steps.flatMap(({ rewards }) => entriesOf(rewards)))) };
}

export function bookScore(player: Player): number {
  return handBook(player).handBook.reduce((sum, { type, family, claimed }) => sum + bookPoints(type, family, claimed), 0);
}

const record = (type: number, family: number, page: BookPage) => new HandBookPage_GameDef_S2C({ type, family, ...page });
