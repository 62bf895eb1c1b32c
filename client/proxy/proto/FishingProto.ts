import { list, Message, optional, string, uint32 } from '#client/extension/stream/Message';
import { KeyValue_GameDef_S2C, SClientCost_GameDef_S2C, SClientReward_GameDef_S2C } from '#client/proxy/proto/GameDefProto';

/** Also the keys of the table of fish kinds and the tabs of the tank. */
export enum EFishType_Fishing_Enum {
  Big = 1,
  Middle = 2,
  Small = 3,
  Biological = 4,
}

/** How a cast ends. */
export enum EFishingResult_Fishing_Enum {
  Success = 1,
  Break = 2,
  Escape = 3,
}

export class Fish_Fishing_S2C extends Message({
  /** Empty for one that got away. */
  uuid: string,
  code: uint32,
  /** In millimetres. */
  size: uint32,
  /** What it lends the hero in front of the tank. */
  attr: list(() => KeyValue_GameDef_S2C),
}) {}

export class FishingAttr_Fishing_S2C extends Message({
  /** A row of the pool that it was rolled from. */
  code: uint32,
  type: uint32,
  value: uint32,
}) {}

export class FishEquip_Fishing_S2C extends Message({
  code: uint32,
  level: uint32,
  currentAttr: list(() => FishingAttr_Fishing_S2C),
  /** What the last refining has brought, as long as it isn't saved. */
  refreshAttr: list(() => FishingAttr_Fishing_S2C),
}) {}

export class FishHistory_Fishing_S2C extends Message({
  code: uint32,
  /** How many were landed. */
  num: uint32,
  /** The biggest, in millimetres. */
  maxSize: uint32,
  /** 1: its entry in the hand book is activated. */
  isActive: uint32,
}) {}

export class FishingInfo_Fishing_S2C extends Message({
  power: uint32,
  /** When the next point of power comes; 0 for somebody who has enough. */
  recoverDt: uint32,
  bait: uint32,
  sceneId: uint32,
  fishingLevel: uint32,
  fishingExp: uint32,
  fishTimes: uint32,
  /** Who hangs on the hook. */
  fish: optional(() => Fish_Fishing_S2C),
  /** How often power was bought today. */
  buyTimes: uint32,
}) {}

export class GetFishingSystemInfo_Fishing_C2S extends Message({}) {}
export class GetFishingSystemInfoR_Fishing_S2C extends Message({
  err: uint32,
  fishingInfo: () => FishingInfo_Fishing_S2C,
  fishList: list(() => Fish_Fishing_S2C),
  fishEquipInfoList: list(() => FishEquip_Fishing_S2C),
  historyInfoList: list(() => FishHistory_Fishing_S2C),
}) {}

/** `times`: the casts before this one. The host answers a repeated request as it did the first time. */
export class Fishing_Fishing_C2S extends Message({ times: uint32 }) {}
export class FishingR_Fishing_S2C extends Message({
  err: uint32,
  result: uint32,
  fishingInfo: optional(() => FishingInfo_Fishing_S2C),
  newHistoryInfo: optional(() => FishHistory_Fishing_S2C),
  clientCost: optional(() => SClientCost_GameDef_S2C),
}) {}

/** What hangs on the hook goes into the box. `swap`: an old fish that is sold to make room. */
export class KeepFish_Fishing_C2S extends Message({ swap: string }) {}
export class KeepFishR_Fishing_S2C extends Message({
  err: uint32,
  fish: () => Fish_Fishing_S2C,
  sold: list(string),
  clientReward: () => SClientReward_GameDef_S2C,
}) {}

/** Out of the box, or from the hook. */
export class SellFish_Fishing_C2S extends Message({ uuids: list(string) }) {}
export class SellFishR_Fishing_S2C extends Message({ err: uint32, uuids: list(string), clientReward: () => SClientReward_GameDef_S2C }) {}

export class ChangeBait_Fishing_C2S extends Message({ bait: uint32 }) {}
export class ChangeBaitR_Fishing_S2C extends Message({ err: uint32, fishingInfo: () => FishingInfo_Fishing_S2C }) {}
export class ChangeGround_Fishing_C2S extends Message({ sceneId: uint32 }) {}
export class ChangeGroundR_Fishing_S2C extends Message({ err: uint32, fishingInfo: () => FishingInfo_Fishing_S2C }) {}
export class FishingBreakthrough_Fishing_C2S extends Message({ fishingLevel: uint32 }) {}
export class FishingBreakthroughR_Fishing_S2C extends Message({ err: uint32, fishingInfo: () => FishingInfo_Fishing_S2C }) {}

/** `bought`: how often that was done today already. */
export class BuyFishPower_Fishing_C2S extends Message({ num: uint32, bought: uint32 }) {}
export class BuyFishPowerR_Fishing_S2C extends Message({
  err: uint32,
  fishingInfo: () => FishingInfo_Fishing_S2C,
  clientCost: () => SClientCost_GameDef_S2C,
}) {}

export class UpGradeFishEquip_Fishing_C2S extends Message({ code: uint32, level: uint32 }) {}
export class UpGradeFishEquipR_Fishing_S2C extends Message({
  err: uint32,
  fishEquip: () => FishEquip_Fishing_S2C,
  clientCost: () => SClientCost_GameDef_S2C,
}) {}
export class RefreshFishEquip_Fishing_C2S extends Message({ code: uint32 }) {}
export class RefreshFishEquipR_Fishing_S2C extends Message({
  err: uint32,
  fishEquip: () => FishEquip_Fishing_S2C,
  clientCost: () => SClientCost_GameDef_S2C,
}) {}
export class SaveFishEquip_Fishing_C2S extends Message({ code: uint32 }) {}
export class SaveFishEquipR_Fishing_S2C extends Message({ err: uint32, fishEquip: () => FishEquip_Fishing_S2C }) {}

export class ActivateFishHandBook_Fishing_C2S extends Message({ code: uint32 }) {}
export class ActivateFishHandBookR_Fishing_S2C extends Message({ err: uint32, historyInfo: () => FishHistory_Fishing_S2C }) {}

/** What has changed without a request of fishing: somebody has eaten, or was given fish. */
export class FishingInfoP_Fishing_S2C extends Message({ fishingInfo: () => FishingInfo_Fishing_S2C, newFish: list(() => Fish_Fishing_S2C) }) {}
