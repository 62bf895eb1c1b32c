/*
 * Requests and replies for a boss who is fought for damage: how one stands with him, a challenge,
 * and the purchase of more challenges. Each of the three replies carries the state afresh under
 * `info`, so a client can replace what it held instead of adding up.
 */
import { Message, uint32 } from '#client/extension/stream/Message';
import { bossBout, bossState } from '#client/proxy/proto/bossFields';
import { SClientCost_GameDef_S2C } from '#client/proxy/proto/GameDefProto';

export class TrialBossInfo_TrialBoss_S2C extends Message(bossState) {}

export class GetTrialBossInfo_TrialBoss_C2S extends Message({}) {}
export class GetTrialBossInfoR_TrialBoss_S2C extends Message({ err: uint32, info: () => TrialBossInfo_TrialBoss_S2C }) {}
export class ChallengeTrialBoss_TrialBoss_C2S extends Message({}) {}
/**
 * `bossBout` is spread, so `hurt`, `achieveNum` and the rest stand beside `err`, not in an object
 * of their own, and `clientReward` may be absent.
 */
export class ChallengeTrialBossR_TrialBoss_S2C extends Message({ err: uint32, info: () => TrialBossInfo_TrialBoss_S2C, ...bossBout }) {}
export class BuyTrialBossTimes_TrialBoss_C2S extends Message({ num: uint32, buyCount: uint32 }) {}
export class BuyTrialBossTimesR_TrialBoss_S2C extends Message({
  err: uint32,
  info: () => TrialBossInfo_TrialBoss_S2C,
  clientCost: () => SClientCost_GameDef_S2C,
}) {}
