import { GuildWarBreakBloodLO } from '#client/config/lo/GuildWarBreakBloodLO';
import { EBattleSide_Battle_Enum as Camp } from '#client/proxy/proto/BattleProto';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { battleTeam } from '#client/rules/battle/team';
import { ACTIVITY_OF_BOLT, MOST_ON_ROUTE, ROUTES } from '#client/rules/guildWar';
import { seeded } from '#client/rules/random';
import { summonerContender } from '#client/rules/summoner';
import type { Game } from '#host/game/Game';
import type { Group } from '#host/game/Group';
import type { Player } from '#host/game/Player';
import { isRobot } from '#host/game/robots';
import { teamFor } from '#host/module/battleFormation/BattleFormation';
import { codeOf, guildByCode, guildOf, isWatched } from '#host/module/guild/guilds';
import { activeNumOf } from '#host/module/guildWar/draw';
import { enrolledOf, teamId, teamsOf, type Match, type Side } from '#host/module/guildWar/war';
import { summonerOf } from '#host/module/summoner/Summoner';

/** So many of those whom nobody plays enrol as soon as they can, the others in the evening. */
const EARLY = 0.7;
/** Some always have something else to do. */
const COMING = 0.9;

export const onRoute = ({ routes }: Side, route: number): number[] => Object.keys(routes).map(Number).filter((id) => routes[id] === route);
const roomOn = (side: Side, route: number): number => MOST_ON_ROUTE - onRoute(side, route).length;

/** Those who are called to help have numbers beyond the places. */
export const placeOf = (entityId: number): number => (entityId % 1000) - 100;

/** He goes where fewest stand. */
export function enrol(side: Side, player: Player): boolean {
  const [route] = [...ROUTES].sort((a, b) => roomOn(side, b) - roomOn(side, a));
  if (roomOn(side, route!) <= 0) return false;
  side.routes[player.id] = route!;
  enrolledOf(player).guildId = guildOf(player)?.id ?? 0;
  return true;
}

export function move(side: Side, playerId: number, route: number): boolean {
  if (!side.routes[playerId] || side.routes[playerId] === route || roomOn(side, route) <= 0) return false;
  side.routes[playerId] = route;
  return true;
}

/** Those whom nobody plays make up their minds. */
export function enrolRobots(game: Game, match: Match, side: Side, share = EARLY): void {
  for (const member of guildByCode(game, side.guild)?.members ?? []) {
    const mood = seeded(member.id * 31 + match.round)();
    if (isRobot(member.id) && !side.routes[member.id] && mood < COMING * share) enrol(side, member);
  }
}

/** From now on nothing that anybody does changes who fights where, and with whom. */
export function lockLineup(game: Game, match: Match, side: Side): void {
  const guild = guildByCode(game, side.guild);
  enrolRobots(game, match, side, 1);
  for (const id of Object.keys(side.routes).map(Number)) {
    const player = game.player(id);
    const team = player && guild?.has(player) ? teamOf(player) : null;
    if (team) teamsOf(game).set(teamId(match.round, id), team);
    else delete side.routes[id];
  }
  if (guild && !isWatched(guild)) throwAll(match, side, guild);
}

function teamOf(player: Player) {
  const places = teamFor(player, Module.GuildWar);
  const lives = Object.fromEntries(battleTeam(Camp.EBattleSideAttack, places).entities.map(({ entityId, lifeMax }) => [placeOf(entityId), lifeMax] as const)
    .filter(([place]) => places[place]));
  return Object.keys(lives).length ? { places, summoner: summonerContender(summonerOf(player)), lives } : null;
}

// --- lightning

/** Those that the guild has earned and not yet thrown. */
export const boltsOf = (guild: Group, side: Side): number =>
  Math.max(0, Math.min(GuildWarBreakBloodLO.store.length, Math.floor(activeNumOf(guild) / ACTIVITY_OF_BOLT)) - side.thrown);

/** The tower's whole team begins with less life; further bolts on the same tower take less. */
export function strike(match: Match, side: Side, route: number): void {
  const other = match.sides.find((each) => each !== side)!;
  side.thrown++;
  other.struck[route - 1]!++;
}

/** What is left to a team, as a share, after so many bolts. */
export const spared = (bolts: number): number =>
  1 - GuildWarBreakBloodLO.store.getValues().filter(({ id }) => id <= bolts).reduce((sum, { blood }) => sum + blood, 0) / 100;

function throwAll(match: Match, side: Side, guild: Group): void {
  if (match.sides.length < 2) return;
  const random = seeded(codeOf(guild) + match.round);
  for (let bolts = boltsOf(guild, side); bolts > 0; bolts--) strike(match, side, 1 + Math.floor(random() * ROUTES.length));
}
