/*
 * Puts together what a player sees of the guild war and pushes it to him. standing finds the match
 * through the guild he belongs to now and turns it so that this guild is `self`; sideOf and
 * recordsOf fill in line-ups and results. tellMatch goes through the current members of both
 * guilds, and tellPlayer sends only to those who have a session.
 */
import { EBattleResult_Battle_Enum as Result } from '#client/proxy/proto/BattleProto';
import { GuildWarStatus_Guild_Enum as Status } from '#client/proxy/proto/GuildProto';
import { GuildWarInfoP_GuildWar_S2C } from '#client/proxy/proto/GuildWarProto';
import { duelTime, ROUTES, seasonPhases, turned } from '#client/rules/guildWar';
import type { Game } from '#host/game/Game';
import type { Player } from '#host/game/Player';
import { guildByCode, guildOf, ownGuildCode, summaryOf } from '#host/module/guild/guilds';
import { enrollInfoOf } from '#host/module/guildWar/draw';
import { duelUuid, loserOf } from '#host/module/guildWar/duels';
import { boltsOf, onRoute } from '#host/module/guildWar/lineups';
import { resultFor } from '#host/module/guildWar/verdict';
import { enrolledOf, hasTeam, matchOf, seasonOf, type Match } from '#host/module/guildWar/war';
import { zoneOf } from '#host/module/guildWar/zones';
import { baseInfo } from '#host/module/player/cards';

/** All that a player is told of the war; his guild stands on the left. */
export function standing(player: Player) {
  const { game, id } = player;
  const { begins, isShort } = seasonOf(game);
  const guild = guildOf(player);
  // Without a guild this isn't null but whatever guildOf gave, so `found !== null` below is asked
  // only where there is a guild.
  const found = guild && matchOf(guild);
  const common = {
    season: { begins, isShort },
    zoneInfo: { warType: zoneOf(game, ownGuildCode(player) ?? 0) },
    lastEnrollGuildId: enrolledOf(player).guildId,
    enrollInfo: guild
      ? { ...enrollInfoOf(guild), isAchieve: found !== null || enrollInfoOf(guild).isAchieve }
      : { memberNum: 0, fightCap: 0, activeNum: 0, isAchieve: false },
  };
  if (!found) return { ...common, routeRecords: [] };
  const { match, side } = found;
  // In a match without an opponent there is only side 0, and `opponent` is undefined; bolts,
  // records and the other score then fall back to 0 or nothing.
  const [self, opponent] = [match.sides[side]!, match.sides[1 - side]];
  // `selfEnrolled` also holds for somebody who changed guilds after the lock: he is on no route of
  // `self`, but his team for this round exists.
  return {
    ...common,
    self: { ...sideOf(game, match, side), selfEnrolled: self.routes[id] !== undefined || hasTeam(match, player), bolts: opponent ? boltsOf(guild, self) : 0 },
    opponent: opponent && sideOf(game, match, 1 - side),
    routeRecords: match.isFought && opponent ? recordsOf(game, match, side) : [],
    guildBattleInfo: match.isFought ? { result: resultFor(match, side), score: [self.score, opponent?.score ?? 0], breakRouteNum: self.score } : undefined,
  };
}

function sideOf(game: Game, { sides }: Match, side: number) {
  const { guild, struck } = sides[side]!;
  const known = guildByCode(game, guild);
  return {
    guild: known ? summaryOf(known) : {},
    routes: ROUTES.map((index) => ({
      index,
      strikes: struck[index - 1]!,
      entities: cardsOf(game, onRoute(sides[side]!, index)).map((card) => ({ baseInfo: card })),
    })),
  };
}

/**
 * Ids for which there is no card are left out, so the list can be shorter than the route.
 */
export const cardsOf = (game: Game, ids: readonly number[]) => ids.flatMap((id) => baseInfo(game, id) ?? []);

/** How the routes were fought over, for the guild on this side. */
export function recordsOf(game: Game, match: Match, side: number) {
  const season = seasonOf(game);
  const battle = seasonPhases(season).find(({ status, roundNum }) => status === Status.Battle && roundNum === match.round)!;
  return ROUTES.map((index) => {
    const winner = match.won[index - 1] ?? null;
    const result = winner === null ? Result.EBattleResultDraw : winner === 0 ? Result.EBattleResultWin : Result.EBattleResultLose;
    // Both guilds get the same records, told from side 0 as challenger. The cost is the power lost
    // in this duel: a winner who went from 100 to 63 paid 37, a loser all that he had before,
    // since his `after` is 0.
    const records = match.duels[index - 1]!.map((duel, place) => ({
      battleDt: duelTime(season, battle, place),
      uuid: duelUuid(match, index, place),
      result: loserOf(duel) === 1 ? Result.EBattleResultWin : Result.EBattleResultLose,
      challenger: duel.ids[0],
      beChallenger: duel.ids[1],
      challengerPower: duel.after[0],
      beChallengerPower: duel.after[1],
      challengerCostPower: duel.before[0] - duel.after[0],
      beChallengerCostPower: duel.before[1] - duel.after[1],
    }));
    // Only the result of the route is turned for side 1; a client there has to read the single
    // duels as the one challenged.
    return { index, result: side ? turned(result) : result, records };
  });
}

/** Those who are there. */
export function tellMatch(game: Game, { sides }: Match): void {
  for (const { guild } of sides) for (const id of guildByCode(game, guild)?.memberIds ?? []) tellPlayer(game, id);
}

export function tellPlayer(game: Game, id: number): void {
  // Whoever is offline is passed over, and nothing is kept for him here.
  const session = game.sessions.find(({ player }) => player.id === id);
  if (session) session.player.push(GuildWarInfoP_GuildWar_S2C, standing(session.player));
}
