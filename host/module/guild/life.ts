import { GuildAvatarLO } from '#client/config/lo/GuildAvatarLO';
import { GuildIconLO } from '#client/config/lo/GuildIconLO';
import { UnlockLO } from '#client/config/lo/UnlockLO';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { EGuildActionLogType_Guild_Enum as Log, EGuildPositionType_Guild_Enum as Position } from '#client/proxy/proto/GuildProto';
import { LONGEST_ABSENCE, MOST_OFFICERS } from '#client/rules/guild';
import { chosen, seeded } from '#client/rules/random';
import { DAY_SECONDS } from '#client/rules/serverDate';
import { drawName, GUILD, GUILD_NOTICE } from '#client/rules/town/names';
import { recurring, scheduled } from '#host/game/events';
import type { Group } from '#host/game/Group';
import type { Player } from '#host/game/Player';
import type { Realm } from '#host/game/Realm';
import { isRobot } from '#host/game/robots';
import * as guilds from '#host/module/guild/guilds';
import { tell, tellAll } from '#host/module/guild/tell';

// What members do whom nobody plays: they found guilds, join those of players, sign in and fight.

const HOUR = 3600;
const { EGuildPositionTypePresident: President, EGuildPositionTypeVicePresident: Vice, EGuildPositionTypeOridinary: Ordinary } = Position;
/** So many of the town's robots belong to a guild among themselves; the others wait for one that a player founds. */
const [SHARE, MEMBERS] = [0.7, 12];
/** So many seconds a guild of the town takes to decide about an application. */
const DECISION = [40, 240] as const;
const FIRST_APPLICANTS = [[300, 1200], [900, 2400], [1800, 3400]] as const;

/** Whom its members fight by themselves, twice a day; the guild's other features add theirs. */
export const fights: ((guild: Group, member: Player) => void)[] = [];
const TURNS = [1, 2];

/** Where nobody looks, a day is one step. */
recurring('guilds live on', (after) => (Math.floor(after / DAY_SECONDS) + 1) * DAY_SECONDS, (game, at) => {
  for (const realm of game.realms) {
    const all = guilds.guildsOf(realm);
    if (all.length) settle(realm);
    for (const guild of all) {
      if (guilds.isWatched(guild)) wind(guild, at);
      else liveOn(guild, at);
    }
  }
});

const anHour = scheduled('an hour of a guild', (game, { serverId, id, hour }: { serverId: number; id: number; hour: number }) => {
  const guild = guilds.guildById(game.realm(serverId), id);
  if (!guild) return;
  liveOn(guild, hour);
  wind(guild, hour);
  tellAll(guild);
});

const clockOf = (guild: Group) => guild.part('Clock', () => ({ next: 0 }));

/** Once somebody has come who looks, it lives by the hour. */
function wind(guild: Group, now: number): void {
  const clock = clockOf(guild);
  if (clock.next > now || !guilds.isWatched(guild)) return;
  clock.next = (Math.floor(now / HOUR) + 1) * HOUR;
  anHour.at(guild.game, clock.next, { serverId: guild.realm.serverId, id: guild.id, hour: clock.next });
}

const decision = scheduled('a guild decides', (game, { serverId, id, playerId }: { serverId: number; id: number; playerId: number }) => {
  const [guild, player] = [guilds.guildById(game.realm(serverId), id), game.player(playerId)];
  if (!guild || !player || !guilds.applicantsOf(guild).includes(playerId)) return;
  if (guilds.roomIn(guild) > 0 && !guilds.guildOf(player)) guilds.enter(guild, player);
  else guilds.withdraw(player, [id]);
  wind(guild, game.clock.now);
  tell([player], 3);
  tellAll(guild);
});

const application = scheduled('somebody would like to join', (game, { serverId, id, place }: { serverId: number; id: number; place: number }) => {
  const guild = guilds.guildById(game.realm(serverId), id);
  if (guild && place >= 0) invite(guild);
});

/** Guilds that are led by nobody's player decide soon; in others an officer does. */
export function considers(guild: Group, { id: playerId }: Player): void {
  const president = guilds.presidentOf(guild);
  if (president && isRobot(president.id)) decision.within(guild.game, DECISION, { serverId: guild.realm.serverId, id: guild.id, playerId });
}

/** Within the hour the first ones hear of a new guild. */
export function announceFounding(guild: Group): void {
  const { game, realm, id } = guild;
  wind(guild, game.clock.now);
  FIRST_APPLICANTS.forEach((delay, place) => application.within(game, delay, { serverId: realm.serverId, id, place }));
}

/** Those who have got far enough and belong to nobody. */
function free(realm: Realm): Player[] {
  const opening = UnlockLO.get(Module.Guild)?.condition[1] ?? 0;
  return realm.robotIds.map((id) => realm.game.player(id)!)
    .filter((robot) => robot.state.riskLayer > opening && !guilds.guildOf(robot) && !guilds.standingOf(robot).applied.length);
}

function invite(guild: Group): void {
  const { requireFightCap } = guilds.infoOf(guild);
  const able = free(guild.realm).filter(({ state }) => state.fightCap >= requireFightCap);
  if (!able.length || guilds.roomIn(guild) <= guilds.applicantsOf(guild).length) return;
  const robot = chosen(able, guild.game.random);
  guilds.standingOf(robot).applied.push(guild.id);
  guilds.applicantsOf(guild).push(robot.id);
  tellAll(guild);
}

/** Guilds of the town's own people, the strongest in the first. */
export function settle(realm: Realm): void {
  // Tests bring along only the tables that they need.
  if (!GuildAvatarLO.store.length) return;
  const all = realm.robotIds;
  const wanted = Math.floor((all.length * SHARE) / MEMBERS);
  const own = guilds.guildsOf(realm).filter(isOwn);
  if (own.length >= wanted) return;
  const people = free(realm).sort((a, b) => b.state.fightCap - a.state.fightCap);
  for (let count = own.length; count < wanted && people.length >= MEMBERS / 2; count++) {
    const guild = guilds.found(people.shift()!, flagOf(realm, count));
    for (const member of people.splice(0, MEMBERS - 2)) guilds.enter(guild, member);
    appoint(guild);
    guilds.infoOf(guild).level = 1 + (seeded(guild.id * 31)() < 0.5 ? 1 : 0);
    guilds.rate(guild);
  }
}

/** What a test begins with that asks for a guild: he has led one for a while. */
export function lead(player: Player): void {
  const guild = guilds.found(player, flagOf(player.realm, player.id));
  guilds.infoOf(guild).level = 3;
  for (const member of free(player.realm).slice(0, MEMBERS)) guilds.enter(guild, member);
  appoint(guild);
  for (let hour = 1; hour <= 24; hour++) liveOn(guild, player.game.clock.now - hour * HOUR);
}

const isOwn = (guild: Group): boolean => isRobot(guilds.presidentOf(guild)?.id ?? 0);

function flagOf(realm: Realm, count: number) {
  const random = seeded(realm.serverId * 977 + count);
  let name = drawName(random, GUILD);
  while (guilds.isTaken(realm, name)) name = drawName(random, GUILD);
  const signs = GuildAvatarLO.store.getValues().filter(({ condition }) => !condition);
  const notice = random() < 0.25 ? '' : drawName(random, GUILD_NOTICE);
  return { name, notice, avatar: chosen(signs, random).avatar, icon: chosen(GuildIconLO.store.getValues(), random).icon, requireFightCap: 0 };
}

function appoint(guild: Group): void {
  const [, ...others] = guild.members;
  others.slice(0, MOST_OFFICERS[Vice]).forEach((member) => guilds.setRank(guild, member, Vice));
}

function liveOn(guild: Group, at: number): void {
  succeed(guild, at);
  const isDay = !guilds.isWatched(guild);
  for (const member of guild.members) {
    if (!isRobot(member.id)) continue;
    if (isDay || isHisHour(member.id, at)) signIn(guild, member, at);
    for (const turn of TURNS) if (isDay || isHisHour(member.id, at, turn)) { for (const fight of fights) fight(guild, member); }
  }
  if (!isOwn(guild) && seeded(guild.id * 131 + at)() < 0.3) invite(guild);
  else if (isOwn(guild) && guilds.roomIn(guild) > 4 && seeded(guild.id * 17 + at)() < (isDay ? 0.6 : 0.04)) admit(guild);
  guilds.rate(guild);
}

/** One of the town joins a guild of the town. */
function admit(guild: Group): void {
  const [robot] = free(guild.realm);
  if (robot) guilds.enter(guild, robot);
}

/** Everybody has an hour of the day that is his. */
const isHisHour = (playerId: number, at: number, turn = 0): boolean =>
  8 + Math.floor(seeded(playerId + turn * 7)() * 15) === Math.floor(((at + 8 * HOUR) % DAY_SECONDS) / HOUR);

function signIn(guild: Group, member: Player, at: number): void {
  guilds.note(guild, Log.Devote, member, at);
  if (guilds.grow(guild, guilds.signIn().exp)) tellAll(guild);
}

/** Whose place somebody of the town keeps until he is back. */
const regencyOf = (guild: Group) => guild.part('Regency', () => ({ absent: 0 }));

/** The highest officer who is there follows a president who has stayed away for a week. */
function succeed(guild: Group, at: number): void {
  const isThere = ({ awaySince }: Player): boolean => !awaySince || at - awaySince < LONGEST_ABSENCE;
  const president = guilds.presidentOf(guild);
  if (president && isThere(president)) return;
  const [next] = guild.members.filter((member) => member !== president && isThere(member))
    .sort((a, b) => Number(isRobot(a.id)) - Number(isRobot(b.id)) || guilds.rankIn(guild, b) - guilds.rankIn(guild, a));
  if (!next) return;
  regencyOf(guild).absent = isRobot(next.id) && president ? president.id : 0;
  lift(guild, next, president);
}

/** Back after a long time he leads his guild again, unless another player does by now. */
export function resume(player: Player): void {
  const guild = guilds.guildOf(player);
  if (!guild || regencyOf(guild).absent !== player.id) return;
  regencyOf(guild).absent = 0;
  lift(guild, player, guilds.presidentOf(guild));
}

function lift(guild: Group, next: Player, president: Player | null): void {
  if (president) guilds.setRank(guild, president, Ordinary);
  guilds.setRank(guild, next, President);
  tellAll(guild);
}
