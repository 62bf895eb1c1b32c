import { RankingDefine } from '#client/proxy/define/RankingDefine';
import { RankingSubType_Ranking_Enum, RankingType_Ranking_Enum as Type, type Rank_Ranking_S2C } from '#client/proxy/proto/RankingProto';
import type { Player } from '#host/game/Player';
import { rankingOf } from '#host/game/rankings';
import { serverModule, type Sent } from '#host/game/serverModule';
import { baseInfo } from '#host/module/player/cards';
import type { Ranked } from '#host/module/ranking/Ranked';
import type { Board } from '#host/store/Board';

/** The rankings of all features. Those in which nobody stands have no list. */
export const Ranking = serverModule(RankingDefine, {
  GetCommonRank: (player, { rankType = Type.Zero, subType = RankingSubType_Ranking_Enum.Zero }) => ({ list: rankList(player, rankType, subType) }),
  /** Places of teams; no mode has any yet. */
  GetTeamCommonRank: () => ({}),
});

/** Of players on the player's own server, unless the feature says otherwise. */
function rankList(player: Player, type: Type, subType: number) {
  const ranked: Ranked = player.game.hooks('rankings').find((rankings) => rankings[type])?.[type] ?? {};
  return listOf(player, ranked, ranked.board ? ranked.board(player, subType) : rankingOf(player.realm, type, subType));
}

/** What the client shows of a board. */
export function listOf(player: Player, ranked: Ranked, board: Board | null) {
  const top = board?.top() ?? [];
  if (!board || !top.length) return undefined;
  const own = ranked.memberOf ? ranked.memberOf(player) : player.id;
  return {
    ranks: top.map(({ member, score }, index) => entryOf(player, ranked, { member, rank: index + 1, key: score })),
    selfRank: own === null ? undefined : entryOf(player, ranked, { member: own, rank: board.placeOf(own) ?? 0, key: board.scoreOf(own) ?? 0 }),
  };
}

function entryOf({ game }: Player, { entry, memberOf }: Ranked, { member, rank, key }: { member: number; rank: number; key: number }): Sent<Rank_Ranking_S2C> {
  return { rank, key, ...(memberOf ? {} : { playerBaseInfo: baseInfo(game, member)! }), ...entry?.(game, member) };
}
