/*
 * Answers the requests about a boss whose life a whole realm shares, and lends his two boards to
 * the rankings. A fight runs through kingBouts, which keeps the player's tries and parcels of the
 * day; the reign and the boards change in strike. Challenges and purchases read infoFor only after
 * their change, so a reply to the felling blow already shows the next king.
 */
import { ServerBossBossLO } from '#client/config/lo/ServerBossBossLO';
import { ServerBossTargetLO } from '#client/config/lo/ServerBossTargetLO';
import { ServerBossDefine } from '#client/proxy/define/ServerBossDefine';
import { EBattleType_Battle_Enum } from '#client/proxy/proto/BattleProto';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { RankingType_Ranking_Enum as Ranking } from '#client/proxy/proto/RankingProto';
import { TaskSubType_Task_Enum as Deed } from '#client/proxy/proto/TaskProto';
import { ragingBoss } from '#client/rules/boss';
import { did } from '#host/game/deeds';
import type { Player } from '#host/game/Player';
import type { Realm } from '#host/game/Realm';
import { serverModule } from '#host/game/serverModule';
import { demandUnlocked } from '#host/game/unlocks';
import { Bouts } from '#host/module/boss/Bouts';
import { guildHurtsOf, hurtsOf, kingOf, strike, tellOfKing } from '#host/module/boss/king';
import { cardOf, ownGuildCode } from '#host/module/guild/guilds';

const MODULE = Module.ServerBoss;
export const kingBouts = new Bouts(MODULE, EBattleType_Battle_Enum.EBattleTypeServerBoss, 'serverBoss');

/** A king whom the whole server fights, and who keeps his wounds. */
export const ServerBoss = serverModule(ServerBossDefine, {
  GetServerBossInfo(player) {
    demandUnlocked(player, MODULE);
    return infoFor(player);
  },

  ChallengeServerBoss(player) {
    demandUnlocked(player, MODULE);
    const { realm } = player;
    const king = kingOf(realm);
    // Picked before strike, which may crown the next king in this same reign and so change
    // king.code.
    const targets = ServerBossTargetLO.store.getValues().filter(({ boss }) => boss === king.code);
    const { outcome, left } = kingBouts.fight(player, ragingBoss(ServerBossBossLO.get(king.code)!, king), targets);
    did(player, Deed.ServerBossChallengeTimes);
    // Has to be asked before strike puts the player on the board. Succession empties the board, so
    // this counts once for each king he hits.
    if (hurtsOf(realm).scoreOf(player.id) === null) did(player, Deed.ServerBossJoin);
    strike(player, outcome.hurt, left);
    tellOfKing(player);
    return { ...outcome, ...infoFor(player) };
  },

  BuyServerBossTimes(player, { num, buyCount }) {
    demandUnlocked(player, MODULE);
    return { ...kingBouts.buy(player, num, buyCount), ...infoFor(player) };
  },
}, {
  rankings: {
    [Ranking.RankingTypePlayerServerBossHurt]: { board: ({ realm }) => looked(realm, hurtsOf) },
    [Ranking.RankingTypeGuildServerBossHurt]: {
      board: ({ realm }) => looked(realm, guildHurtsOf),
      memberOf: ownGuildCode,
      entry: (game, code) => ({ guildBaseInfo: cardOf(game, code) }),
    },
  },
});

/**
 * Brings the reign up to now before a board is read: blows that are due add to the scores, and one
 * that fells the king empties both boards.
 */
function looked<T>(realm: Realm, boardOf: (realm: Realm) => T): T {
  kingOf(realm);
  return boardOf(realm);
}

function infoFor(player: Player) {
  const { realm, id } = player;
  const { until: _until, ...bossInfo } = kingOf(realm);
  const warId = ownGuildCode(player);
  const board = guildHurtsOf(realm);
  // A hurt or rank of 0 means not on the board yet; without a guild there is no guildInfo.
  return {
    bossInfo,
    info: { ...kingBouts.told(player), hurt: hurtsOf(realm).scoreOf(id) ?? 0 },
    guildInfo: warId ? { warId, hurt: board.scoreOf(warId) ?? 0, rank: board.placeOf(warId) ?? 0 } : undefined,
  };
}
