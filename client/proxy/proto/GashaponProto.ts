import { bool, int64, list, Message, uint32 } from '#client/extension/stream/Message';
import { SClientCost_GameDef_S2C, SClientReward_GameDef_S2C } from '#client/proxy/proto/GameDefProto';

/** How a player stands with a machine. */
export class GashaponInfo_Gashapon_S2C extends Message({
  entry: uint32,
  /** When the next draw is free, in seconds of the server's clock. */
  freeDt: uint32,
  /** Draws until one of the finest comes for certain. */
  untilSure: uint32,
  leftToday: uint32,
  total: uint32,
  /** Presents for the number of draws that were taken, by their ids. */
  timesRewards: list(uint32),
}) {}

export class GetUserGashaponInfo_Gashapon_C2S extends Message({ entry: uint32 }) {}
export class GetUserGashaponInfoR_Gashapon_S2C extends Message({ err: uint32, info: () => GashaponInfo_Gashapon_S2C }) {}

/** `total`: the draws so far, so that a request that comes twice acts once. */
export class MakeGashapon_Gashapon_C2S extends Message({ entry: uint32, times: uint32, total: uint32 }) {}
export class MakeGashaponR_Gashapon_S2C extends Message({
  err: uint32,
  info: () => GashaponInfo_Gashapon_S2C,
  items: list(() => DrawnItem_Gashapon_S2C),
  clientReward: () => SClientReward_GameDef_S2C,
  clientCost: () => SClientCost_GameDef_S2C,
}) {}
/** What was in one lantern; a hero also where his chips came in his place. */
export class DrawnItem_Gashapon_S2C extends Message({ type: uint32, code: uint32, num: int64, color: uint32, isNew: bool }) {}

export class GetGashaponRecord_Gashapon_C2S extends Message({ entry: uint32 }) {}
export class GetGashaponRecordR_Gashapon_S2C extends Message({ err: uint32, records: list(() => DrawRecord_Gashapon_S2C) }) {}
export class DrawRecord_Gashapon_S2C extends Message({ item: () => DrawnItem_Gashapon_S2C, dt: uint32 }) {}
export class GetUserGashaponInfos_Gashapon_C2S extends Message({}) {}
export class GetUserGashaponInfosR_Gashapon_S2C extends Message({ err: uint32, infos: list(() => GashaponInfo_Gashapon_S2C) }) {}
export class MakeProgressGashapon_Gashapon_C2S extends Message({ entry: uint32 }) {}
export class MakeProgressGashaponR_Gashapon_S2C extends Message({
  err: uint32,
  clientReward: () => SClientReward_GameDef_S2C,
}) {}
export class GetTimesRewards_Gashapon_C2S extends Message({ id: uint32 }) {}
export class GetTimesRewardsR_Gashapon_S2C extends Message({
  err: uint32,
  info: () => GashaponInfo_Gashapon_S2C,
  clientReward: () => SClientReward_GameDef_S2C,
}) {}
