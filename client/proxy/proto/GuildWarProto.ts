import { bool, int64, list, Message, optional, string, uint32 } from '#client/extension/stream/Message';
import { BaseInfo_GameDef_S2C } from '#client/proxy/proto/GameDefProto';
import { GuildInfo_Guild_S2C } from '#client/proxy/proto/GuildProto';

/** A week, or some minutes: see `seasonPhases`. */
export class GuildWarSeason_GuildWar_S2C extends Message({ begins: uint32, isShort: bool }) {}
export class GuildWarZoneInfo_GuildWar_S2C extends Message({ warType: uint32 }) {}
export class GuildWarRouteMember_GuildWar_S2C extends Message({ baseInfo: () => BaseInfo_GameDef_S2C }) {}
/** `strikes`: bolts of lightning that its tower has taken. */
export class GuildWarRouteInfo_GuildWar_S2C extends Message({ index: uint32, entities: list(() => GuildWarRouteMember_GuildWar_S2C), strikes: uint32 }) {}
/** `bolts`: those that the guild can still throw. */
export class GuildWarSideInfo_GuildWar_S2C extends Message({
  selfEnrolled: bool,
  guild: () => GuildInfo_Guild_S2C,
  routes: list(() => GuildWarRouteInfo_GuildWar_S2C),
  bolts: uint32,
}) {}
/** Powers go from 0 to 100; before the duel each fighter had what is left and what it cost. `uuid` repeats it. */
export class GuildWarDuelRecord_GuildWar_S2C extends Message({
  battleDt: uint32,
  result: uint32,
  challenger: uint32,
  beChallenger: uint32,
  challengerPower: uint32,
  beChallengerPower: uint32,
  challengerCostPower: uint32,
  beChallengerCostPower: uint32,
  uuid: string,
}) {}
/** `result`: for the guild that the player sees on the left. */
export class GuildWarRouteBattleRecord_GuildWar_S2C extends Message({ index: uint32, result: uint32, records: list(() => GuildWarDuelRecord_GuildWar_S2C) }) {}
export class GuildWarGuildBattleInfo_GuildWar_S2C extends Message({ result: uint32, score: list(uint32), breakRouteNum: uint32 }) {}
/** Where the guild stands with the three things that the war asks for. */
export class GuildWarEnrollInfo_GuildWar_S2C extends Message({ memberNum: uint32, fightCap: int64, activeNum: uint32, isAchieve: bool }) {}
/** Who has beaten most for his guild. */
export class GuildWarMvpInfo_GuildWar_S2C extends Message({ baseInfo: () => BaseInfo_GameDef_S2C, beatNum: uint32 }) {}
/** `guildId` is one for all servers: `warGuildId`. */
export class GuildWarMatchSide_GuildWar_S2C
  extends Message({ guildId: uint32, score: uint32, wScore: uint32, mvp: optional(() => GuildWarMvpInfo_GuildWar_S2C) })
{}
export class GuildWarMatchInfo_GuildWar_S2C extends Message({
  left: () => GuildWarMatchSide_GuildWar_S2C,
  right: optional(() => GuildWarMatchSide_GuildWar_S2C),
  result: uint32,
}) {}

const standing = {
  season: () => GuildWarSeason_GuildWar_S2C,
  zoneInfo: () => GuildWarZoneInfo_GuildWar_S2C,
  enrollInfo: () => GuildWarEnrollInfo_GuildWar_S2C,
  /** In which guild he has last enrolled; 0 for never. */
  lastEnrollGuildId: uint32,
  /** Absent while his guild doesn't take part. */
  self: optional(() => GuildWarSideInfo_GuildWar_S2C),
  opponent: optional(() => GuildWarSideInfo_GuildWar_S2C),
  /** Of this evening, as soon as it has begun. */
  routeRecords: list(() => GuildWarRouteBattleRecord_GuildWar_S2C),
  guildBattleInfo: optional(() => GuildWarGuildBattleInfo_GuildWar_S2C),
};

export class GetGuildWarInfo_GuildWar_C2S extends Message({}) {}
export class GetGuildWarInfoR_GuildWar_S2C extends Message({ err: uint32, ...standing }) {}
export class Enroll_GuildWar_C2S extends Message({}) {}
export class EnrollR_GuildWar_S2C extends Message({ err: uint32 }) {}
export class ChangeRoute_GuildWar_C2S extends Message({ playerId: uint32, route: uint32 }) {}
export class ChangeRouteR_GuildWar_S2C extends Message({ err: uint32 }) {}
/** Lightning strikes the tower of the other guild on a route. */
export class UseLightning_GuildWar_C2S extends Message({ route: uint32 }) {}
export class UseLightningR_GuildWar_S2C extends Message({ err: uint32 }) {}
export class GetRoundMatches_GuildWar_C2S extends Message({ round: uint32 }) {}
export class GetRoundMatchesR_GuildWar_S2C
  extends Message({ err: uint32, matches: list(() => GuildWarMatchInfo_GuildWar_S2C), guilds: list(() => GuildInfo_Guild_S2C) })
{}
/** `guildId`: that of the left guild. */
export class GetFightDetail_GuildWar_C2S extends Message({ round: uint32, guildId: uint32 }) {}
export class GetFightDetailR_GuildWar_S2C extends Message({
  err: uint32,
  records: list(() => GuildWarRouteBattleRecord_GuildWar_S2C),
  fighters: list(() => BaseInfo_GameDef_S2C),
}) {}
export class GuildWarInfoP_GuildWar_S2C extends Message(standing) {}
