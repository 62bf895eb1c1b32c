/*
 * Runs the arena in which players of several realms meet, split into zones with a board each.
 * Requests check the unlock, mostly let overdue visitors fight through `lookIn`, and then work on
 * the board of the zone that the player is in. A recurring event ends the season: it sends
 * visitors to each zone and schedules the count behind them. The count pays the places, writes to
 * the absent, moves players between zones and only then clears the boards, because the steps
 * before read them.
 */
import { ServerArenaDefine } from '#client/proxy/define/ServerArenaDefine';
import { EBattleResult_Battle_Enum, EBattleType_Battle_Enum } from '#client/proxy/proto/BattleProto';
import { MODULE_Common_Enum as Module, ServerArenaType_Common_Enum as Zone } from '#client/proxy/proto/CommonProto';
import { EMailType_Mail_Enum as Mail } from '#client/proxy/proto/MailProto';
import { RankingType_Ranking_Enum as Ranking } from '#client/proxy/proto/RankingProto';
import { START_SCORE, stakeFor } from '#client/rules/arena';
import { ErrorCode } from '#client/rules/ErrorCode';
import { grant, owe } from '#host/game/booking';
import { recurring, scheduled } from '#host/game/events';
import type { Game } from '#host/game/Game';
import type { Player } from '#host/game/Player';
import { demand } from '#host/game/Refusal';
import { isRobot } from '#host/game/robots';
import { serverModule } from '#host/game/serverModule';
import { demandUnlocked, isUnlocked } from '#host/game/unlocks';
import { bustle } from '#host/module/arena/bustle';
import { contend, standingOf } from '#host/module/arena/contend';
import type { Contest } from '#host/module/arena/Contest';
import { fightPay } from '#host/module/arena/fightPay';
import { provenPower } from '#host/module/arena/form';
import { duelsOf } from '#host/module/arena/records';
import { chooseRivals } from '#host/module/arena/rivals';
import { nextMidweek, payPlaces, praiseFirst } from '#host/module/arena/seasons';
import { Tickets } from '#host/module/arena/tickets';
import { moveZones, world, zoneBoard, zoneMembers, zoneOf, ZONES } from '#host/module/arena/zones';
import { showBattle } from '#host/module/battle/battles';
import { sendLetter } from '#host/module/mail/letters';
import { infoOf } from '#host/module/player/cards';

/** Both worlds share three zones. */
const BEYOND: Contest = {
  module: Module.ServerArena,
  battleType: EBattleType_Battle_Enum.EBattleTypeServerArena,
  // Chosen by the zone in which the player is now, so the same call leads to another board once he
  // has moved.
  board: (player) => zoneBoard(player.game, zoneOf(player)),
};

/**
 * Tickets of this arena are counted apart from those of the season arena.
 */
const tickets = new Tickets(Module.ServerArena, 'ServerArenaChallengeCosts');
/** `isMissed`: he has been told that a season went by without him. */
const arenaOf = (player: Player) => player.part('ServerArena', () => ({ rivals: [] as number[], isMissed: false }));

export const ServerArena = serverModule(ServerArenaDefine, {
  GetServerArenaInfo(player) {
    demandUnlocked(player, Module.ServerArena);
    lookIn(player);
    return { clientReward: tickets.share(player), ...stateOf(player) };
  },

  Refresh(player) {
    demandUnlocked(player, Module.ServerArena);
    lookIn(player);
    return { rivals: offer(player) };
  },

  Challenge(player, { playerId = 0 }) {
    demandUnlocked(player, Module.ServerArena);
    lookIn(player);
    const rival = arenaOf(player).rivals.includes(playerId) ? player.game.player(playerId) : null;
    // The offer may be older than the last change of zones. A rival who is in another zone by now
    // is refused, before a ticket is spent.
    demand(rival && zoneOf(rival) === zoneOf(player), ErrorCode.BadValue);
    const clientCost = tickets.spend(player);
    const { battle, grade, tGrade } = contend(BEYOND, player, rival);
    const clientReward = grant(player, fightPay(player, battle.result === EBattleResult_Battle_Enum.EBattleResultWin));
    showBattle(player, Object.assign(battle, { clientReward }));
    // The offer and the state are made after the fight, so they show the new score and one ticket
    // less.
    return { extInfo: { grade, tGrade }, rivals: offer(player), clientReward, clientCost, ...stateOf(player) };
  },

  // Turns a copy round so that the newest comes first; the stored list keeps its order.
  GetBattleRecords: (player) => ({ records: [...duelsOf(player, Module.ServerArena)].reverse() }),

  BuyTickets(player, { num, buyCount }) {
    demandUnlocked(player, Module.ServerArena);
    return { ...tickets.buy(player, num, buyCount), ...stateOf(player) };
  },
}, {
  rankings: {
    [Ranking.RankingTypeServerArena]: { board: BEYOND.board },
    [Ranking.RankingTypeServerArenaPeak]: { board: ({ game }) => zoneBoard(game, Zone.Peak) },
  },
});

// Visitors of each zone are sent out first and the count is scheduled after them, so that the
// places rest on the final scores.
recurring('the season of the worlds ends', nextMidweek, (game, at) => {
  for (const zone of ZONES) catchUp(game, zone, at);
  countPlaces.at(game, at, null);
});

/** When the last visitor has gone. */
const countPlaces = scheduled('the places of the worlds', (game) => {
  // Each town hears of the first place in the peak zone, whichever zone its own players are in.
  for (const realm of game.realms) praiseFirst(realm, Module.ServerArena, zoneBoard(game, Zone.Peak));
  for (const zone of ZONES) {
    const ranking = zone === Zone.Peak ? Ranking.RankingTypeServerArenaPeak : Ranking.RankingTypeServerArena;
    payPlaces(game, zoneBoard(game, zone), ranking, Mail.EMailTypeServerArenaRankRewards);
  }
  // Must come before the boards are cleared: whoever has no score on one of them is taken for
  // absent.
  remindAbsent(game);
  // Comes after the payment, so that places are paid in the zone where they were won.
  const { risen, fallen } = moveZones(game);
  tell(game, risen, Mail.EMailTypeServerArenaRise);
  tell(game, fallen, Mail.EMailTypeServerArenaDemotion);
  for (const zone of ZONES) zoneBoard(game, zone).clear();
});

/** Whoever could have come reads of it once, until he does: with a ticket when he has never been there. */
function remindAbsent(game: Game): void {
  // Gathers the members of the zones' boards in one set, since a player may have fought in
  // whichever zone he was in.
  const fighters = new Set(ZONES.flatMap((zone) => zoneBoard(game, zone).all().map(({ member }) => member)));
  for (const id of game.realms.flatMap(({ playerIds }) => playerIds)) {
    if (isRobot(id)) continue;
    const player = game.player(id)!;
    const arena = arenaOf(player);
    // Whoever can't enter yet isn't counted as absent, and so gets no letter.
    const isAbsent = !fighters.has(id) && isUnlocked(player, Module.ServerArena);
    if (isAbsent && !arena.isMissed) {
      // An offer of rivals stays stored after the season, so a filled list shows that he has been
      // there. Someone who never came is owed one ticket after the first missed season and gets
      // nothing after the second, as `isMissed` is set by then.
      if (arena.rivals.length) sendLetter(player, Mail.EMailTypeServerArenaNotJoin);
      else owe(player, Mail.EMailTypeServerArenaOffSeasonRewards, [tickets.some(1)]);
    }
    // Set for everyone, with or without a letter. A season in which he fights resets it, and the
    // next absence is worth a letter again.
    arena.isMissed = isAbsent;
  }
}

function tell(game: Game, members: readonly number[], mailKind: Mail): void {
  for (const id of members) if (!isRobot(id)) sendLetter(game.player(id)!, mailKind);
}

/**
 * Each zone has its own robots and a name of its own, while one keeper serves them all because no
 * single realm owns a zone.
 */
const catchUp = bustle('between the worlds', (game, zone) => {
  const robots = zoneMembers(game, zone).filter(({ member }) => isRobot(member));
  return { contest: BEYOND, keeper: world(game), name: `zone ${zone}`, board: zoneBoard(game, zone), robots };
});

/**
 * Catches up in each zone, not only in his own, before the request reads a board.
 */
function lookIn(player: Player): void {
  for (const zone of ZONES) catchUp(player.game, zone, player.game.clock.now, player);
}

function offer(player: Player) {
  const { game } = player;
  const own = standingOf(BEYOND, player);
  // Rivals come from his own zone, which is why their ranks below can be read from his board.
  arenaOf(player).rivals = chooseRivals(player, provenPower(player, BEYOND.module), zoneMembers(game, zoneOf(player)));
  return arenaOf(player).rivals.map((id) => {
    const rival = game.player(id)!;
    const standing = standingOf(BEYOND, rival);
    return { baseInfo: infoOf(rival), grade: standing.score, rank: BEYOND.board(player).placeOf(id) ?? 0, stake: stakeFor(own.power, standing.power) };
  });
}

/**
 * Read anew for each answer. Without a score he sees the start score and rank 0. `dailyCount` is
 * what is left of his tickets, not the number of fights, and the arena is shown as open at all
 * times, with the next midweek date as its end.
 */
function stateOf(player: Player) {
  const board = BEYOND.board(player);
  return {
    warType: zoneOf(player),
    info: {
      grade: board.scoreOf(player.id) ?? START_SCORE,
      rank: board.placeOf(player.id) ?? 0,
      dailyCount: tickets.left(player),
      buyCount: tickets.today(player).bought,
      endDt: nextMidweek(player.game.clock.now),
      isOpen: true,
    },
  };
}
