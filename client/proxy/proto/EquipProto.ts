import { list, Message, string, uint32 } from '#client/extension/stream/Message';
import { Equip_GameDef_S2C, SClientCost_GameDef_S2C, SClientReward_GameDef_S2C } from '#client/proxy/proto/GameDefProto';

/** What all heroes wear. */
export class GetEquipInfo_Equip_C2S extends Message({}) {}
export class GetEquipInfoR_Equip_S2C extends Message({ err: uint32, equips: list(() => Equip_GameDef_S2C) }) {}

/** `level`: the one that the player sees, so that a request which arrives twice acts once. */
export class EquipUpGrade_Equip_C2S extends Message({ uuid: string, level: uint32, levels: uint32 }) {}
export class EquipUpGradeR_Equip_S2C extends Message({
  err: uint32,
  /** The pieces that have changed; likewise in the next replies. */
  equips: list(() => Equip_GameDef_S2C),
  clientCost: () => SClientCost_GameDef_S2C,
}) {}
export class EquipUpSection_Equip_C2S extends Message({ uuid: string, sectionLevel: uint32 }) {}
export class EquipUpSectionR_Equip_S2C extends Message({
  err: uint32,
  equips: list(() => Equip_GameDef_S2C),
  clientCost: () => SClientCost_GameDef_S2C,
}) {}
/** All pieces of a hero, as far as the material goes. */
export class EquipOneKeyUpGrade_Equip_C2S extends Message({ heroUuid: string }) {}
export class EquipOneKeyUpGradeR_Equip_S2C extends Message({
  err: uint32,
  equips: list(() => Equip_GameDef_S2C),
  clientCost: () => SClientCost_GameDef_S2C,
}) {}
/** All pieces of a hero start anew, and give back what has gone into them. */
export class EquipRollback_Equip_C2S extends Message({ heroUuid: string }) {}
export class EquipRollbackR_Equip_S2C extends Message({
  err: uint32,
  equips: list(() => Equip_GameDef_S2C),
  clientReward: () => SClientReward_GameDef_S2C,
}) {}
