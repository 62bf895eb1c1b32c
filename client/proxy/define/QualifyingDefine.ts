import { defineModule } from '#client/extension/stream/defineModule';
import {
  BuyBattleTimes_Qualifying_C2S, BuyBattleTimesR_Qualifying_S2C, Fight_Qualifying_C2S, FightR_Qualifying_S2C,
  GetClientInfo_Qualifying_C2S, GetClientInfoR_Qualifying_S2C, GetPublicRobot_Qualifying_C2S, GetPublicRobotR_Qualifying_S2C,
  GetRankByAreaId_Qualifying_C2S, GetRankByAreaIdR_Qualifying_S2C, QualifyingInfo_Qualifying_S2C, QualifyingMatch_Qualifying_S2C,
  ReceiveBattleTimesReward_Qualifying_C2S, ReceiveBattleTimesRewardR_Qualifying_S2C, ReceiveHangUpRewards_Qualifying_C2S,
  ReceiveHangUpRewardsR_Qualifying_S2C, ReceiveHLevelReward_Qualifying_C2S, ReceiveHLevelRewardR_Qualifying_S2C,
  StartMatch_Qualifying_C2S, StartMatchR_Qualifying_S2C, ThumbsUpPlayer_Qualifying_C2S, ThumbsUpPlayerR_Qualifying_S2C,
} from '#client/proxy/proto/QualifyingProto';

export const QualifyingDefine = defineModule(132, {
  QualifyingInfo_Qualifying_S2C,
  GetClientInfo_Qualifying_C2S,
  GetClientInfoR_Qualifying_S2C,
  ReceiveBattleTimesReward_Qualifying_C2S,
  ReceiveBattleTimesRewardR_Qualifying_S2C,
  ReceiveHLevelReward_Qualifying_C2S,
  ReceiveHLevelRewardR_Qualifying_S2C,
  BuyBattleTimes_Qualifying_C2S,
  BuyBattleTimesR_Qualifying_S2C,
  StartMatch_Qualifying_C2S,
  StartMatchR_Qualifying_S2C,
  ReceiveHangUpRewards_Qualifying_C2S,
  ReceiveHangUpRewardsR_Qualifying_S2C,
  QualifyingMatch_Qualifying_S2C,
  GetPublicRobot_Qualifying_C2S,
  GetPublicRobotR_Qualifying_S2C,
  GetRankByAreaId_Qualifying_C2S,
  GetRankByAreaIdR_Qualifying_S2C,
  ThumbsUpPlayer_Qualifying_C2S,
  ThumbsUpPlayerR_Qualifying_S2C,
  Fight_Qualifying_C2S,
  FightR_Qualifying_S2C,
});
