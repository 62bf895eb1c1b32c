/*
 * Messages for a daily set of stages: reading the state, challenging a stage by its `code`, and
 * buying more challenges. The three replies have one shape and carry the whole info, not just what
 * changed, next to an error code.
 */
import { list, Message, optional, uint32 } from '#client/extension/stream/Message';
import { SClientCost_GameDef_S2C, SClientReward_GameDef_S2C } from '#client/proxy/proto/GameDefProto';

export class DailyFortressInfo_DailyFortress_S2C extends Message({
  /** Challenges that are left today, with those that were bought. */
  cTimes: uint32,
  /** Bought today. */
  hBuyTimes: uint32,
  /** Stages that have been won, by their codes. */
  passed: list(uint32),
}) {}

/**
 * Shared by all three replies, so a field added or changed here alters each of them.
 */
const state = {
  err: uint32,
  info: () => DailyFortressInfo_DailyFortress_S2C,
  clientReward: optional(() => SClientReward_GameDef_S2C),
  clientCost: optional(() => SClientCost_GameDef_S2C),
};

export class GetDailyFortressInfo_DailyFortress_C2S extends Message({}) {}
export class GetDailyFortressInfoR_DailyFortress_S2C extends Message(state) {}
export class ChallengeFortress_DailyFortress_C2S extends Message({ code: uint32 }) {}
export class ChallengeFortressR_DailyFortress_S2C extends Message(state) {}
export class BuyFortressTimes_DailyFortress_C2S extends Message({ num: uint32, buyCount: uint32 }) {}
export class BuyFortressTimesR_DailyFortress_S2C extends Message(state) {}
