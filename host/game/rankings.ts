import { RankingType_Ranking_Enum as Ranking } from '#client/proxy/proto/RankingProto';
import type { Player } from '#host/game/Player';
import type { Realm } from '#host/game/Realm';
import type { Board } from '#host/store/Board';

/** One of a server's rankings, which the client shows by its type; those of activities have their code as `subType`. */
export const rankingOf = (realm: Realm, type: Ranking, subType = 0): Board => realm.board(`ranking ${type}${subType ? ` of ${subType}` : ''}`);

/** Everybody stands in these. Call it whenever fight power, level or section has changed. */
export function ranked({ id, realm, state }: Player): void {
  rankingOf(realm, Ranking.RankingTypeFightCap).set(id, state.fightCap);
  rankingOf(realm, Ranking.RankingTypeLevel).set(id, state.level);
  rankingOf(realm, Ranking.RankingTypeHangUpSection).set(id, state.riskLayer);
}
