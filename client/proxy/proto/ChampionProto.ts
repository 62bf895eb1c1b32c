import { list, Message, optional, string, uint32 } from '#client/extension/stream/Message';
import { BaseInfo_GameDef_S2C, SClientCost_GameDef_S2C, SClientReward_GameDef_S2C } from '#client/proxy/proto/GameDefProto';

export class ChampionInfo_Champion_S2C extends Message({
  /** The floor to be challenged next. */
  id: uint32,
  /** The floors whose boxes have been opened. */
  rewards: list(uint32),
  /** When the next key comes back; 0 while there is no room for it. */
  recoverDt: uint32,
  /** Keys bought today. */
  buyCount: uint32,
}) {}
/** How somebody has got past a floor. */
export class ChampionPass_Champion_S2C extends Message({ baseInfo: () => BaseInfo_GameDef_S2C, battleUuid: string }) {}

const state = {
  err: uint32,
  info: () => ChampionInfo_Champion_S2C,
  clientReward: optional(() => SClientReward_GameDef_S2C),
  clientCost: optional(() => SClientCost_GameDef_S2C),
};

/** Also brings the keys that have come back. */
export class GetChampionInfo_Champion_C2S extends Message({}) {}
export class GetChampionInfoR_Champion_S2C extends Message(state) {}
export class ChampionChallenge_Champion_C2S extends Message({ id: uint32 }) {}
export class ChampionChallengeR_Champion_S2C extends Message(state) {}
export class ChampionAchievement_Champion_C2S extends Message({ id: uint32 }) {}
export class ChampionAchievementR_Champion_S2C extends Message(state) {}
export class BuyKeys_Champion_C2S extends Message({ num: uint32, buyCount: uint32 }) {}
export class BuyKeysR_Champion_S2C extends Message(state) {}
export class GetPassInfo_Champion_C2S extends Message({ id: uint32 }) {}
/** The least strong first. */
export class GetPassInfoR_Champion_S2C extends Message({ err: uint32, passes: list(() => ChampionPass_Champion_S2C) }) {}
