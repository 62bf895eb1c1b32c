import { Message, uint32 } from '#client/extension/stream/Message';
import { SClientCost_GameDef_S2C, SClientReward_GameDef_S2C } from '#client/proxy/proto/GameDefProto';

/** `heroCode`: whose chips are given away; `num`: how many universal chips are wanted. */
export class ReplaceHeroChip_Replacement_C2S extends Message({ heroCode: uint32, num: uint32 }) {}
export class ReplaceHeroChipR_Replacement_S2C extends Message({
  err: uint32,
  clientReward: () => SClientReward_GameDef_S2C,
  clientCost: () => SClientCost_GameDef_S2C,
}) {}
