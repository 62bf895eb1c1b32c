import { bool, int32, list, Message, optional, uint32 } from '#client/extension/stream/Message';
import { BaseInfo_GameDef_S2C, DuelRecord_GameDef_S2C, SClientCost_GameDef_S2C, SClientReward_GameDef_S2C } from '#client/proxy/proto/GameDefProto';

export class ServerArenaInfo_ServerArena_S2C extends Message({
  grade: uint32,
  /** 0 for who hasn't fought yet. */
  rank: uint32,
  /** Tickets that are left. */
  dailyCount: uint32,
  /** Tickets bought today. */
  buyCount: uint32,
  /** When the season ends. */
  endDt: uint32,
  isOpen: bool,
}) {}
export class ServerArenaRival_ServerArena_S2C extends Message({
  baseInfo: () => BaseInfo_GameDef_S2C,
  grade: uint32,
  rank: uint32,
  /** What beating him brings. */
  stake: uint32,
}) {}
/** How the last battle has changed the scores of both sides. */
export class ServerArenaExtInfo_ServerArena_S2C extends Message({ grade: int32, tGrade: int32 }) {}

/** How the player stands; `warType`: his zone, `ServerArenaType_Common_Enum`. */
const standing = {
  err: uint32,
  info: () => ServerArenaInfo_ServerArena_S2C,
  warType: uint32,
  clientReward: optional(() => SClientReward_GameDef_S2C),
  clientCost: optional(() => SClientCost_GameDef_S2C),
};

export class GetServerArenaInfo_ServerArena_C2S extends Message({}) {}
export class GetServerArenaInfoR_ServerArena_S2C extends Message(standing) {}
export class Refresh_ServerArena_C2S extends Message({}) {}
export class RefreshR_ServerArena_S2C extends Message({ err: uint32, rivals: list(() => ServerArenaRival_ServerArena_S2C) }) {}
export class Challenge_ServerArena_C2S extends Message({ playerId: uint32 }) {}
export class ChallengeR_ServerArena_S2C extends Message({
  ...standing,
  extInfo: () => ServerArenaExtInfo_ServerArena_S2C,
  rivals: list(() => ServerArenaRival_ServerArena_S2C),
}) {}
export class GetBattleRecords_ServerArena_C2S extends Message({}) {}
/** The newest first. */
export class GetBattleRecordsR_ServerArena_S2C extends Message({ err: uint32, records: list(() => DuelRecord_GameDef_S2C) }) {}
export class BuyTickets_ServerArena_C2S extends Message({ num: uint32, buyCount: uint32 }) {}
export class BuyTicketsR_ServerArena_S2C extends Message(standing) {}
