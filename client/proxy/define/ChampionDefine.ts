import { defineModule } from '#client/extension/stream/defineModule';
import {
  BuyKeys_Champion_C2S, BuyKeysR_Champion_S2C, ChampionAchievement_Champion_C2S, ChampionAchievementR_Champion_S2C,
  ChampionChallenge_Champion_C2S, ChampionChallengeR_Champion_S2C, ChampionInfo_Champion_S2C, ChampionPass_Champion_S2C,
  GetChampionInfo_Champion_C2S, GetChampionInfoR_Champion_S2C, GetPassInfo_Champion_C2S, GetPassInfoR_Champion_S2C,
} from '#client/proxy/proto/ChampionProto';

export const ChampionDefine = defineModule(130, {
  ChampionInfo_Champion_S2C,
  ChampionPass_Champion_S2C,
  GetChampionInfo_Champion_C2S,
  GetChampionInfoR_Champion_S2C,
  ChampionChallenge_Champion_C2S,
  ChampionChallengeR_Champion_S2C,
  ChampionAchievement_Champion_C2S,
  ChampionAchievementR_Champion_S2C,
  BuyKeys_Champion_C2S,
  BuyKeysR_Champion_S2C,
  GetPassInfo_Champion_C2S,
  GetPassInfoR_Champion_S2C,
});
