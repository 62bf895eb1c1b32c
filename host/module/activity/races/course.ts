/*
 * Runs a race from its first point to its prizes, on a course and boards kept with the realm.
 * Between start and end nothing ticks: whenever somebody looks, joined settles an earlier race,
 * begins the new one and lets the robots catch up, while gain books what a player does. Points go
 * into the full scores first, from there into the places once the least is reached, and into the
 * guild's boards where the race has them. finish pays and empties the lists, called by the
 * scheduled end or by the next joined, whichever comes first.
 */
import type { MODULE_Common_Enum } from '#client/proxy/proto/CommonProto';
import type { RankingType_Ranking_Enum as Ranking } from '#client/proxy/proto/RankingProto';
import { thresholdOf, type GuildShares } from '#client/rules/races';
import { moduleOfActivity } from '#client/rules/unlock';
import { asItIs, entriesOf, owe } from '#host/game/booking';
import { scheduled } from '#host/game/events';
import type { Group } from '#host/game/Group';
import type { Player } from '#host/game/Player';
import { rankingOf } from '#host/game/rankings';
import type { Realm } from '#host/game/Realm';
import { isRobot } from '#host/game/robots';
import type { Run } from '#host/module/activity/ActivityKind';
import { raceOf, RACES, subTypeOf, type Race } from '#host/module/activity/races/races';
import { gains } from '#host/module/activity/races/runners';
import { contestants } from '#host/module/arena/contestants';
import { payPlaces, prizeOf } from '#host/module/arena/seasons';
import { codeOf, guildByCode, guildName, guildOf, guildsOf, partings } from '#host/module/guild/guilds';
import { infoOf } from '#host/module/player/cards';
import type { Board } from '#host/store/Board';

/** `least`: whoever has less has no place; `until`: up to when those have run whom nobody plays. */
type Course = { startDt: number; endDt: number; least: number; until: number };

/**
 * A startDt of 0 says that no race is on. joined, keepPace and finish change this one object in
 * place.
 */
const courseOf = (realm: Realm, { code, ranking }: Race): Course => realm.part(`Race ${code}/${ranking}`, () => ({ startDt: 0, endDt: 0, least: 0, until: 0 }));
export const places = (realm: Realm, race: Race): Board => rankingOf(realm, race.ranking, subTypeOf(race));
/**
 * Members here are guild codes, not ids. The board is filed under the race's code, which equals
 * subTypeOf as long as the race has no subType of its own; the lookup in rankings.ts relies on
 * that.
 */
const guildPlaces = (realm: Realm, { code, guilds }: Race): Board => rankingOf(realm, guilds!.ranking, code);
/** What everybody has got, also who has no place yet. */
const scores = (realm: Realm, { code, ranking }: Race): Board => realm.board(`race ${code}/${ranking}`);
/** What the members have got for their guild. */
export const shares = (guild: Group, { code }: Race): Board => guild.realm.board(`race ${code} for guild ${guild.id}`);

/** The race of the moment, with all that the others have got by now. */
export function joined({ player: { realm }, config, startDt, endDt }: Omit<Run, 'data'>, race: Race): Course {
  const { game } = realm;
  const course = courseOf(realm, race);
  if (course.startDt !== startDt) {
    // The old race is settled before its dates are overwritten, because finish reads them to know
    // how far the robots still run.
    finish(realm, race);
    // until begins at startDt and not at now, so the robots also get their turns from before the
    // first look. A least of 0 gives any score a place.
    Object.assign(course, { startDt, endDt, least: race.hasThreshold ? thresholdOf(config, race.ranking) ?? 0 : 0, until: startDt });
    if (endDt) end.at(game, endDt, { serverId: realm.serverId, code: race.code, ranking: race.ranking });
  }
  keepPace(realm, race, game.clock.now);
  return course;
}

/**
 * Doesn't call joined itself, so the least that counts is that of the race last joined.
 */
export const gain = (player: Player, race: Race, num: number): void => add(player.realm, race, player.id, num, guildOf(player));

function add(realm: Realm, race: Race, id: number, num: number, guild: Group | null | undefined): void {
  const score = raise(scores(realm, race), id, num);
  // The total is compared, not the single gain: with a least of 50, a score of 49 stays in scores
  // alone, and one point more writes the whole 50 into places.
  if (score >= courseOf(realm, race).least) places(realm, race).set(id, score);
  if (!guild) return;
  if (race.guilds || race.hasShares) raise(shares(guild, race), id, num);
  if (race.guilds) raise(guildPlaces(realm, race), codeOf(guild), num);
}

function raise(board: Board, member: number, num: number): number {
  const score = (board.scoreOf(member) ?? 0) + num;
  board.set(member, score);
  return score;
}

export const scoreIn = ({ realm, id }: Player, race: Race): number => scores(realm, race).scoreOf(id) ?? 0;

function keepPace(realm: Realm, race: Race, now: number): void {
  const course = courseOf(realm, race);
  const { until, startDt } = course;
  if (now <= until) return;
  // The next call begins where this one stops. gains leaves out the first moment and takes in the
  // last, so a turn at exactly 200 counts for the window 100 to 200 and not again for 200 to 300.
  course.until = now;
  const guilds = new Map((race.guilds || race.hasShares ? guildsOf(realm) : []).flatMap((guild) => guild.memberIds.map((id) => [id, guild] as const)));
  for (const { member } of contestants(realm, moduleOfActivity(race.code) as MODULE_Common_Enum)) {
    const num = isRobot(member) ? gains(member, race, [until, now], startDt) : 0;
    if (num) add(realm, race, member, num, guilds.get(member));
  }
}

/** What `GetCommonDetailInfo` tells of the player's guild. */
export function guildShares(run: Run, race: Race): GuildShares {
  joined(run, race);
  const { player } = run;
  const guild = guildOf(player);
  const members = guild ? shares(guild, race).all().map(({ member, score }) => ({ score, info: infoOf(player.game.player(member)!) })) : [];
  const rank = (guild && race.guilds && guildPlaces(player.realm, race).placeOf(codeOf(guild))) || 0;
  return { name: guildName(player), rank, members };
}

const end = scheduled('a race ends', (game, { serverId, code, ranking }: { serverId: number; code: number; ranking: Ranking }) => {
  const realm = game.realm(serverId);
  const race = raceOf(code, ranking);
  // If joined has meanwhile begun a race with a later end, that one is left alone.
  if (courseOf(realm, race).endDt <= game.clock.now) finish(realm, race);
});

/** Each place is paid, and the next race begins with an empty list. */
function finish(realm: Realm, race: Race): void {
  const course = courseOf(realm, race);
  // Not begun or already paid: this keeps a second call from paying again.
  if (!course.startDt) return;
  // Robots get what is missing up to the end, not up to now, even when the end is noticed days
  // later. It must come before paying, as it can still change the places.
  keepPace(realm, race, course.endDt || realm.game.clock.now);
  payPlaces(realm.game, places(realm, race), race.ranking, race.letter, subTypeOf(race));
  if (race.guilds) payGuilds(realm, race);
  for (const guild of race.hasShares ? guildsOf(realm) : []) shares(guild, race).clear();
  for (const board of [places(realm, race), scores(realm, race)]) board.clear();
  Object.assign(course, { startDt: 0, endDt: 0 });
}

/** A guild's place is worth something to all who have helped it and still belong to it. */
function payGuilds(realm: Realm, race: Race): void {
  const { game } = realm;
  const { ranking, letter } = race.guilds!;
  guildPlaces(realm, race).all().forEach(({ member: code }, index) => {
    const guild = guildByCode(game, code);
    if (!guild) return;
    const prize = prizeOf(ranking, index + 1, race.code);
    // A place without a prize skips the loop, but its shares are still emptied below.
    for (const { member } of prize ? shares(guild, race).all() : []) {
      const player = isRobot(member) ? null : game.player(member);
      if (player && guild.has(player)) owe(player, letter, entriesOf(prize!.rewards), [asItIs(index + 1)]);
    }
    shares(guild, race).clear();
  });
  guildPlaces(realm, race).clear();
}

partings.push((guild) => {
  // A guild that still has members keeps its places; an empty one would otherwise hold a rank
  // before others.
  for (const race of guild.size ? [] : RACES.filter(({ guilds }) => guilds)) guildPlaces(guild.realm, race).remove(codeOf(guild));
});
