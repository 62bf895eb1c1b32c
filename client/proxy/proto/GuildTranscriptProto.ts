import { bool, int64, list, Message, string, uint32 } from '#client/extension/stream/Message';
import { BaseInfo_GameDef_S2C, SClientCost_GameDef_S2C, SClientReward_GameDef_S2C } from '#client/proxy/proto/GameDefProto';

export class GuildTranscriptInfo_GuildTranscript_S2C extends Message({
  /** Challenges today. */
  num: uint32,
  purchasedNum: uint32,
  /** The last boss that fell; the next one is up. */
  killedId: uint32,
  watchedAdNum: uint32,
  watchAdTime: uint32,
}) {}
/** Who has done how much to a boss. */
export class KillInfo_GuildTranscript_S2C extends Message({ baseInfo: () => BaseInfo_GameDef_S2C, hurt: int64 }) {}
/** All members wound the same boss: life in the units that players see. */
export class GuildTranscriptDetail_GuildTranscript_S2C extends Message({
  id: uint32,
  sectionId: uint32,
  life: int64,
  lifeMax: int64,
  /** The first did most. */ killInfo: list(() => KillInfo_GuildTranscript_S2C),
}) {}
export class GuildTranscriptP_GuildTranscript_S2C
  extends Message({ detail: () => GuildTranscriptDetail_GuildTranscript_S2C, info: () => GuildTranscriptInfo_GuildTranscript_S2C })
{}
export class GetGuildTranscriptInfo_GuildTranscript_C2S extends Message({}) {}
export class GetGuildTranscriptInfoR_GuildTranscript_S2C extends Message({ err: uint32, info: () => GuildTranscriptInfo_GuildTranscript_S2C }) {}
export class GetGuildTranscriptDetailInfo_GuildTranscript_C2S extends Message({ id: uint32 }) {}
export class GetGuildTranscriptDetailInfoR_GuildTranscript_S2C extends Message({ err: uint32, detail: () => GuildTranscriptDetail_GuildTranscript_S2C }) {}
export class ChallengeGuildTranscript_GuildTranscript_C2S
  extends Message({ id: uint32, /** Tries that the player agrees to buy. */ num: uint32, watchAd: bool })
{}
export class ChallengeGuildTranscriptR_GuildTranscript_S2C extends Message({
  err: uint32,
  info: () => GuildTranscriptInfo_GuildTranscript_S2C,
  battleUuid: string,
  clientReward: () => SClientReward_GameDef_S2C,
  clientCost: () => SClientCost_GameDef_S2C,
}) {}
