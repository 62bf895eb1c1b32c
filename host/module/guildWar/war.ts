import type { GuildWarType_Guild_Enum as Zone } from '#client/proxy/proto/GuildProto';
import type { Contender } from '#client/rules/battle/team';
import type { WarSeason } from '#client/rules/guildWar';
import type { Game } from '#host/game/Game';
import type { Group } from '#host/game/Group';
import type { Player } from '#host/game/Player';
import { world } from '#host/module/arena/zones';
import { codeOf } from '#host/module/guild/guilds';

/** What the host does for the war step by step, and what each of these duties is told. */
export type Duties = {
  clear: [];
  found: [serverId: number];
  zones: [];
  enter: [guild: number];
  draw: [zone: Zone];
  enrol: [match: string];
  lock: [match: string, side: number];
  fight: [match: string];
  settle: [match: string];
  note: [guild: number];
  pay: [zone: Zone];
  move: [];
};
/** Such as `['lock', '3-100004', 1]`. */
export type Duty<Name extends keyof Duties = keyof Duties> = { [Each in Name]: readonly [name: Each, ...values: Duties[Each]] }[Name];
/** `begun`: how many phases of the season have begun; `duties`: what is left to do in the last of them. */
export type Course = { begins: number; isShort: boolean; begun: number; duties: Duty[] };

/** What is left of each place of a team. */
export type Lives = Record<number, number>;
/** Who meets whom, with what life they begin: with the seed that repeats it. `before`, `after`: power in per cent; `rest`: what life the winner goes on with. */
export type Duel = { ids: [number, number]; lives: [Lives, Lives]; seed: number; before: [number, number]; after: [number, number]; rest: Lives };
/** `guild` by the number that it has among all servers. `routes`: who stands where; `struck`: by how many bolts. */
export type Side = { guild: number; routes: Record<number, number>; struck: number[]; thrown: number; score: number; points: number };
/** An evening of two guilds, or of one that has no opponent. `duels` and `won` by route; `route`: the one that is fought next. */
export type Match = { id: string; round: number; zone: Zone; sides: Side[]; duels: Duel[][]; won: (0 | 1 | null)[]; route: number; isFought: boolean };
/** A team as it stood when line-ups were fixed. */
export type Team = { places: Record<number, Contender>; summoner: Contender | null; lives: Lives };

export const courseOf = (game: Game): Course => world(game).part('GuildWar', () => ({ begins: 0, isShort: false, begun: 0, duties: [] as Duty[] }));
export const seasonOf = (game: Game): WarSeason => courseOf(game);

export const matchesOf = (game: Game) => world(game).collection<Match>('guild war');
export const teamsOf = (game: Game) => world(game).collection<Team>('guild war teams');
export const teamId = (round: number, playerId: number): string => `${round}-${playerId}`;
/** He fights this evening, in whichever guild he is by now. */
export const hasTeam = ({ round }: Match, { game, id }: Player): boolean => teamsOf(game).get(teamId(round, id)) !== null;

/** The round that has been drawn last: each guild's match by the guild's number. */
export const roundOf = (game: Game) => world(game).part('GuildWarRound', () => ({ round: 0, matches: {} as Record<number, string>, entered: [] as number[] }));

export const matchesIn = (game: Game, round: number): Match[] =>
  matchesOf(game).ids.filter((id) => id.startsWith(`${round}-`)).map((id) => matchesOf(game).get(id)!);

/** This evening's match of a guild, and on which side it stands. */
export function matchOf(guild: Group): { match: Match; side: number } | null {
  const match = matchesOf(guild.game).get(roundOf(guild.game).matches[codeOf(guild)] ?? '');
  return match && { match, side: match.sides.findIndex((side) => side.guild === codeOf(guild)) };
}

/** In which guild somebody has last enrolled. */
export const enrolledOf = (player: Player) => player.part('GuildWar', () => ({ guildId: 0 }));
