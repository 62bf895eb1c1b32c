import { ConstLO } from '#client/config/ConstLO';
import type { GuildWarType_Guild_Enum as Zone } from '#client/proxy/proto/GuildProto';
import { ROUTES } from '#client/rules/guildWar';
import type { Game } from '#host/game/Game';
import type { Group } from '#host/game/Group';
import { activityOf, usualActivity } from '#host/module/guild/activity';
import { guildByCode, isWatched, powerOf } from '#host/module/guild/guilds';
import { matchesIn, matchesOf, roundOf, type Match, type Side } from '#host/module/guildWar/war';
import { guildsByPower, guildScores, zoneOf } from '#host/module/guildWar/zones';

/** What the members had done by last evening, also when the host has slept since. */
const lastEvening = (guild: Group) => guild.part('War', () => ({ activity: Math.floor(usualActivity(guild)) }));
export const noteActivity = (guild: Group, evening: number): void => void (lastEvening(guild).activity = activityOf(guild, evening));
/** Of today or yesterday, whichever was more: in the morning nobody has done anything yet. */
export const activeNumOf = (guild: Group): number => Math.max(activityOf(guild), lastEvening(guild).activity);

/** How the guild stands with what the war asks of it. */
export function enrollInfoOf(guild: Group) {
  const [memberNum, fightCap, activeNum] = [guild.size, powerOf(guild), activeNumOf(guild)];
  const isAchieve = memberNum >= ConstLO.number('GuildWarEnrollMemberNum') && fightCap >= ConstLO.number('GuildWarEnrollFightCapNum') &&
    activeNum >= ConstLO.number('GuildWarEnrollActiveNum');
  return { memberNum, fightCap, activeNum, isAchieve };
}

/** Those who stand next to each other fight, if they haven't yet this season. */
export function drawRound(game: Game, round: number, zone: Zone): void {
  const scores = guildScores(game, zone);
  const { entered } = roundOf(game);
  const left = guildsByPower(game).filter((code) => entered.includes(code) && zoneOf(game, code) === zone && guildByCode(game, code));
  left.sort((a, b) => (scores.scoreOf(b) ?? 0) - (scores.scoreOf(a) ?? 0));
  for (const code of left) if (scores.scoreOf(code) === null) scores.set(code, 0);
  const met = metBefore(game, round);
  if (left.length % 2) {
    // Nobody waits for an evening who has somebody watching, and nobody twice.
    const free = [...left].reverse();
    const resting = free.find((code) => !met.has(`${code}-`) && !isWatched(guildByCode(game, code)!)) ?? free.find((code) => !met.has(`${code}-`)) ?? free[0]!;
    left.splice(left.indexOf(resting), 1);
    addMatch(game, round, zone, [resting]);
  }
  while (left.length) {
    const first = left.shift()!;
    const place = Math.max(0, left.findIndex((code) => !met.has(`${first}-${code}`)));
    const [second] = left.splice(place, 1);
    addMatch(game, round, zone, isWatched(guildByCode(game, second!)!) ? [second!, first] : [first, second!]);
  }
}

function metBefore(game: Game, round: number): Set<string> {
  const all = Array.from({ length: round - 1 }, (_, index) => matchesIn(game, index + 1)).flat();
  return new Set(all.flatMap(({ sides: [left, right] }) => [`${left!.guild}-${right?.guild ?? ''}`, `${right?.guild ?? ''}-${left!.guild}`]));
}

function addMatch(game: Game, round: number, zone: Zone, guilds: number[]): void {
  const sides = guilds.map((guild): Side => ({ guild, routes: {}, struck: ROUTES.map(() => 0), thrown: 0, score: 0, points: 0 }));
  const match: Match = { id: `${round}-${guilds[0]}`, round, zone, sides, duels: ROUTES.map(() => []), won: ROUTES.map(() => null), route: 1, isFought: false };
  matchesOf(game).set(match.id, match);
  for (const guild of guilds) roundOf(game).matches[guild] = match.id;
}
