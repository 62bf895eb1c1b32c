/*
 * Holds the state of guilds and the basic steps that change it: founding, entering, applying,
 * leaving, ranks, growth, the log and the place in the ranking. Each guild keeps its state in
 * named parts that arise with their defaults on first use. An application stands in two lists, the
 * player's and the guild's, and both have to change together. The steps here check neither rights
 * nor room, so callers do that first.
 */
import { ConstLO } from '#client/config/ConstLO';
import { GuildLevelUpgradeLO } from '#client/config/lo/GuildLevelUpgradeLO';
import {
  EGuildActionLogType_Guild_Enum as Log,
  EGuildPositionType_Guild_Enum as Position,
  GuildInfo_Guild_S2C,
  GuildRequire_Guild_S2C,
} from '#client/proxy/proto/GuildProto';
import { RankingType_Ranking_Enum as RankingType } from '#client/proxy/proto/RankingProto';
import { guildCodeOf, guildOfCode } from '#client/rules/guild';
import { formsOf, toSend } from '#client/rules/town/names';
import type { Game } from '#host/game/Game';
import type { Group } from '#host/game/Group';
import { keyOf } from '#host/game/Names';
import type { Player } from '#host/game/Player';
import { rankingOf } from '#host/game/rankings';
import type { Realm } from '#host/game/Realm';
import { isRobot } from '#host/game/robots';
import { tellOfficers } from '#host/module/guild/tell';

/**
 * `exp` is what has been gathered since the last level, not the total, because grow takes off the
 * price of each level.
 */
type Info = { name: string; notice: string; avatar: string; icon: string; requireFightCap: number; level: number; exp: number };
type Entry = { type: Log; name: string; dt: number };

const KIND = 'Guild';
const LOGS = 50;
const { EGuildPositionTypePresident: President, EGuildPositionTypeOridinary: Ordinary, EGuildPositionTypeNone: None } = Position;

export const guildOf = (player: Player): Group | null => player.group(KIND);
export const guildById = (realm: Realm, id: number): Group | null => realm.group(KIND, id);
export const guildsOf = (realm: Realm): Group[] => realm.groups(KIND);

export const infoOf = (guild: Group): Info => guild.part('Info', () => ({ name: '', notice: '', avatar: '', icon: '', requireFightCap: 0, level: 1, exp: 0 }));
/** As it is told: everybody reads the town's own names in his language. */
export const calledOf = (guild: Group): string => toSend(infoOf(guild).name);
export const guildName = (player: Player): string => {
  const guild = guildOf(player);
  return guild ? calledOf(guild) : '';
};

/** Another guild is called so, in whatever language. `own` may write its name otherwise. */
export function isTaken(realm: Realm, name: string, own?: Group): boolean {
  const keysOf = (each: string): string[] => formsOf(each).map(keyOf);
  const keys = keysOf(name);
  // His own guild is left out unless the name is exactly its present one. So a new spelling of the
  // own name is free, while the unchanged name counts as taken.
  const others = guildsOf(realm).filter((guild) => guild.id !== own?.id || infoOf(guild).name === name);
  return others.some((guild) => keysOf(infoOf(guild).name).some((key) => keys.includes(key)));
}

/** How a player stands with guilds, in one or not. `applied`: those that he waits for. */
export const standingOf = (player: Player) => player.part('Guild', () => ({ lastQuit: 0, applied: [] as number[] }));
/**
 * This is the list itself, not a copy: whoever adds to it must also add the guild to the player's
 * `applied`.
 */
export const applicantsOf = (guild: Group): number[] => guild.part('Applicants', () => ({ ids: [] as number[] })).ids;

/** Somebody plays one of its members. */
export const isWatched = (guild: Group): boolean => guild.memberIds.some((id) => !isRobot(id));

// --- ranks

const ranksOf = (guild: Group): Record<number, Position> => guild.part('Ranks', () => ({}));
/**
 * Ordinary members have no entry, so a missing one means Ordinary. Membership is asked first, and
 * a stranger gets None.
 */
export const rankIn = (guild: Group, player: Player): Position => (guild.has(player) ? ranksOf(guild)[player.id] ?? Ordinary : None);
export const rankOf = (player: Player): Position => {
  const guild = guildOf(player);
  return guild ? rankIn(guild, player) : None;
};
export const presidentOf = (guild: Group): Player | null => guild.members.find((member) => rankIn(guild, member) === President) ?? null;

/**
 * Nobody else loses a rank by this: whoever names a new president must lower the old one himself.
 */
export function setRank(guild: Group, player: Player, rank: Position): void {
  if (rank === Ordinary) delete ranksOf(guild)[player.id];
  else ranksOf(guild)[player.id] = rank;
}

// --- coming and going

export const roomIn = (guild: Group): number => (GuildLevelUpgradeLO.get(infoOf(guild).level)?.mLimit ?? 0) - guild.size;

/**
 * The name is taken as it comes, so the caller asks isTaken beforehand.
 */
export function found(founder: Player, info: Pick<Info, 'name' | 'notice' | 'avatar' | 'icon' | 'requireFightCap'>): Group {
  const guild = founder.realm.newGroup(KIND);
  Object.assign(infoOf(guild), info);
  enter(guild, founder);
  setRank(guild, founder, President);
  return guild;
}

/** Makes the player a member, and takes back his applications to other guilds. */
export function enter(guild: Group, player: Player): void {
  // This comes first, so that no list of applicants, this guild's included, still names him once
  // he is a member.
  withdraw(player);
  guild.join(player);
  note(guild, Log.Join, player);
}

/** His applications are off the lists of the officers at once. */
export function withdraw(player: Player, from = standingOf(player).applied): void {
  // The copy is needed because `from` is by default the very list that the loop shortens.
  for (const id of [...from]) {
    const guild = guildById(player.realm, id);
    // His own list is cleared even if the guild is gone by now; otherwise the dead entry would go
    // on counting against his limit.
    remove(standingOf(player).applied, id);
    if (!guild) continue;
    remove(applicantsOf(guild), player.id);
    tellOfficers(guild);
  }
}

/** What ends for somebody who leaves; the guild's other features add theirs. */
export const partings: ((guild: Group, player: Player) => void)[] = [];

/** The last one closes the door: the guild is no more. */
export function depart(guild: Group, player: Player, why: Log): void {
  note(guild, why, player);
  // Without this he would have his old rank again as soon as he came back.
  delete ranksOf(guild)[player.id];
  guild.leave(player);
  // The waiting time before his next application counts from here, whether he left or was sent
  // away.
  standingOf(player).lastQuit = player.game.clock.now;
  for (const part of partings) part(guild, player);
  if (guild.size) return;
  // The guild must still exist here, because withdraw looks it up by its id to clear both lists.
  // Disbanding therefore comes last.
  for (const id of [...applicantsOf(guild)]) withdraw(guild.game.player(id)!, [guild.id]);
  rankingOf(guild.realm, RankingType.RankingTypeGuild).remove(codeOf(guild));
  guild.disband();
}

export function remove<T>(list: T[], value: T): void {
  const place = list.indexOf(value);
  // Without the check, a value that is not in the list would give -1, and splice would take out
  // the last entry.
  if (place >= 0) list.splice(place, 1);
}

// --- growth

/** Answers whether it has grown by a level. */
export function grow(guild: Group, exp: number): boolean {
  const info = infoOf(guild);
  const before = info.level;
  info.exp += exp;
  // At the highest level the price is infinite: the loop ends there, and further experience just
  // piles up.
  const price = (): number => (GuildLevelUpgradeLO.get(info.level + 1) ? GuildLevelUpgradeLO.get(info.level)!.exp : Infinity);
  // One gain can bring several levels. If level 1 costs 100 and level 2 costs 300, 450 points lead
  // from level 1 with nothing to level 3 with 50 left.
  while (info.exp >= price()) {
    info.exp -= price();
    info.level++;
  }
  return info.level > before;
}

/** The experience that a member's sign-in brings, and what he gets for it. */
export const signIn = (): { devote: number; exp: number } => {
  // Without the setting, both are 0 and a sign-in brings nothing.
  const [devote = 0, exp = 0] = ConstLO.json<number[]>('GuildDevote') ?? [];
  return { devote, exp };
};

export function note(guild: Group, type: Log, { name }: Player, dt = guild.game.clock.now): void {
  const logs = guild.part('Log', () => ({ entries: [] as Entry[] }));
  // The newest entry goes in front and the oldest beyond LOGS drops out. The order is that of
  // noting, not of `dt`, which a caller may set to another time.
  logs.entries = [{ type, name, dt }, ...logs.entries].slice(0, LOGS);
}
export const logOf = (guild: Group): Entry[] => guild.part('Log', () => ({ entries: [] as Entry[] })).entries;

export function summaryOf(guild: Group): GuildInfo_Guild_S2C {
  const { name, level, notice, avatar, icon, requireFightCap } = infoOf(guild);
  const president = presidentOf(guild);
  return new GuildInfo_Guild_S2C({
    id: guild.id,
    name: toSend(name),
    level,
    num: guild.size,
    fightCap: powerOf(guild),
    notice: toSend(notice),
    avatar,
    icon,
    requireInfo: new GuildRequire_Guild_S2C({ requireFightCap }),
    serverId: guild.realm.serverId,
    presidentId: president?.id ?? 0,
    presidentName: president?.name ?? '',
  });
}

/**
 * Added up afresh from the members at each call, so it follows every change of their power.
 */
export const powerOf = (guild: Group): number => guild.members.reduce((sum, { state }) => sum + state.fightCap, 0);

// --- in the ranking of a server's guilds

export const codeOf = ({ realm: { serverId }, id }: Group): number => guildCodeOf({ serverId, id });
/** Of the player's own guild, if he is in one. */
export function ownGuildCode(player: Player): number | null {
  const guild = guildOf(player);
  // Null when he is in no guild.
  return guild && codeOf(guild);
}
/**
 * The way back from codeOf: the code yields server and id, and the server's realm is searched for
 * the guild.
 */
export function guildByCode(game: Game, code: number): Group | null {
  const { serverId, id } = guildOfCode(code);
  return guildById(game.realm(serverId), id);
}

export function rate(guild: Group): void {
  // The ranking gets the sum of this moment, so it has to be set again after members or their
  // power change.
  rankingOf(guild.realm, RankingType.RankingTypeGuild).set(codeOf(guild), powerOf(guild));
}

/**
 * The part of the summary that a card shows; undefined when the code leads to no guild.
 */
export function cardOf(game: Game, code: number) {
  const guild = guildByCode(game, code);
  if (!guild) return undefined;
  const { id: guildId, name, level, avatar, icon, num, serverId, fightCap } = summaryOf(guild);
  return { guildId, name, level, avatar, icon, num, serverId, fightCap };
}
