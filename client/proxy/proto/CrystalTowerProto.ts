import { list, Message, uint32 } from '#client/extension/stream/Message';
import { SClientCost_GameDef_S2C, SClientReward_GameDef_S2C } from '#client/proxy/proto/GameDefProto';

export class CrystalTowerInfo_CrystalTower_S2C extends Message({
  /** The numbers of the targets whose rewards are taken. After the last one the row begins anew. */
  targeted: list(uint32),
}) {}

export class GetCrystalTowerInfo_CrystalTower_C2S extends Message({}) {}
export class GetCrystalTowerInfoR_CrystalTower_S2C extends Message({ err: uint32, info: () => CrystalTowerInfo_CrystalTower_S2C }) {}
export class ClaimTarget_CrystalTower_C2S extends Message({ target: uint32 }) {}
export class ClaimTargetR_CrystalTower_S2C extends Message({
  err: uint32,
  info: () => CrystalTowerInfo_CrystalTower_S2C,
  clientReward: () => SClientReward_GameDef_S2C,
  clientCost: () => SClientCost_GameDef_S2C,
}) {}
