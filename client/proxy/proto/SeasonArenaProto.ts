import { bool, int32, list, Message, optional, uint32 } from '#client/extension/stream/Message';
import { BaseInfo_GameDef_S2C, DuelRecord_GameDef_S2C, SClientCost_GameDef_S2C, SClientReward_GameDef_S2C } from '#client/proxy/proto/GameDefProto';

export class SeasonArenaInfo_SeasonArena_S2C extends Message({
  grade: uint32,
  /** 0 for who hasn't fought yet. */
  rank: uint32,
  /** Fights made today. */
  dailyCount: uint32,
  /** Tickets bought today. */
  buyCount: uint32,
  /** When the season ends, or the next one begins. */
  endDt: uint32,
  isOpen: bool,
}) {}
/** Somebody whom the player can challenge now. */
export class SeasonArenaRival_SeasonArena_S2C extends Message({
  baseInfo: () => BaseInfo_GameDef_S2C,
  grade: uint32,
  rank: uint32,
  /** What beating him brings. */
  stake: uint32,
}) {}
/** How the last battle has changed the scores of both sides. */
export class SeasonBattleExtInfo_SeasonArena_S2C extends Message({ grade: int32, tGrade: int32 }) {}

export class GetSeasonArenaInfo_SeasonArena_C2S extends Message({}) {}
export class GetSeasonArenaInfoR_SeasonArena_S2C extends Message({
  err: uint32,
  info: () => SeasonArenaInfo_SeasonArena_S2C,
  /** The tickets of the day. */
  clientReward: optional(() => SClientReward_GameDef_S2C),
}) {}
export class Refresh_SeasonArena_C2S extends Message({}) {}
export class RefreshR_SeasonArena_S2C extends Message({ err: uint32, rivals: list(() => SeasonArenaRival_SeasonArena_S2C) }) {}
export class Challenge_SeasonArena_C2S extends Message({ playerId: uint32 }) {}
export class ChallengeR_SeasonArena_S2C extends Message({
  err: uint32,
  info: () => SeasonArenaInfo_SeasonArena_S2C,
  extInfo: () => SeasonBattleExtInfo_SeasonArena_S2C,
  rivals: list(() => SeasonArenaRival_SeasonArena_S2C),
  clientReward: optional(() => SClientReward_GameDef_S2C),
  clientCost: optional(() => SClientCost_GameDef_S2C),
}) {}
export class GetBattleRecords_SeasonArena_C2S extends Message({}) {}
/** The newest first. */
export class GetBattleRecordsR_SeasonArena_S2C extends Message({ err: uint32, records: list(() => DuelRecord_GameDef_S2C) }) {}
export class BuyTickets_SeasonArena_C2S extends Message({ num: uint32, buyCount: uint32 }) {}
export class BuyTicketsR_SeasonArena_S2C extends Message({
  err: uint32,
  info: () => SeasonArenaInfo_SeasonArena_S2C,
  clientReward: optional(() => SClientReward_GameDef_S2C),
  clientCost: optional(() => SClientCost_GameDef_S2C),
}) {}
