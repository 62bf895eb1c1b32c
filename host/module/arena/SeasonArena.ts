/*
 * Runs the arena of one server: it offers rivals, lets a player spend a ticket on a fight, and
 * pays the places in the evening. Requests first check that the arena is unlocked; those that show
 * or use the standings then call `lookIn`, which lets overdue visitors fight before anything is
 * read. The scores live in one ranking per realm, which the requests, the visitors and the payment
 * share. The evening event sends out the visitors and then schedules the count, which pays the
 * day, on Sunday also the season, and clears the board at the very end.
 */
import { SeasonArenaDefine } from '#client/proxy/define/SeasonArenaDefine';
import { EBattleResult_Battle_Enum, EBattleType_Battle_Enum } from '#client/proxy/proto/BattleProto';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { EMailType_Mail_Enum as Mail } from '#client/proxy/proto/MailProto';
import { RankingType_Ranking_Enum as Ranking } from '#client/proxy/proto/RankingProto';
import { START_SCORE, stakeFor } from '#client/rules/arena';
import { ErrorCode } from '#client/rules/ErrorCode';
import { serverWeekday } from '#client/rules/serverDate';
import { grant } from '#host/game/booking';
import { recurring, scheduled } from '#host/game/events';
import type { Game } from '#host/game/Game';
import type { Player } from '#host/game/Player';
import { rankingOf } from '#host/game/rankings';
import type { Realm } from '#host/game/Realm';
import { demand } from '#host/game/Refusal';
import { isRobot } from '#host/game/robots';
import { serverModule } from '#host/game/serverModule';
import { demandUnlocked } from '#host/game/unlocks';
import { bustle } from '#host/module/arena/bustle';
import { contend, standingOf } from '#host/module/arena/contend';
import type { Contest } from '#host/module/arena/Contest';
import { contestants, PRACTICE } from '#host/module/arena/contestants';
import { fightPay } from '#host/module/arena/fightPay';
import { provenPower } from '#host/module/arena/form';
import { duelsOf } from '#host/module/arena/records';
import { chooseRivals } from '#host/module/arena/rivals';
import { nextEvening, payPlaces, praiseFirst, seasonAt } from '#host/module/arena/seasons';
import { Tickets } from '#host/module/arena/tickets';
import { showBattle } from '#host/module/battle/battles';
import { infoOf } from '#host/module/player/cards';

const SUNDAY = 7;

/** The arena of one server, where one picks whom to challenge. A season lasts from Monday morning to Sunday evening. */
export const SEASON: Contest = {
  module: Module.SeasonArena,
  battleType: EBattleType_Battle_Enum.EBattleTypeSeasonArena,
  board: ({ realm }) => scoresOf(realm),
};

/**
 * The ids of the latest offer. They also decide who may be challenged, so an id that was never
 * offered is of no use.
 */
type Arena = { rivals: number[] };
const arenaOf = (player: Player): Arena => player.part('SeasonArena', () => ({ rivals: [] }));
const tickets = new Tickets(Module.SeasonArena, 'SeasonArenaChallengeCosts');
const scoresOf = (realm: Realm) => rankingOf(realm, Ranking.RankingTypeSeasonArenaDaily);

export const SeasonArena = serverModule(SeasonArenaDefine, {
  GetSeasonArenaInfo(player) {
    demandUnlocked(player, Module.SeasonArena);
    lookIn(player);
    return { clientReward: tickets.share(player), info: infoFor(player) };
  },

  Refresh(player) {
    demandUnlocked(player, Module.SeasonArena);
    lookIn(player);
    return { rivals: offer(player) };
  },

  Challenge(player, { playerId = 0 }) {
    demandUnlocked(player, Module.SeasonArena);
    lookIn(player);
    // Comes before the ticket is spent, as does the check of the rival: a refused challenge costs
    // nothing.
    demand(seasonAt(player.game.clock.now).isOpen, ErrorCode.NotNow);
    const rival = arenaOf(player).rivals.includes(playerId) ? player.game.player(playerId) : null;
    demand(rival, ErrorCode.BadValue);
    const clientCost = tickets.spend(player);
    const { battle, grade, tGrade } = contend(SEASON, player, rival);
    const clientReward = grant(player, fightPay(player, battle.result === EBattleResult_Battle_Enum.EBattleResultWin));
    showBattle(player, Object.assign(battle, { clientReward }));
    // The new offer and the info are made after the fight, so they already show the changed score
    // and rank.
    return { extInfo: { grade, tGrade }, rivals: offer(player), info: infoFor(player), clientReward, clientCost };
  },

  // Records are kept oldest first. The copy is reversed, not the stored list, whose order must
  // stay.
  GetBattleRecords: (player) => ({ records: [...duelsOf(player, Module.SeasonArena)].reverse() }),

  BuyTickets(player, { num, buyCount }) {
    demandUnlocked(player, Module.SeasonArena);
    return { ...tickets.buy(player, num, buyCount), info: infoFor(player) };
  },
}, {
  rankings: { [Ranking.RankingTypeSeasonArenaWeek]: { board: ({ realm }) => scoresOf(realm) } },
});

recurring('an evening in the arena', nextEvening, (game: Game, at) => {
  for (const { serverId } of game.realms) {
    // Asks about the second before, so that the evening which closes a season still counts as part
    // of it.
    if (seasonAt(at - 1).isOpen) catchUp(game, serverId, at);
    // Scheduled even when there was nobody to send out. `at` goes along because the host may wake
    // days later, and the weekday must be that of the evening.
    countPlaces.at(game, at, { serverId, at });
  }
});

/** When the last visitor has gone. */
const countPlaces = scheduled('the places of an evening', (game, { serverId, at }: { serverId: number; at: number }) => {
  const realm = game.realm(serverId);
  const scores = scoresOf(realm);
  praiseFirst(realm, Module.SeasonArena, scores);
  payPlaces(game, scores, Ranking.RankingTypeSeasonArenaDaily, Mail.EMailTypeSeasonArenaDailyRank);
  // From Monday to Saturday only the day is paid. On Sunday the same scores are paid a second time
  // for the season, and only then cleared; clearing earlier would leave nobody to pay.
  if (serverWeekday(at) !== SUNDAY) return;
  payPlaces(game, scores, Ranking.RankingTypeSeasonArenaWeek, Mail.EMailTypeSeasonArenaSeasonRank);
  scores.clear();
});

const catchUp = bustle('in the arena', (game, serverId) => {
  const realm = game.realm(serverId);
  const robots = contestants(realm, Module.SeasonArena, isRobot);
  return { contest: SEASON, keeper: realm, name: 'SeasonArena', board: scoresOf(realm), robots };
});

/**
 * Brings the board up to the present for a player who looks before the host has got that far.
 * Outside a season nobody comes.
 */
function lookIn(player: Player): void {
  const { game, realm: { serverId } } = player;
  if (seasonAt(game.clock.now - 1).isOpen) catchUp(game, serverId, game.clock.now, player);
}

function offer(player: Player) {
  const own = standingOf(SEASON, player);
  // Replaces the former offer, so rivals shown earlier can no longer be challenged.
  arenaOf(player).rivals = chooseRivals(player, provenPower(player, SEASON.module), contestants(player.realm, Module.SeasonArena, undefined, PRACTICE));
  return arenaOf(player).rivals.map((id) => {
    const rival = player.game.player(id)!;
    const standing = standingOf(SEASON, rival);
    return { baseInfo: infoOf(rival), grade: standing.score, rank: scoresOf(player.realm).placeOf(id) ?? 0, stake: stakeFor(own.power, standing.power) };
  });
}

/**
 * Somebody without a score is shown the start score and rank 0, without being put on the board.
 * `endDt` is the end of an open season, but the beginning that `seasonAt` gives when it is closed.
 */
function infoFor(player: Player) {
  const { fights, bought } = tickets.today(player);
  const { isOpen, begins, ends } = seasonAt(player.game.clock.now);
  const board = scoresOf(player.realm);
  return {
    grade: board.scoreOf(player.id) ?? START_SCORE,
    rank: board.placeOf(player.id) ?? 0,
    dailyCount: fights,
    buyCount: bought,
    isOpen,
    endDt: isOpen ? ends : begins,
  };
}
