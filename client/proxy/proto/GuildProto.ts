/*
 * Describes what client and server tell each other about guilds: founding one, joining and
 * leaving, ranks, the emblem, devotion, and the daily rewards. A request ending in `C2S` is paired
 * with a reply whose name adds an `R`, and each of those replies carries `err`.
 * `GuildUpdateP_Guild_S2C` has neither request nor `err`; it brings the same `standing` as the
 * reply to `GetPlayerGuild_Guild_C2S`, so one reader can serve both. Enum values travel as bare
 * `uint32` fields, so the field types don't hold a sender to the enums.
 */
import { bool, int64, list, Message, optional, string, uint32 } from '#client/extension/stream/Message';
import { BaseInfo_GameDef_S2C, SClientCost_GameDef_S2C, SClientReward_GameDef_S2C } from '#client/proxy/proto/GameDefProto';

/** Rises with the rank. */
export enum EGuildPositionType_Guild_Enum {
  EGuildPositionTypeNone = 0,
  EGuildPositionTypeOridinary = 1,
  EGuildPositionTypePresbyter = 2,
  EGuildPositionTypeVicePresident = 3,
  EGuildPositionTypePresident = 4,
}

/**
 * Starts at 1 because `GuildUpdateP_Guild_S2C` uses 0 in `reason` for a change that no operation
 * caused. The same numbers go up in `operationType`, so renumbering here changes both directions.
 */
export enum EGuildOperationType_Guild_Enum {
  Join = 1,
  CancelJoin = 2,
  AgreeJoin = 3,
  AgreeAll = 4,
  RejectJoin = 5,
  RejectAll = 6,
  Quit = 7,
  TickOut = 8,
  Transfer = 9,
  AppointVice = 10,
  RelieveVice = 11,
  AppointPresbyter = 12,
  RelievePresbyter = 13,
}

/**
 * Counts on its own: `Quit` is 2 here but 7 in `EGuildOperationType_Guild_Enum`, so a value of one
 * must not be looked up in the other.
 */
export enum EGuildActionLogType_Guild_Enum {
  Join = 1,
  Quit = 2,
  TickOut = 3,
  Devote = 4,
}

/** The phases of a round of the war, in their order. */
export enum GuildWarStatus_Guild_Enum {
  /**
   * The numbers follow the order, so phases can be compared: `LockTeam` (5) < `Battle` (6) holds,
   * as it does for all phases before the battle. 0 is no phase.
   */
  Close = 1,
  ZoneMatch = 2,
  GuildMatch = 3,
  Adjust = 4,
  LockTeam = 5,
  Battle = 6,
  Account = 7,
  Relax = 8,
}

export enum GuildWarType_Guild_Enum {
  Normal = 1,
  Master = 2,
  Peak = 3,
}

/**
 * Only `None` is falsy; `Rise` (1) and `Demotion` (2) are both truthy, so a plain truth test shows
 * that something changed but not which way.
 */
export enum GuildWarRiseType_Guild_Enum {
  None = 0,
  Rise = 1,
  Demotion = 2,
}

export class GuildRequire_Guild_S2C extends Message({ /** 0: everybody may apply. */ requireFightCap: int64 }) {}
/** What everybody may know of a guild. */
export class GuildInfo_Guild_S2C extends Message({
  id: uint32,
  name: string,
  level: uint32,
  num: uint32,
  fightCap: int64,
  notice: string,
  /** The sign on the flag, and its ground. */
  avatar: string,
  icon: string,
  // The arrow function puts off the lookup of the class until it is called, which lets a message
  // name one that is declared further down.
  requireInfo: () => GuildRequire_Guild_S2C,
  serverId: uint32,
  presidentId: int64,
  presidentName: string,
}) {}
/** How a player stands with guilds, also without one. */
export class PlayerGuild_Guild_S2C extends Message({
  position: uint32,
  /** When he last left one. */
  lastQuitGuildDt: uint32,
  hasDevoted: bool,
  /** The steps of today's activity whose rewards he has, by `GuildDailyActNumRewardLO`. */
  actNumTargeted: list(uint32),
}) {}
/**
 * `position` stands beside `baseInfo` because the base info, which is shared with other modules,
 * holds no rank.
 */
export class GuildMember_Guild_S2C extends Message({ baseInfo: () => BaseInfo_GameDef_S2C, position: uint32 }) {}

/** The own guild; absent without one. `actNum`: what its members have done today. */
const standing = {
  // Not optional, unlike `guild`: `lastQuitGuildDt` has to reach a player who has just left and
  // has none.
  playerGuild: () => PlayerGuild_Guild_S2C,
  guild: optional(() => GuildInfo_Guild_S2C),
  exp: uint32,
  actNum: uint32,
  /** How many would like to join; only officers are told. */
  applyNum: uint32,
};

export class GetPlayerGuild_Guild_C2S extends Message({}) {}
export class GetPlayerGuildR_Guild_S2C extends Message({ err: uint32, ...standing }) {}
export class GetGuildList_Guild_C2S extends Message({}) {}
export class GetGuildListR_Guild_S2C extends Message({ err: uint32, guilds: list(() => GuildInfo_Guild_S2C) }) {}
export class SetNotice_Guild_C2S extends Message({ notice: string }) {}
export class SetNoticeR_Guild_S2C extends Message({ err: uint32 }) {}
/** `id`: of the guild for who wants to join it, else of the player concerned. */
export class GuildOperation_Guild_C2S extends Message({ id: int64, operationType: uint32 }) {}
/**
 * `id` in the request is `int64` because it may hold a player's id; guild ids alone are `uint32`
 * here.
 */
export class GuildOperationR_Guild_S2C extends Message({ err: uint32, guild: optional(() => GuildInfo_Guild_S2C) }) {}
export class GuildDevote_Guild_C2S extends Message({}) {}
/**
 * Brings the reward only; `hasDevoted` and `exp` come with `standing`.
 */
export class GuildDevoteR_Guild_S2C extends Message({ err: uint32, clientReward: () => SClientReward_GameDef_S2C }) {}
/** A part of the name, or the id. */
export class SearchGuild_Guild_C2S extends Message({ text: string }) {}
export class SearchGuildR_Guild_S2C extends Message({ err: uint32, guilds: list(() => GuildInfo_Guild_S2C) }) {}
export class CreateGuild_Guild_C2S extends Message({ name: string, notice: string, avatar: string, icon: string, requireFightCap: int64 }) {}
export class CreateGuildR_Guild_S2C extends Message({ err: uint32, clientCost: () => SClientCost_GameDef_S2C }) {}
export class GetMemberList_Guild_C2S extends Message({}) {}
export class GetMemberListR_Guild_S2C extends Message({ err: uint32, members: list(() => GuildMember_Guild_S2C) }) {}
export class GetApplyGuild_Guild_C2S extends Message({}) {}
/**
 * Bare ids; `GetMultiGuildBaseInfos_Guild_C2S` takes such a list and is answered with the guilds
 * themselves.
 */
export class GetApplyGuildR_Guild_S2C extends Message({ err: uint32, guildIds: list(uint32) }) {}
export class GetApplyList_Guild_C2S extends Message({}) {}
export class GetApplyListR_Guild_S2C extends Message({ err: uint32, applicants: list(() => BaseInfo_GameDef_S2C) }) {}
export class ChangeAvatar_Guild_C2S extends Message({ avatar: string, icon: string }) {}
export class ChangeAvatarR_Guild_S2C extends Message({ err: uint32 }) {}
export class GuildUpdateP_Guild_S2C extends Message({ ...standing, /** Why: `EGuildOperationType_Guild_Enum`, 0 for anything else. */ reason: uint32 }) {}
export class SendJoinGuildInvitation_Guild_C2S extends Message({}) {}
export class SendJoinGuildInvitationR_Guild_S2C extends Message({ err: uint32 }) {}
export class GetGuildBaseInfo_Guild_C2S extends Message({ id: uint32 }) {}
export class GetGuildBaseInfoR_Guild_S2C extends Message({ err: uint32, guild: () => GuildInfo_Guild_S2C }) {}
export class ChangeName_Guild_C2S extends Message({ name: string }) {}
export class ChangeNameR_Guild_S2C extends Message({ err: uint32, clientCost: () => SClientCost_GameDef_S2C }) {}
export class GetMultiGuildBaseInfos_Guild_C2S extends Message({ ids: list(uint32) }) {}
export class GetMultiGuildBaseInfosR_Guild_S2C extends Message({ err: uint32, guilds: list(() => GuildInfo_Guild_S2C) }) {}
export class ModifyRequire_Guild_C2S extends Message({ requireFightCap: int64 }) {}
export class ModifyRequireR_Guild_S2C extends Message({ err: uint32 }) {}
export class GetDailyActNumReward_Guild_C2S extends Message({ num: uint32 }) {}
export class GetDailyActNumRewardR_Guild_S2C extends Message({ err: uint32, clientReward: () => SClientReward_GameDef_S2C }) {}
export class GuildActionLog_Guild_S2C extends Message({ type: uint32, name: string, dt: uint32 }) {}
export class GetGuildActionLogL_Guild_C2S extends Message({}) {}
export class GetGuildActionLogLR_Guild_S2C extends Message({ err: uint32, logs: list(() => GuildActionLog_Guild_S2C) }) {}
/**
 * Names the guild, which `GetMemberList_Guild_C2S` does not. The 44 goes to `Message` as a second
 * argument and is no field.
 */
export class GetGuildMemberList_Guild_C2S extends Message({ id: uint32 }, 44) {}
export class GetGuildMemberListR_Guild_S2C extends Message({ err: uint32, members: list(() => GuildMember_Guild_S2C) }) {}
export class GetGuildBaseAndMembers_Guild_C2S extends Message({ id: uint32 }, 47) {}
export class GetGuildBaseAndMembersR_Guild_S2C extends Message({ err: uint32, guild: () => GuildInfo_Guild_S2C, members: list(() => GuildMember_Guild_S2C) }) {}
