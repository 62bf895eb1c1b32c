import { RankingDefine } from '#client/proxy/define/RankingDefine';
import { RankingSubType_Ranking_Enum, RankingType_Ranking_Enum as Type, type Rank_Ranking_S2C } from '#client/proxy/proto/RankingProto';
import type { Player } from '#host/game/Player';
import { serverModule, type Sent } from '#host/game/serverModule';
import { baseInfo } from '#host/module/player/cards';
import type { Ranked } from '#host/module/ranking/Ranked';

/** The rankings of all features. Those that nobody keeps have no list. */
export const Ranking = serverModule(RankingDefine, {
  GetCommonRank: (player, { rankType = Type.Zero, subType = RankingSubType_Ranking_Enum.Zero }) => ({ list: rankList(player, rankType, subType) }),
}, {
  rankings: {
    [Type.RankingTypeFightCap]: { board: ({ realm }) => realm.board('FightCap') },
    [Type.RankingTypeHangUpSection]: { board: ({ realm }) => realm.board('HangUpSection') },
    [Type.RankingTypeLevel]: { board: ({ realm }) => realm.board('Level') },
  },
});

function rankList(player: Player, type: number, subType: number) {
  const ranked = player.game.hooks('rankings').find((rankings) => rankings[type])?.[type];
  const board = ranked?.board(player, subType);
  if (!ranked || !board) return undefined;
  const ranks = board.top().map(({ member, score }, index) => entryOf(player, ranked, { member, rank: index + 1, key: score }));
  const own = ranked.memberOf ? ranked.memberOf(player) : player.id;
  const selfRank = own === null ? undefined
    : entryOf(player, ranked, { member: own, rank: board.placeOf(own) ?? 0, key: board.scoreOf(own) ?? 0 });
  return { ranks, selfRank };
}

function entryOf({ game }: Player, { entry, memberOf }: Ranked, { member, rank, key }: { member: number; rank: number; key: number }): Sent<Rank_Ranking_S2C> {
  return { rank, key, ...(memberOf ? {} : { playerBaseInfo: baseInfo(game, member)! }), ...entry?.(game, member) };
}
