import { defineModule } from '#client/extension/stream/defineModule';
import {
  BuyTrialBossTimes_TrialBoss_C2S, BuyTrialBossTimesR_TrialBoss_S2C, ChallengeTrialBoss_TrialBoss_C2S, ChallengeTrialBossR_TrialBoss_S2C,
  GetTrialBossInfo_TrialBoss_C2S, GetTrialBossInfoR_TrialBoss_S2C, TrialBossInfo_TrialBoss_S2C,
} from '#client/proxy/proto/TrialBossProto';

export const TrialBossDefine = defineModule(131, {
  TrialBossInfo_TrialBoss_S2C,
  GetTrialBossInfo_TrialBoss_C2S,
  GetTrialBossInfoR_TrialBoss_S2C,
  ChallengeTrialBoss_TrialBoss_C2S,
  ChallengeTrialBossR_TrialBoss_S2C,
  BuyTrialBossTimes_TrialBoss_C2S,
  BuyTrialBossTimesR_TrialBoss_S2C,
});
