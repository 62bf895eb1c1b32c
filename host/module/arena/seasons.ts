import { EntranceTimeLO } from '#client/config/lo/EntranceTimeLO';
import { RankingRewardLO } from '#client/config/lo/RankingRewardLO';
import { WayLO } from '#client/config/lo/WayLO';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import type { EMailType_Mail_Enum } from '#client/proxy/proto/MailProto';
import type { RankingType_Ranking_Enum } from '#client/proxy/proto/RankingProto';
import { News } from '#client/rules/chat';
import { DAY_SECONDS, serverDayStart, serverWeekday } from '#client/rules/serverDate';
import { asItIs, entriesOf, owe } from '#host/game/booking';
import type { Game } from '#host/game/Game';
import type { Realm } from '#host/game/Realm';
import { isRobot } from '#host/game/robots';
import { announce } from '#host/module/chat/news';
import type { Board } from '#host/store/Board';

const WEEK = 7 * DAY_SECONDS;
const WEDNESDAY = 3;

/** The hours, in seconds from midnight, at which the arena's first day begins and its days end. */
function hours(): [from: number, to: number] {
  // A host without tables still plans its dates.
  const [[from, to]] = JSON.parse(EntranceTimeLO.get(Module.SeasonArena)?.timeConfig ?? '[[[0], [22]]]') as [[number[], number[]]];
  return [from, to].map(([hour = 0, minute = 0, second = 0]) => (hour * 60 + minute) * 60 + second) as [number, number];
}

/** The season of this moment, or the next one: from Monday morning to Sunday evening. */
export function seasonAt(now: number): { begins: number; ends: number; isOpen: boolean } {
  const [from, to] = hours();
  const monday = serverDayStart(now) - (serverWeekday(now) - 1) * DAY_SECONDS;
  const [begins, ends] = [monday + from, monday + WEEK - DAY_SECONDS + to];
  return now < ends ? { begins, ends, isOpen: now >= begins } : { begins: begins + WEEK, ends: ends + WEEK, isOpen: false };
}

export function nextEvening(after: number): number {
  const evening = serverDayStart(after) + hours()[1];
  return evening > after ? evening : evening + DAY_SECONDS;
}

/** The evening on which the season between the worlds ends, and the next one begins. */
export function nextMidweek(after: number): number {
  let evening = nextEvening(after);
  while (serverWeekday(evening) !== WEDNESDAY) evening = nextEvening(evening);
  return evening;
}

/** What a place in a ranking is worth, if anything; `subType` is the code of an activity, for its rankings. */
export const prizeOf = (ranking: RankingType_Ranking_Enum, place: number, subType = 0): RankingRewardLO | null =>
  RankingRewardLO.store.find((row) => row.ranking === ranking && row.subType === subType && place >= row.rankUpper && place <= row.rankLower) ?? null;

/** Everybody gets what his place is worth. Whom nobody plays has his income anyway. */
export function payPlaces(game: Game, board: Board, ranking: RankingType_Ranking_Enum, mailKind: EMailType_Mail_Enum, subType?: number): void {
  board.all().forEach(({ member }, index) => {
    const prize = isRobot(member) ? null : prizeOf(ranking, index + 1, subType);
    const player = prize && game.player(member);
    if (player) owe(player, mailKind, entriesOf(prize.rewards), [asItIs(index + 1)]);
  });
}

/** A town hears who has come out on top of an arena. */
export function praiseFirst(realm: Realm, arena: Module, board: Board): void {
  const [first] = board.top(1);
  const title = WayLO.get(arena)?.name;
  if (first && title) announce(realm, News.FirstPlace, [realm.game.player(first.member)!.name, [title]]);
}
