/*
 * Answers what players ask about guilds: finding and founding one, its members, its daily work,
 * its rewards and its settings. A handler gets the guild from the asking player or from an id,
 * lets the demand functions refuse what is not allowed, and then pays, changes the guild and tells
 * those concerned. Rules that the guild keeps by itself are called from the guilds, life and
 * operations modules. The second argument of serverModule joins guilds to the rest of the game:
 * entering, presets, level conditions and the ranking.
 */
import { ConstLO } from '#client/config/ConstLO';
import { GuildAvatarLO } from '#client/config/lo/GuildAvatarLO';
import { GuildDailyActNumRewardLO } from '#client/config/lo/GuildDailyActNumRewardLO';
import { GuildIconLO } from '#client/config/lo/GuildIconLO';
import { GuildDefine } from '#client/proxy/define/GuildDefine';
import { EEntityType_Common_Enum as Entity, MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { EGuildActionLogType_Guild_Enum as Log } from '#client/proxy/proto/GuildProto';
import { EPropertyType_Property_Enum as Currency } from '#client/proxy/proto/PropertyProto';
import { RankingType_Ranking_Enum as RankingType } from '#client/proxy/proto/RankingProto';
import { TaskSubType_Task_Enum as Deed } from '#client/proxy/proto/TaskProto';
import { News } from '#client/rules/chat';
import { addedUp } from '#client/rules/entries';
import { ErrorCode } from '#client/rules/ErrorCode';
import { isLeader, isOfficer, isShortEnough, MOST_LETTERS } from '#client/rules/guild';
import { isPlayerName } from '#client/rules/player';
import { formsOf } from '#client/rules/town/names';
import { entriesOf, grant, pay, type Entry } from '#host/game/booking';
import { did } from '#host/game/deeds';
import type { Group } from '#host/game/Group';
import type { Player } from '#host/game/Player';
import type { Realm } from '#host/game/Realm';
import { demand, unused } from '#host/game/Refusal';
import { serverModule } from '#host/game/serverModule';
import { demandUnlocked, isUnlocked, meets } from '#host/game/unlocks';
import { isDecent, screened } from '#host/game/words';
import { announce } from '#host/module/chat/news';
import { activityOf } from '#host/module/guild/activity';
import * as guilds from '#host/module/guild/guilds';
import { announceFounding, lead, resume, settle } from '#host/module/guild/life';
import { operate } from '#host/module/guild/operations';
import { standing, tell, tellAll, todayOf } from '#host/module/guild/tell';
import { baseInfo } from '#host/module/player/cards';

/** How many guilds somebody is shown who looks for one. */
const SHOWN = 20;

export const Guild = serverModule(GuildDefine, {
  GetPlayerGuild(player) {
    // The town's own guilds are there as soon as somebody can join one.
    if (isUnlocked(player, Module.Guild)) settle(player.realm);
    return standing(player);
  },

  /** Those with room first, the strongest at the top. */
  GetGuildList({ realm }) {
    // Has to come before the guilds are read, or the town's own could be absent from the list.
    settle(realm);
    const all = guilds.guildsOf(realm).map(guilds.summaryOf);
    // Full guilds count as 1 and the others as 0, so a full one with 9000 comes after open ones
    // with 5000 and 3000. The list is cut after sorting, so the best ones stay.
    return { guilds: all.sort((a, b) => Number(isFull(realm, a.id)) - Number(isFull(realm, b.id)) || b.fightCap - a.fightCap).slice(0, SHOWN) };
  },
  SearchGuild({ realm }, { text = '' }) {
    // A number must be the whole id: 12 does not find guild 123 by its id. A name may match in
    // part and in any form that formsOf gives. Empty text is part of every name and so yields the
    // first guilds, in no special order.
    const wanted = text.trim().toLowerCase();
    const isCalledSo = (guild: Group): boolean => formsOf(guilds.infoOf(guild).name).some((name) => name.toLowerCase().includes(wanted));
    const found = guilds.guildsOf(realm).filter((guild) => String(guild.id) === wanted || isCalledSo(guild));
    return { guilds: found.slice(0, SHOWN).map(guilds.summaryOf) };
  },
  GetApplyGuild: (player) => ({ guildIds: guilds.standingOf(player).applied }),
  GetApplyList(player) {
    const guild = demandGuild(player, isOfficer);
    // An applicant without a card would break this answer, so applicantsOf must give ids of
    // players that exist.
    return { applicants: guilds.applicantsOf(guild).map((id) => baseInfo(player.game, id)!) };
  },

  // All checks on the request stand before the payment, so a refused founding costs nothing and
  // leaves no guild. The news and the deed follow when the guild exists.
  CreateGuild(player, { name = '', notice = '', avatar = '', icon = '', requireFightCap = 0 }) {
    demandUnlocked(player, Module.Guild);
    demand(!guilds.guildOf(player), ErrorCode.AlreadyDone);
    demandName(player.realm, name);
    demandFlag(player, avatar, icon);
    demand(isDecent(notice) && notice.length <= ConstLO.number('GuildNoticeWordCoutLimit'), ErrorCode.BadText);
    demand(requireFightCap >= 0, ErrorCode.BadValue);
    const clientCost = pay(player, ConstLO.json<Entry[]>('GuildCreateCosts')!);
    const guild = guilds.found(player, { name, notice, avatar, icon, requireFightCap });
    guilds.rate(guild);
    announceFounding(guild);
    announce(player.realm, News.GuildFounded, [player.name, name]);
    did(player, Deed.CreateAndApplyGuild);
    tell([player]);
    return { clientCost };
  },

  GuildOperation(player, { id = 0, operationType = 0 }) {
    demandUnlocked(player, Module.Guild);
    operate(player, id, operationType);
    // The id may be that of a player, as when an application is accepted. Then no guild is found
    // and the answer carries none. Looking it up after the operation shows the guild as it has
    // become.
    const guild = guilds.guildById(player.realm, id);
    return { guild: guild ? guilds.summaryOf(guild) : undefined };
  },

  GuildDevote(player) {
    const guild = demandGuild(player);
    demand(!todayOf(player).hasDevoted, ErrorCode.AlreadyDone);
    // The mark belongs to the player's day and not to the guild, so changing guilds on the same
    // day does not allow a second devotion.
    todayOf(player).hasDevoted = true;
    const { devote, exp } = guilds.signIn();
    guilds.note(guild, Log.Devote, player);
    guilds.grow(guild, exp);
    did(player, Deed.GuildDevoteTimes);
    // Comes after the log entry and the growth, so that members are told of the new state.
    tellAll(guild);
    return { clientReward: grant(player, [[Entity.EEntityTypeMoney, Currency.EPropertyTypeDevote, devote]]) };
  },

  GetMemberList: (player) => ({ members: membersOf(demandGuild(player)) }),
  GetGuildMemberList: ({ realm }, { id = 0 }) => ({ members: membersOf(demandKnown(realm, id)) }),
  GetGuildBaseInfo: ({ realm }, { id = 0 }) => ({ guild: guilds.summaryOf(demandKnown(realm, id)) }),
  GetMultiGuildBaseInfos: ({ realm }, { ids = [] }) => ({
    guilds: ids.slice(0, SHOWN).flatMap((id) => guilds.guildById(realm, id) ?? []).map(guilds.summaryOf),
  }),
  GetGuildBaseAndMembers({ realm }, { id = 0 }) {
    const guild = demandKnown(realm, id);
    return { guild: guilds.summaryOf(guild), members: membersOf(guild) };
  },
  GetGuildActionLogL: (player) => ({ logs: guilds.logOf(demandGuild(player)) }),

  SetNotice(player, { notice = '' }) {
    const guild = demandGuild(player, isLeader);
    // Unlike at the founding, an empty notice is refused here, and a rude one is put through
    // screened instead of being turned down.
    demand(notice && notice.length <= ConstLO.number('GuildNoticeWordCoutLimit'), ErrorCode.BadText);
    guilds.infoOf(guild).notice = screened(notice);
    tellAll(guild);
  },
  ChangeName(player, { name = '' }) {
    const guild = demandGuild(player, isLeader);
    // The guild itself is passed along, so that its present name does not stand in the way of a
    // change in capitals.
    demandName(player.realm, name, guild);
    const clientCost = pay(player, ConstLO.json<Entry[]>('GuildChangeNameCosts')!);
    guilds.infoOf(guild).name = name;
    tellAll(guild);
    return { clientCost };
  },
  ChangeAvatar(player, { avatar = '', icon = '' }) {
    const guild = demandGuild(player, isLeader);
    demandFlag(player, avatar, icon);
    Object.assign(guilds.infoOf(guild), { avatar, icon });
    tellAll(guild);
  },
  ModifyRequire(player, { requireFightCap = 0 }) {
    const guild = demandGuild(player, isLeader);
    demand(requireFightCap >= 0, ErrorCode.BadValue);
    guilds.infoOf(guild).requireFightCap = requireFightCap;
    tellAll(guild);
  },

  // The number must be a step of the table that the guild's activity has reached. The steps taken
  // are kept for each player, so one member's tap takes nothing from the others.
  GetDailyActNumReward(player, { num = 0 }) {
    const guild = demandGuild(player);
    const { actNumTargeted } = todayOf(player);
    demand(GuildDailyActNumRewardLO.get(num) && activityOf(guild) >= num, ErrorCode.NotNow);
    demand(!actNumTargeted.includes(num), ErrorCode.AlreadyDone);
    // What lies below is reached, too.
    const due = GuildDailyActNumRewardLO.store.getValues().filter((row) => row.num <= num && !actNumTargeted.includes(row.num));
    // Marked before the player is told, so that the message already counts them as taken.
    actNumTargeted.push(...due.map((row) => row.num));
    tell([player]);
    return { clientReward: grant(player, addedUp(due.flatMap(({ rewards }) => entriesOf(rewards)))) };
  },

  SendJoinGuildInvitation: unused,
}, {
  // Another module's preset passes through here without effect.
  create(player, preset) {
    if (preset === 'guild leader') lead(player);
  },
  enter: resume,
  reached: {
    guildLevel: (player) => {
      const guild = guilds.guildOf(player);
      // Without a guild the level is 0, below that of a guild at level 1.
      return guild ? guilds.infoOf(guild).level : 0;
    },
  },
  rankings: {
    [RankingType.RankingTypeGuild]: {
      memberOf: guilds.ownGuildCode,
      entry: (game, code) => ({ guildBaseInfo: guilds.cardOf(game, code) }),
    },
  },
});

/**
 * The id must belong to a guild of this realm, as there is no check for a missing one.
 * GetGuildList takes its ids from the same realm.
 */
const isFull = (realm: Realm, id: number): boolean => guilds.roomIn(guilds.guildById(realm, id)!) <= 0;

/**
 * Higher positions come first, and among equals the stronger member.
 */
const membersOf = (guild: Group) =>
  guild.members
    .map((member) => ({ baseInfo: baseInfo(guild.game, member.id)!, position: guilds.rankIn(guild, member) }))
    .sort((a, b) => b.position - a.position || b.baseInfo.fightCap - a.baseInfo.fightCap);

/**
 * Having no guild and having too low a rank are refused with the same code. The rank is asked for
 * only when there is a guild, and without mayDo membership is enough.
 */
function demandGuild(player: Player, mayDo: (rank: number) => boolean = () => true): Group {
  const guild = guilds.guildOf(player);
  demand(guild && mayDo(guilds.rankIn(guild, player)), ErrorCode.NotNow);
  return guild;
}

/**
 * For ids that come from the request. A wrong one is a bad value, whereas demandGuild refuses
 * because of the player's own situation.
 */
function demandKnown(realm: Realm, id: number): Group {
  const guild = guilds.guildById(realm, id);
  demand(guild, ErrorCode.BadValue);
  return guild;
}

/**
 * The form of the name is judged first, so a name that is both badly formed and taken gives
 * BadText. With own, that guild is passed over in the search for the same name.
 */
function demandName(realm: Realm, name: string, own?: Group): void {
  demand(isPlayerName(name, MOST_LETTERS) && isShortEnough(name) && isDecent(name), ErrorCode.BadText);
  demand(!guilds.isTaken(realm, name, own), ErrorCode.NameTaken);
}

/**
 * Sign and icon must both be in their tables, but only the sign can be locked. One without a
 * condition is open to everybody.
 */
function demandFlag(player: Player, avatar: string, icon: string): void {
  const sign = GuildAvatarLO.store.find((row) => row.avatar === avatar);
  demand(sign && GuildIconLO.store.find((row) => row.icon === icon), ErrorCode.BadValue);
  demand(!sign.condition || meets(player, sign.condition), ErrorCode.Locked);
}
