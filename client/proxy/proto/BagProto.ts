import { list, Message, uint32 } from '#client/extension/stream/Message';
import { Entity_GameDef_S2C, Equip_GameDef_S2C, SClientCost_GameDef_S2C, SClientReward_GameDef_S2C } from '#client/proxy/proto/GameDefProto';

/** Something more doesn't fit in. */
export class BagFullInfoP_Bag_S2C extends Message({ type: uint32 }) {}

export class GetPlayerItem_Bag_C2S extends Message({}) {}
export class GetPlayerItemR_Bag_S2C extends Message({ err: uint32, items: list(() => Entity_GameDef_S2C) }) {}
export class GetPlayerEquip_Bag_C2S extends Message({}) {}
export class GetPlayerEquipR_Bag_S2C extends Message({ err: uint32, equips: list(() => Equip_GameDef_S2C) }) {}
export class ExpandEquipBag_Bag_C2S extends Message({}) {}
export class ExpandEquipBagR_Bag_S2C extends Message({ err: uint32, clientCost: () => SClientCost_GameDef_S2C }) {}

export class UseProp_Bag_C2S extends Message({
  code: uint32,
  num: uint32,
  /** What the player chose: the place in the list of a box, or the chips that the universal ones turn into. */
  choice: uint32,
}) {}
export class UsePropR_Bag_S2C extends Message({
  err: uint32,
  clientReward: () => SClientReward_GameDef_S2C,
  clientCost: () => SClientCost_GameDef_S2C,
}) {}
/** `num`: how many things are to be made. */
export class Compound_Bag_C2S extends Message({ code: uint32, num: uint32 }) {}
export class CompoundR_Bag_S2C extends Message({
  err: uint32,
  clientReward: () => SClientReward_GameDef_S2C,
  clientCost: () => SClientCost_GameDef_S2C,
}) {}
export class SellProp_Bag_C2S extends Message({ code: uint32, num: uint32 }) {}
export class SellPropR_Bag_S2C extends Message({
  err: uint32,
  clientReward: () => SClientReward_GameDef_S2C,
  clientCost: () => SClientCost_GameDef_S2C,
}) {}

export class TimeItem_Bag_S2C extends Message({ code: uint32, expiredDt: uint32 }) {}

export class GetRechargeBoxInfo_Bag_C2S extends Message({}) {}
export class GetRechargeBoxInfoR_Bag_S2C extends Message({ err: uint32, boxes: list(() => Entity_GameDef_S2C) }) {}
export class UseRechargeBox_Bag_C2S extends Message({ code: uint32, num: uint32 }, 18) {}
export class UseRechargeBoxR_Bag_S2C extends Message({
  err: uint32,
  clientReward: () => SClientReward_GameDef_S2C,
  clientCost: () => SClientCost_GameDef_S2C,
}) {}
export class GetTimeItemList_Bag_C2S extends Message({}) {}
export class GetTimeItemListR_Bag_S2C extends Message({ err: uint32, items: list(() => TimeItem_Bag_S2C) }) {}
/** Opens boxes of one kind one after the other. */
export class UsePropBySort_Bag_C2S extends Message({ code: uint32, num: uint32 }, 23) {}
export class UsePropBySortR_Bag_S2C extends Message({
  err: uint32,
  clientReward: () => SClientReward_GameDef_S2C,
  clientCost: () => SClientCost_GameDef_S2C,
}) {}
