import { defineModule } from '#client/extension/stream/defineModule';
import {
  BossInfo_ServerBoss_S2C, BossInfoP_ServerBoss_S2C, BuyServerBossTimes_ServerBoss_C2S, BuyServerBossTimesR_ServerBoss_S2C,
  ChallengeServerBoss_ServerBoss_C2S, ChallengeServerBossR_ServerBoss_S2C, GetServerBossInfo_ServerBoss_C2S,
  GetServerBossInfoR_ServerBoss_S2C, GuildInfo_ServerBoss_S2C, PlayerInfo_ServerBoss_S2C,
} from '#client/proxy/proto/ServerBossProto';

export const ServerBossDefine = defineModule(157, {
  BossInfo_ServerBoss_S2C,
  PlayerInfo_ServerBoss_S2C,
  GuildInfo_ServerBoss_S2C,
  GetServerBossInfo_ServerBoss_C2S,
  GetServerBossInfoR_ServerBoss_S2C,
  ChallengeServerBoss_ServerBoss_C2S,
  ChallengeServerBossR_ServerBoss_S2C,
  BuyServerBossTimes_ServerBoss_C2S,
  BuyServerBossTimesR_ServerBoss_S2C,
  BossInfoP_ServerBoss_S2C,
});
