import { bool, int64, list, Message, optional, string, uint32 } from '#client/extension/stream/Message';
import { PetPlayerInfo_Friend_S2C, PowerInfo_Friend_S2C } from '#client/proxy/proto/FriendProto';
import { BaseInfo_GameDef_S2C, Entity_GameDef_S2C, SClientReward_GameDef_S2C } from '#client/proxy/proto/GameDefProto';

/** Since when a pet's pay gathers. */
export class PetRecord_FriendPet_S2C extends Message({ since: uint32 }) {}
/** A player who works in somebody's kitchen. Others are told less of him. */
export class PetInfo_FriendPet_S2C extends Message({
  baseInfo: () => BaseInfo_GameDef_S2C,
  catchDt: uint32,
  petRecords: optional(list(() => PetRecord_FriendPet_S2C)),
}) {}
export class TimesInfo_FriendPet_S2C extends Message({
  interactTimes: uint32,
  askHelpTimes: uint32,
  catchTimes: uint32,
  rebelTimes: uint32,
}) {}
/** Somebody works no longer; his pay waits. */
export class WorkEnd_FriendPet_S2C extends Message({
  uuid: string,
  baseInfo: () => BaseInfo_GameDef_S2C,
  /** `FriendPetWorkEndReason_Friend_Enum` */
  reason: uint32,
  dt: uint32,
  gives: list(() => Entity_GameDef_S2C),
}) {}

export class GetFriendPetInfo_FriendPet_C2S extends Message({}) {}
export class GetFriendPetInfoR_FriendPet_S2C extends Message({
  err: uint32,
  master: optional(() => PetPlayerInfo_Friend_S2C),
  petInfos: list(() => PetInfo_FriendPet_S2C),
  timesInfo: () => TimesInfo_FriendPet_S2C,
  workReward: () => Entity_GameDef_S2C,
  endWorkList: list(() => WorkEnd_FriendPet_S2C),
}) {}

/** Somebody whom the player could catch. */
export class SelectPet_FriendPet_S2C extends Message({
  baseInfo: () => BaseInfo_GameDef_S2C,
  /** `FriendPetIdentity_Friend_Enum` */
  identity: uint32,
  /** Whom one would have to beat for him. */
  masterInfo: optional(() => BaseInfo_GameDef_S2C),
}) {}
export class SelectPetList_FriendPet_C2S extends Message({}) {}
export class SelectPetListR_FriendPet_S2C extends Message({ err: uint32, petList: list(() => SelectPet_FriendPet_S2C) }) {}
export class CatchPet_FriendPet_C2S extends Message({ playerId: int64 }) {}
export class CatchPetR_FriendPet_S2C extends Message({
  err: uint32,
  /** The fight was won. */
  isWin: bool,
  powerInfo: () => PowerInfo_Friend_S2C,
  master: optional(() => PetPlayerInfo_Friend_S2C),
  petInfos: list(() => PetInfo_FriendPet_S2C),
  /** What the player had earned himself, if his master has lost him by this. */
  clientReward: optional(() => SClientReward_GameDef_S2C),
}) {}
export class AskForHelp_FriendPet_C2S extends Message({ playerId: int64 }) {}
export class AskForHelpR_FriendPet_S2C extends Message({ err: uint32 }) {}
export class Rebel_FriendPet_C2S extends Message({}) {}
export class RebelR_FriendPet_S2C extends Message({
  err: uint32,
  isWin: bool,
  powerInfo: () => PowerInfo_Friend_S2C,
  master: optional(() => PetPlayerInfo_Friend_S2C),
  /** What nobody had fetched. */
  clientReward: optional(() => SClientReward_GameDef_S2C),
}) {}
export class ReleasePet_FriendPet_C2S extends Message({ playerId: int64 }) {}
export class ReleasePetR_FriendPet_S2C extends Message({
  err: uint32,
  petInfos: list(() => PetInfo_FriendPet_S2C),
  endWorkList: list(() => WorkEnd_FriendPet_S2C),
}) {}
export class Interact_FriendPet_C2S extends Message({ playerId: int64, id: uint32 }) {}
export class InteractR_FriendPet_S2C extends Message({ err: uint32 }) {}

/** Pays out what those have earned who work no longer; without `uuid` for all of them. */
export class GetWorkRewards_FriendPet_C2S extends Message({ uuid: string }) {}
export class GetWorkRewardsR_FriendPet_S2C extends Message({
  err: uint32,
  endWorkList: list(() => WorkEnd_FriendPet_S2C),
  clientReward: optional(() => SClientReward_GameDef_S2C),
}) {}
export class WorkEndP_FriendPet_S2C extends Message({ workEnd: () => WorkEnd_FriendPet_S2C }) {}
export class WorkNewRecordP_FriendPet_S2C extends Message({ playerId: int64, record: () => PetRecord_FriendPet_S2C }) {}
export class NewMailP_FriendPet_S2C extends Message({ mail: () => PetMail_FriendPet_S2C }) {}

/** A story that has a pet, his master and sometimes another master; each reads it from his own side. */
export class PetMail_FriendPet_S2C extends Message({
  uuid: string,
  /** `FriendPetMailType_Friend_Enum` */
  type: uint32,
  /** `FriendPetMailStatus_Friend_Enum` */
  status: uint32,
  /** `EBattleResult_Battle_Enum` for whoever has attacked; 0 counts as won. */
  result: uint32,
  pet: () => BaseInfo_GameDef_S2C,
  master: () => BaseInfo_GameDef_S2C,
  otherMaster: optional(() => BaseInfo_GameDef_S2C),
  sendTime: uint32,
  expireTime: uint32,
  battleUuid: string,
}) {}

export class GetRecords_FriendPet_C2S extends Message({}) {}
export class GetRecordsR_FriendPet_S2C extends Message({ err: uint32, records: list(() => PetRecord_FriendPet_S2C) }) {}
export class GetBroadcastRecords_FriendPet_C2S extends Message({}, 30) {}
export class GetBroadcastRecordsR_FriendPet_S2C extends Message({ err: uint32 }) {}
export class Like_FriendPet_C2S extends Message({ uuid: string }) {}
export class LikeR_FriendPet_S2C extends Message({ err: uint32 }) {}
export class BuyCatchTimes_FriendPet_C2S extends Message({ num: uint32 }) {}
export class BuyCatchTimesR_FriendPet_S2C extends Message({ err: uint32 }) {}
/** Pays out what pets have earned until now; without `playerId` for all of them. */
export class GetCurWorkRewards_FriendPet_C2S extends Message({ playerId: int64 }) {}
export class GetCurWorkRewardsR_FriendPet_S2C extends Message({
  err: uint32,
  petInfos: list(() => PetInfo_FriendPet_S2C),
  clientReward: optional(() => SClientReward_GameDef_S2C),
}) {}
export class GetRevengeList_FriendPet_C2S extends Message({}, 39) {}
/** Who has caught or robbed the player last. */
export class GetRevengeListR_FriendPet_S2C extends Message({ err: uint32, petList: list(() => SelectPet_FriendPet_S2C) }) {}
export class GetPetMailList_FriendPet_C2S extends Message({}, 43) {}
export class GetPetMailListR_FriendPet_S2C extends Message({ err: uint32, mailList: list(() => PetMail_FriendPet_S2C) }) {}
/** Without `uuid` all are read. */
export class ReadPetMail_FriendPet_C2S extends Message({ uuid: string }) {}
export class ReadPetMailR_FriendPet_S2C extends Message({ err: uint32, mail: optional(() => PetMail_FriendPet_S2C) }) {}
/** Without `uuid` all go. */
export class DelPetMail_FriendPet_C2S extends Message({ uuid: string }) {}
export class DelPetMailR_FriendPet_S2C extends Message({ err: uint32, delList: list(string) }) {}
