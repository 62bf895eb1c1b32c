/*
 * Answers players' requests about the guild war and ties the war to the host's opening, battle
 * replays, rankings and departures from guilds. The requests that change a match first go through
 * `demandMatch`, which finds the match and the player's side and refuses outside the allowed
 * phases. Further demands give their own error codes, then the line-up functions change the match
 * record and `tellMatch` passes on the news. The views only read, and show matches from the
 * asker's side where he has one.
 */
import { GuildWarDefine } from '#client/proxy/define/GuildWarDefine';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { GuildWarStatus_Guild_Enum as Status, GuildWarType_Guild_Enum as Zone } from '#client/proxy/proto/GuildProto';
import { RankingType_Ranking_Enum as Ranking } from '#client/proxy/proto/RankingProto';
import { ErrorCode } from '#client/rules/ErrorCode';
import { isOfficer } from '#client/rules/guild';
import { ROUTES } from '#client/rules/guildWar';
import type { Game } from '#host/game/Game';
import type { Player } from '#host/game/Player';
import { demand } from '#host/game/Refusal';
import { serverModule } from '#host/game/serverModule';
import { demandUnlocked } from '#host/game/unlocks';
import { teamFor } from '#host/module/battleFormation/BattleFormation';
import { cardOf, guildByCode, guildOf, ownGuildCode, partings, rankOf, summaryOf } from '#host/module/guild/guilds';
import { begunPhase, followCalendar } from '#host/module/guildWar/course';
import { repeatDuel } from '#host/module/guildWar/duels';
import { boltsOf, enrol, move, strike } from '#host/module/guildWar/lineups';
import { cardsOf, recordsOf, standing, tellMatch } from '#host/module/guildWar/tell';
import { beaten, resultFor } from '#host/module/guildWar/verdict';
import { hasTeam, matchesIn, matchOf, roundOf, type Match } from '#host/module/guildWar/war';
import { fighterScores, guildScores, riseOf, zoneOf } from '#host/module/guildWar/zones';
import { baseInfo } from '#host/module/player/cards';
import type { Ranked } from '#host/module/ranking/Ranked';

/** Guilds of all servers meet in zones, one opponent an evening, on three routes. */
export const GuildWar = serverModule(GuildWarDefine, {
  GetGuildWarInfo: standing,

  Enroll(player) {
    const { match, side } = demandMatch(player, [Status.Adjust]);
    demand(match.sides[side]!.routes[player.id] === undefined, ErrorCode.AlreadyDone);
    demand(Object.keys(teamFor(player, Module.GuildWar)).length, ErrorCode.NotNow);
    // `enrol` makes the change itself and reports whether there was room, so it comes after all
    // other demands.
    demand(enrol(match.sides[side]!, player), ErrorCode.LimitReached);
    tellMatch(player.game, match);
  },

  ChangeRoute(player, { playerId = 0, route = 0 }) {
    const { match, side } = demandMatch(player, [Status.Adjust]);
    demand(isOfficer(rankOf(player)), ErrorCode.NotNow);
    // Routes count from 1, so a missing player gives undefined and is refused. Only the officer's
    // own side is searched: he can't move opponents.
    demand(isRoute(route) && match.sides[side]!.routes[playerId], ErrorCode.BadValue);
    demand(move(match.sides[side]!, playerId, route), ErrorCode.LimitReached);
    tellMatch(player.game, match);
  },

  UseLightning(player, { route = 0 }) {
    // Unlike line-ups, lightning is still allowed while teams are being fixed.
    const { match, side } = demandMatch(player, [Status.Adjust, Status.LockTeam]);
    const own = match.sides[side]!;
    // A guild that rests this evening has a match with one side, and so nobody to strike.
    demand(isRoute(route) && match.sides.length > 1, ErrorCode.BadValue);
    demand(own.routes[player.id] !== undefined, ErrorCode.NotNow);
    demand(boltsOf(guildOf(player)!, own) > 0, ErrorCode.LimitReached);
    strike(match, own, route);
    tellMatch(player.game, match);
  },

  GetRoundMatches(player, { round = 0 }) {
    const { game } = player;
    const zone = ownZone(player);
    const matches = matchesIn(game, round).filter((match) => match.zone === zone);
    // A guild disbanded since then is left out here, though its match is still listed.
    const guilds = matches.flatMap(({ sides }) => sides.flatMap((side) => guildByCode(game, side.guild) ?? []));
    return { matches: matches.map((match) => matchInfo(game, match, ownGuildCode(player))), guilds: guilds.map(summaryOf) };
  },

  GetFightDetail({ game }, { round = 0, guildId = 0 }) {
    const match = matchesIn(game, round).find(({ sides }) => sides.some(({ guild }) => guild === guildId));
    demand(match, ErrorCode.BadValue);
    const fighters = match.sides.flatMap(({ routes }) => cardsOf(game, Object.keys(routes).map(Number)));
    // Until the match has been judged there are no records, so a battle half fought shows fighters
    // only. The side's index decides from whose view they are told.
    return { records: match.isFought ? recordsOf(game, match, match.sides.findIndex(({ guild }) => guild === guildId)) : [], fighters };
  },
}, {
  open: followCalendar,
  repeat: repeatDuel,
  rankings: {
    [Ranking.RankingTypeGuildWarScore]: guilds(),
    [Ranking.RankingTypeGuildWarScorePeak]: guilds(Zone.Peak),
    [Ranking.RankingTypeGuildWarPlayer]: { board: (player) => fighterScores(player.game, ownZone(player)) },
    [Ranking.RankingTypeGuildWarPlayerPeak]: { board: ({ game }) => fighterScores(game, Zone.Peak) },
  },
});

/** Whoever leaves before line-ups are fixed makes room for others. */
partings.push((guild, player) => {
  const found = matchOf(guild);
  // Without a match the left side is undefined as well, so this one test covers both no match and
  // no place in it. Once a team is fixed, its owner stays and fights.
  if (found?.match.sides[found.side]!.routes[player.id] === undefined || hasTeam(found.match, player)) return;
  // The key has to go, not just its value: fighters are counted by the keys of `routes`.
  delete found.match.sides[found.side]!.routes[player.id];
  tellMatch(player.game, found.match);
});

const isRoute = (route: number): boolean => ROUTES.some((known) => known === route);

const ownZone = (player: Player): Zone => zoneOf(player.game, ownGuildCode(player) ?? 0);

function guilds(zone?: Zone): Ranked {
  return {
    // The zone is worked out at each request, since guilds change zones between seasons.
    board: (player) => guildScores(player.game, zone ?? ownZone(player)),
    memberOf: ownGuildCode,
    entry: (game, code) => ({ guildBaseInfo: cardOf(game, code), additionInfo: String(riseOf(game, code)) }),
  };
}

/** This evening's match of his guild. What the host has begun counts, not the clock: that may have been set back since. */
function demandMatch(player: Player, phases: readonly Status[]): { match: Match; side: number } {
  demandUnlocked(player, Module.GuildWar);
  const { game } = player;
  const phase = begunPhase(game);
  const guild = guildOf(player);
  const found = guild && matchOf(guild);
  // The stored round must be that of the begun phase, or a match left from another evening would
  // be taken for this one.
  demand(found && phase && phases.includes(phase.status) && roundOf(game).round === phase.roundNum, ErrorCode.NotNow);
  return found;
}

/** The guild of whoever asks stands on the left. */
function matchInfo(game: Game, match: Match, own: number | null) {
  const sides = match.sides.map(({ guild, score, points }, side) => {
    // Sorted by number beaten, highest first: from [7, 2] and [9, 3] comes player 9 with 3. If
    // nobody has beaten anyone, the id is 0 and there is no mvp.
    const [id = 0, beatNum = 0] = [...beaten(match, side)].sort((a, b) => b[1] - a[1])[0] ?? [];
    const card = id ? baseInfo(game, id) : null;
    return { guildId: guild, score, wScore: points, mvp: card ? { baseInfo: card, beatNum } : undefined };
  });
  // Sides are swapped only if the asker's guild is the second. Onlookers and players without a
  // guild see the stored order.
  const first = match.sides[1]?.guild === own ? 1 : 0;
  // For a resting guild the right side is undefined. The result is told for whoever stands on the
  // left, and is 0 until the match has been fought.
  return { left: sides[first], right: sides[1 - first], result: match.isFought ? resultFor(match, first) : 0 };
}
