import { GuildWarRiseType_Guild_Enum as Rise, GuildWarType_Guild_Enum as Zone } from '#client/proxy/proto/GuildProto';
import { RankingType_Ranking_Enum as Ranking } from '#client/proxy/proto/RankingProto';
import type { Game } from '#host/game/Game';
import { rankingOf } from '#host/game/rankings';
import { world } from '#host/module/arena/zones';
import type { Board } from '#host/store/Board';

export const ZONES = [Zone.Normal, Zone.Master, Zone.Peak];
/** A zone opens as soon as so many guilds are left for those below it. */
const [SIZE, BELOW] = [6, 6];
/** So many leave a zone at the end of a season, up and down. */
const MOVING = 2;

/** Whoever isn't named belongs to the first zone. */
const homes = (game: Game): Record<number, Zone> => world(game).part('GuildWarZones', () => ({ homes: {} as Record<number, Zone> })).homes;
export const zoneOf = (game: Game, guild: number): Zone => homes(game)[guild] ?? Zone.Normal;

/** The war points of a zone's guilds, and whom each of their members has beaten. */
export const guildScores = (game: Game, zone: Zone): Board => world(game).board(`guild war ${zone}`);
export const fighterScores = (game: Game, zone: Zone): Board => world(game).board(`guild war fighters ${zone}`);

/** All guilds of all servers by their power, the strongest first. */
export const guildsByPower = (game: Game): number[] =>
  game.realms
    .flatMap((realm) => rankingOf(realm, Ranking.RankingTypeGuild).all()).sort((a, b) => b.score - a.score).map(({ member }) => member);

/** Each zone that has too few guilds takes in the strongest of those below. Guilds that are no more leave their places. */
export function settleZones(game: Game): void {
  const all = guildsByPower(game);
  const zones = homes(game);
  for (const code of Object.keys(zones).map(Number)) if (!all.includes(code)) delete zones[code];
  for (const zone of [Zone.Peak, Zone.Master]) {
    const below = all.filter((code) => zoneOf(game, code) < zone);
    const lack = SIZE - all.filter((code) => zoneOf(game, code) === zone).length;
    const spare = below.length - BELOW * (zone - 1);
    for (const code of below.slice(0, Math.max(0, Math.min(lack, spare)))) zones[code] = zone;
  }
}

/** So many guilds change places between a zone and the next one. */
const movingAbove = (game: Game, zone: Zone): number =>
  Math.min(MOVING, ...[zone, zone + 1].map((each) => Math.floor(guildScores(game, each).all().length / 3)));

/** As it stands now. */
export function riseOf(game: Game, code: number): Rise {
  const zone = zoneOf(game, code);
  const scores = guildScores(game, zone);
  const place = scores.placeOf(code);
  if (!place) return Rise.None;
  if (place <= movingAbove(game, zone)) return Rise.Rise;
  return place > scores.all().length - movingAbove(game, zone - 1) ? Rise.Demotion : Rise.None;
}

export function moveZones(game: Game): void {
  const moved = ZONES.flatMap((zone) => guildScores(game, zone).all().map(({ member }) => [member, riseOf(game, member)] as const));
  for (const [code, rise] of moved) if (rise) homes(game)[code] = zoneOf(game, code) + (rise === Rise.Rise ? 1 : -1);
}
