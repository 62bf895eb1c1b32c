import { bool, int32, list, Message, optional, string, uint32 } from '#client/extension/stream/Message';
import { BaseInfo_GameDef_S2C, SClientReward_GameDef_S2C } from '#client/proxy/proto/GameDefProto';

/** A level that the player has passed. */
export class MiniGameLevelInfo_MiniGame_S2C extends Message({
  level: uint32,
  /** His best time, in tenths of a second. */
  time: uint32,
}) {}
/** How the player stands in a game. */
export class MiniGameRecord_MiniGame_S2C extends Message({
  type: uint32,
  levels: list(() => MiniGameLevelInfo_MiniGame_S2C),
  /** Helping items that he has and hasn't used. */
  items: uint32,
}) {}

/** With a type: a helping item for that game, in return for an advertisement. */
export class GetMiniGameRecord_MiniGame_C2S extends Message({ itemFor: optional(uint32) }) {}
export class GetMiniGameRecordR_MiniGame_S2C extends Message({ err: int32, records: list(() => MiniGameRecord_MiniGame_S2C) }) {}

/** `inputs`: all that the player did, from which the host plays the level again. */
export class PassMiniGame_MiniGame_C2S extends Message({ type: uint32, level: uint32, inputs: string }) {}
export class PassMiniGameR_MiniGame_S2C extends Message({
  err: int32,
  clientReward: () => SClientReward_GameDef_S2C,
  record: () => MiniGameRecord_MiniGame_S2C,
  /** Of this run, in tenths of a second. */
  time: uint32,
  isFirst: bool,
}) {}

/** A player in a list. */
export class BaseInfo_MiniGame_S2C extends Message({ info: () => BaseInfo_GameDef_S2C }) {}
/** `time`: what he needed for all his levels together, in tenths of a second. */
export class RankInfo_MiniGame_S2C extends Message({ rank: uint32, level: uint32, time: uint32, player: () => BaseInfo_MiniGame_S2C }) {}
export class GetRankList_MiniGame_C2S extends Message({ type: uint32 }) {}
export class GetRankListR_MiniGame_S2C extends Message({
  err: int32,
  type: uint32,
  list: list(() => RankInfo_MiniGame_S2C),
  /** The player himself; his rank is 0 while he has passed nothing. */
  own: () => RankInfo_MiniGame_S2C,
}) {}

/** Of the game that the main screen's own button opens. */
export class MinGameChapterData {
  layers: unknown[] = [];
}
export class MinGameData {}
export enum MinGameModuleEventType {
  DataUpdate,
  MinGameCacheUpdate,
}
