import type { Rank_Ranking_S2C } from '#client/proxy/proto/RankingProto';
import type { Game } from '#host/game/Game';
import type { Player } from '#host/game/Player';
import type { Sent } from '#host/game/serverModule';
import type { Board } from '#host/store/Board';

/** What is particular about a ranking: where others than the server's players compete, or elsewhere. */
export type Ranked = {
  /** The board that the player sees, if not the one of `rankingOf`; `subType` is the code of an activity, or 0. Null while there is none. */
  board?(player: Player, subType: number): Board | null;
  /** Whose place is the player's own, where guilds compete; null while he belongs to none. */
  memberOf?(player: Player): number | null;
  /** What is told of a member who is no player, or of players beside what everybody may know. */
  entry?(game: Game, member: number): Sent<Partial<Rank_Ranking_S2C>>;
};
