import { list, Message, optional, uint32 } from '#client/extension/stream/Message';
import {
  BaseInfo_GameDef_S2C,
  DuelRecord_GameDef_S2C,
  Hero_GameDef_S2C,
  SClientCost_GameDef_S2C,
  SClientReward_GameDef_S2C,
} from '#client/proxy/proto/GameDefProto';
import { RankList_Ranking_S2C } from '#client/proxy/proto/RankingProto';

/** How a player stands in ranked matches. */
export class QualifyingInfo_Qualifying_S2C extends Message({
  /** `QualifyingLevelLO` */
  level: uint32,
  hLevel: uint32,
  /** Matches that are left today. */
  cBattleTimes: uint32,
  buyCount: uint32,
  /** Matches of the season. */
  battleTimes: uint32,
  /** What has been claimed, by the keys of the tables. */
  battleTimesGot: list(uint32),
  hLevelGot: list(uint32),
  /** Since when rewards have gathered. */
  hangUpDt: uint32,
  /** When the season ends; during the days of rest, when the next one begins. */
  endDt: uint32,
  /** 1 during the days of rest. */
  rests: uint32,
  /** The newest last. */
  battleRecordL: list(() => DuelRecord_GameDef_S2C),
}) {}

export class GetClientInfo_Qualifying_C2S extends Message({}) {}

const state = {
  err: uint32,
  player: () => QualifyingInfo_Qualifying_S2C,
  clientReward: optional(() => SClientReward_GameDef_S2C),
  clientCost: optional(() => SClientCost_GameDef_S2C),
};
export class GetClientInfoR_Qualifying_S2C extends Message({ ...state, areaId: uint32, areas: uint32 }) {}
export class ReceiveBattleTimesReward_Qualifying_C2S extends Message({ times: uint32 }) {}
export class ReceiveBattleTimesRewardR_Qualifying_S2C extends Message(state) {}
export class ReceiveHLevelReward_Qualifying_C2S extends Message({ level: uint32 }) {}
export class ReceiveHLevelRewardR_Qualifying_S2C extends Message(state) {}
export class BuyBattleTimes_Qualifying_C2S extends Message({ num: uint32, buyCount: uint32 }) {}
export class BuyBattleTimesR_Qualifying_S2C extends Message(state) {}
export class StartMatch_Qualifying_C2S extends Message({}) {}
export class StartMatchR_Qualifying_S2C extends Message({ ...state, match: () => QualifyingMatch_Qualifying_S2C }) {}
export class ReceiveHangUpRewards_Qualifying_C2S extends Message({}) {}
export class ReceiveHangUpRewardsR_Qualifying_S2C extends Message(state) {}
/** Who stands across the street. */
export class QualifyingMatch_Qualifying_S2C extends Message({
  baseInfo: () => BaseInfo_GameDef_S2C,
  level: uint32,
  heroList: list(() => Hero_GameDef_S2C),
  /** The player's own team for these matches. */
  ownHeroList: list(() => Hero_GameDef_S2C),
  /** Until then he may rearrange it. */
  endDt: uint32,
}) {}
/** People who look out of their windows while a rival is being found. */
export class GetPublicRobot_Qualifying_C2S extends Message({ num: uint32 }) {}
export class GetPublicRobotR_Qualifying_S2C extends Message({ err: uint32, robots: list(() => BaseInfo_GameDef_S2C) }) {}
export class GetRankByAreaId_Qualifying_C2S extends Message({ areaId: uint32 }) {}
export class GetRankByAreaIdR_Qualifying_S2C extends Message({ err: uint32, areaId: uint32, rankData: optional(() => RankList_Ranking_S2C) }) {}
export class ThumbsUpPlayer_Qualifying_C2S extends Message({ playerId: uint32 }) {}
export class ThumbsUpPlayerR_Qualifying_S2C extends Message({ err: uint32, clientReward: optional(() => SClientReward_GameDef_S2C) }) {}
/** `places`: where whoever stands on place 1, 2 … goes. */
export class Fight_Qualifying_C2S extends Message({ places: list(uint32) }) {}
export class FightR_Qualifying_S2C extends Message(state) {}
