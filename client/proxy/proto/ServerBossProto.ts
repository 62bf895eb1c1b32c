import { int64, Message, optional, uint32 } from '#client/extension/stream/Message';
import { bossBout, bossState } from '#client/proxy/proto/bossFields';
import { SClientCost_GameDef_S2C } from '#client/proxy/proto/GameDefProto';

/** The king whom the whole server fights: life in the units that players see. */
export class BossInfo_ServerBoss_S2C extends Message({ code: uint32, life: int64, lifeMax: int64, /** How many have fallen before him. */ fallen: uint32 }) {}
export class PlayerInfo_ServerBoss_S2C extends Message({ ...bossState, /** All that the player has done to this king. */ hurt: int64 }) {}
export class GuildInfo_ServerBoss_S2C extends Message({ /** The guild, as rankings know it. */ warId: uint32, hurt: int64, rank: uint32 }) {}

const state = {
  err: uint32,
  bossInfo: () => BossInfo_ServerBoss_S2C,
  info: () => PlayerInfo_ServerBoss_S2C,
  guildInfo: optional(() => GuildInfo_ServerBoss_S2C),
};

export class GetServerBossInfo_ServerBoss_C2S extends Message({}) {}
export class GetServerBossInfoR_ServerBoss_S2C extends Message(state) {}
export class ChallengeServerBoss_ServerBoss_C2S extends Message({}) {}
export class ChallengeServerBossR_ServerBoss_S2C extends Message({ ...state, ...bossBout }) {}
export class BuyServerBossTimes_ServerBoss_C2S extends Message({ num: uint32, buyCount: uint32 }) {}
export class BuyServerBossTimesR_ServerBoss_S2C extends Message({ ...state, clientCost: () => SClientCost_GameDef_S2C }) {}
/** Somebody has hit him. */
export class BossInfoP_ServerBoss_S2C extends Message({ bossInfo: () => BossInfo_ServerBoss_S2C }) {}
