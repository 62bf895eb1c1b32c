import { bool, int64, list, Message, optional, string, uint32 } from '#client/extension/stream/Message';
import { BaseInfo_GameDef_S2C, Hero_GameDef_S2C, SClientCost_GameDef_S2C, SClientReward_GameDef_S2C } from '#client/proxy/proto/GameDefProto';

/** What one player can be to another. */
export enum EFriendType_Friend_Enum {
  Stranger = 0,
  Friend = 1,
  Applicant = 2,
  Blocked = 3,
}
/** What friends give each other: a ham a day. */
export enum FriendGoodsType_Friend_Enum {
  Zero = 0,
  FriendPokeBall = 1,
}
export enum FriendGoodsOperationType_Friend_Enum {
  Give = 1,
  Take = 2,
}

/** To one friend, or to all at once. */
export enum FriendRewardGiveType_Friend_Enum {
  One = 1,
  All = 2,
}

/** Whose pet a player is, or whether he has pets himself. */
export enum FriendPetIdentity_Friend_Enum {
  Tourist = 0,
  Master = 1,
  Pet = 2,
}
export enum FriendPetMailType_Friend_Enum {
  CatchPet1 = 1,
  CatchPet2 = 2,
  Rebel = 3,
  Release = 4,
  Disturb = 5,
}
export enum FriendPetMailStatus_Friend_Enum {
  Unread = 0,
  Read = 1,
}
/** What a pet has done, as `FriendPetRecordLO` tells it. */
export enum FriendPetRecordType_Friend_Enum {
  Work = 1,
  Interact = 2,
}
/** Why a pet works no longer. */
export enum FriendPetWorkEndReason_Friend_Enum {
  Taken = 1,
  Released = 2,
  TimeOver = 3,
  Rebelled = 4,
}

/** What visitors leave behind. A home has one of each at most. */
export enum FriendDisturbType_Friend_Enum {
  Sofa = 1,
  Wall = 2,
  Floor = 3,
  Wall2 = 4,
}

/** A friend, or somebody who may become one. */
export class FriendInfo_Friend_S2C extends Message({ baseInfo: () => BaseInfo_GameDef_S2C }) {}

export class GetFriendList_Friend_C2S extends Message({}) {}
export class GetFriendListR_Friend_S2C extends Message({
  err: uint32,
  friendList: list(() => FriendInfo_Friend_S2C),
  /** The ids of those whose answer the player waits for. */
  asked: list(int64),
}) {}
export class SelectFriend_Friend_C2S extends Message({ friendId: int64 }) {}
export class SelectFriendR_Friend_S2C extends Message({ err: uint32 }) {}
export class AddFriend_Friend_C2S extends Message({ friendId: int64 }) {}
export class AddFriendR_Friend_S2C extends Message({ err: uint32 }) {}
export class GetRequestList_Friend_C2S extends Message({}) {}
export class GetRequestListR_Friend_S2C extends Message({ err: uint32, requestList: list(() => FriendInfo_Friend_S2C) }) {}
/** Without `friendId` it answers all requests, as far as there is room for friends. */
export class AgreeRequest_Friend_C2S extends Message({ friendId: int64 }) {}
export class AgreeRequestR_Friend_S2C extends Message({
  err: uint32,
  /** Who is a friend now. */
  friendList: list(() => FriendInfo_Friend_S2C),
  friendInfos: list(() => PetCanInfo_Friend_S2C),
}) {}
export class RejectRequest_Friend_C2S extends Message({ friendId: int64 }) {}
export class RejectRequestR_Friend_S2C extends Message({ err: uint32 }) {}
export class DelFriend_Friend_C2S extends Message({ friendId: int64 }) {}
export class DelFriendR_Friend_S2C extends Message({ err: uint32 }) {}

export class NewRequestP_Friend_S2C extends Message({ friendInfo: () => FriendInfo_Friend_S2C }) {}
export class AgreeRequestP_Friend_S2C extends Message({
  friendInfo: () => FriendInfo_Friend_S2C,
  petCanInfo: () => PetCanInfo_Friend_S2C,
}) {}
export class DelFriendP_Friend_S2C extends Message({ friendId: int64 }) {}
export class FriendRequestC_Friend_S2C extends Message({}) {}
export class AgreeRequestC_Friend_S2C extends Message({}) {}
export class DelFriendC_Friend_S2C extends Message({}) {}

export class GetFriendGoodsInfo_Friend_C2S extends Message({}) {}
export class GetFriendGoodsInfoR_Friend_S2C extends Message({ err: uint32, goodsList: list(() => FriendGoodsInfo_Friend_S2C) }) {}
export class FriendGoodsDetailInfo_Friend_S2C extends Message({
  /** `FriendGoodsType_Friend_Enum` */
  type: uint32,
  /** The player has given his for today. */
  isGiven: bool,
  /** One from the friend waits to be taken. */
  canTake: bool,
  /** When the friend gave his last one. */
  dt: uint32,
}) {}
/** What goes to and fro between the player and one friend. */
export class FriendGoodsInfo_Friend_S2C extends Message({
  playerId: int64,
  details: list(() => FriendGoodsDetailInfo_Friend_S2C),
}) {}
/** Without `friendId` it is meant for all friends. */
export class OperateFriendGoods_Friend_C2S extends Message({ type: uint32, operation: uint32, friendId: int64 }) {}
export class OperateFriendGoodsR_Friend_S2C extends Message({
  err: uint32,
  goodsList: list(() => FriendGoodsInfo_Friend_S2C),
  clientReward: optional(() => SClientReward_GameDef_S2C),
}) {}
export class OperateFriendGoodP_Friend_S2C extends Message({ goodsInfo: () => FriendGoodsInfo_Friend_S2C }) {}
export class FriendInfoP_Friend_S2C extends Message({ friendInfo: () => FriendInfo_Friend_S2C }) {}

export class GetBlackList_Friend_C2S extends Message({}) {}
export class GetBlackListR_Friend_S2C extends Message({ err: uint32, blackList: list(() => FriendInfo_Friend_S2C) }) {}
export class JoinBlackList_Friend_C2S extends Message({ playerId: int64 }) {}
export class JoinBlackListR_Friend_S2C extends Message({ err: uint32, blackList: list(() => FriendInfo_Friend_S2C) }) {}
export class TickOutBlackList_Friend_C2S extends Message({ playerId: int64 }) {}
export class TickOutBlackListR_Friend_S2C extends Message({ err: uint32, blackList: list(() => FriendInfo_Friend_S2C) }) {}
export class RejectFriendP_Friend_S2C extends Message({ friendId: int64 }) {}

/** A dish. Times are seconds of the server's clock. */
export class CanInfo_Friend_S2C extends Message({
  /** `FriendCansLO`; 0 where nothing cooks. */
  level: uint32,
  /** Who holds it; 0 while it is free. */
  playerId: int64,
  /** From when its holder may eat it. */
  openDt: uint32,
  /** Until when it is being cooked. */
  refreshDt: uint32,
  /** How long one has to hold it. */
  totalDt: uint32,
}) {}
/** `recoverDt`: when the last point came back; 0 while there are enough. */
export class PowerInfo_Friend_S2C extends Message({ power: uint32, recoverDt: uint32 }) {}
/** The dish of a home, by the home's owner. */
export class PetCanInfo_Friend_S2C extends Message({ playerId: int64, canInfo: optional(() => CanInfo_Friend_S2C) }) {}
export class PetPlayerInfo_Friend_S2C extends Message({ baseInfo: () => BaseInfo_GameDef_S2C, catchDt: uint32 }) {}

export class GetFriendPetCanInfo_Friend_C2S extends Message({}) {}
export class GetFriendPetCanInfoR_Friend_S2C extends Message({
  err: uint32,
  /** The homes of all friends, and the own. */
  friendInfos: optional(list(() => PetCanInfo_Friend_S2C)),
  /** What the player holds. */
  capCans: optional(list(() => PetCanInfo_Friend_S2C)),
  powerInfo: () => PowerInfo_Friend_S2C,
  master: optional(() => PetPlayerInfo_Friend_S2C),
  petPlayers: optional(list(() => PetPlayerInfo_Friend_S2C)),
  watchedAdNum: uint32,
  watchAdTime: uint32,
  /** Points of power that were paid with diamonds today. */
  buyTimes: uint32,
}) {}

export class ChalPetPlayer_Friend_C2S extends Message({ playerId: int64 }) {}
export class ChalPetPlayerR_Friend_S2C extends Message({ err: uint32 }) {}
export class ChalMaster_Friend_C2S extends Message({}) {}
export class ChalMasterR_Friend_S2C extends Message({ err: uint32 }) {}
export class FreePetPlayer_Friend_C2S extends Message({ playerId: int64 }) {}
export class FreePetPlayerR_Friend_S2C extends Message({ err: uint32 }) {}

/** `holderId`, `level`: what the player has seen there. Somebody else may have come first. */
export class CaptureCan_Friend_C2S extends Message({ playerId: int64, holderId: int64, level: uint32 }) {}
export class CaptureCanR_Friend_S2C extends Message({
  err: uint32,
  powerInfo: () => PowerInfo_Friend_S2C,
  capCans: list(() => PetCanInfo_Friend_S2C),
}) {}
export class OpenCan_Friend_C2S extends Message({ level: uint32, watchAd: bool }) {}
export class OpenCanR_Friend_S2C extends Message({
  err: uint32,
  capCans: list(() => PetCanInfo_Friend_S2C),
  powerInfo: () => PowerInfo_Friend_S2C,
  clientReward: optional(() => SClientReward_GameDef_S2C),
  clientCost: optional(() => SClientCost_GameDef_S2C),
  watchedAdNum: uint32,
  watchAdTime: uint32,
}) {}
/** A home's dish has changed; with `capCans`, also what the player holds. */
export class PetCanInfoP_Friend_S2C extends Message({
  petCanInfo: () => PetCanInfo_Friend_S2C,
  capCans: optional(list(() => PetCanInfo_Friend_S2C)),
}) {}

const recommended = {
  err: uint32,
  recommendList: list(() => FriendInfo_Friend_S2C),
  /** When the last free refresh was. */
  lFreeDt: uint32,
  clientCost: optional(() => SClientCost_GameDef_S2C),
};
export class GetRecommendList_Friend_C2S extends Message({}) {}
export class GetRecommendListR_Friend_S2C extends Message(recommended) {}
export class RefreshRecommendList_Friend_C2S extends Message({}) {}
export class RefreshRecommendListR_Friend_S2C extends Message(recommended) {}

export class GiveUpCan_Friend_C2S extends Message({ level: uint32 }) {}
export class GiveUpCanR_Friend_S2C extends Message({ err: uint32, capCans: list(() => PetCanInfo_Friend_S2C) }) {}
export class BuyPower_Friend_C2S extends Message({ num: uint32 }) {}
export class BuyPowerR_Friend_S2C extends Message({
  err: uint32,
  powerInfo: () => PowerInfo_Friend_S2C,
  clientCost: () => SClientCost_GameDef_S2C,
  buyTimes: uint32,
}) {}
export class FakeFriendShare_Friend_C2S extends Message({}) {}
export class FakeFriendShareR_Friend_S2C extends Message({ err: uint32, goodsList: list(() => FriendGoodsInfo_Friend_S2C) }) {}

export class PetMasterP_Friend_S2C extends Message({ master: optional(() => PetPlayerInfo_Friend_S2C) }) {}
export class SelectPetInfo_Friend_S2C extends Message({ baseInfo: () => BaseInfo_GameDef_S2C }) {}
export class RefreshPetList_Friend_C2S extends Message({}) {}
export class RefreshPetListR_Friend_S2C extends Message({ err: uint32, petList: list(() => SelectPetInfo_Friend_S2C) }) {}

class Team extends Message({ team: list(() => Hero_GameDef_S2C) }) {}
/** Who tried to take whose dish. */
export class CanRecord_Friend_S2C extends Message({
  uuid: string,
  isRead: bool,
  dt: uint32,
  /** Of the dish. */
  level: uint32,
  /** `EBattleResult_Battle_Enum`, for the attacker. */
  result: uint32,
  cBaseInfo: () => BaseInfo_GameDef_S2C,
  bBaseInfo: () => BaseInfo_GameDef_S2C,
  lTeam: () => Team,
  rTeam: () => Team,
  battleUuid: string,
}) {}
export class GetCanRecords_Friend_C2S extends Message({}) {}
export class GetCanRecordsR_Friend_S2C extends Message({ err: uint32, records: list(() => CanRecord_Friend_S2C) }) {}
/** Without `uuid` all are read. */
export class ReadCanRecord_Friend_C2S extends Message({ uuid: string }) {}
export class ReadCanRecordR_Friend_S2C extends Message({ err: uint32, info: optional(() => CanRecord_Friend_S2C) }) {}
export class DelCanRecord_Friend_C2S extends Message({}) {}
export class DelCanRecordR_Friend_S2C extends Message({ err: uint32 }) {}
export class NewCanRecordP_Friend_S2C extends Message({ records: list(() => CanRecord_Friend_S2C) }) {}
export class PowerInfoP_Friend_S2C extends Message({ powerInfo: () => PowerInfo_Friend_S2C }) {}

/** `beDisturbFlag`: JSON [[kind of the mess, who left it], …] */
export class DisturbInfo_Friend_S2C extends Message({ beDisturbFlag: string, enviromentHp: uint32 }) {}
export class GetDisturbInfo_Friend_C2S extends Message({ playerId: int64 }) {}
export class GetDisturbInfoR_Friend_S2C extends Message({ err: uint32, info: () => DisturbInfo_Friend_S2C }) {}
export class Disturb_Friend_C2S extends Message({ playerId: int64 }) {}
export class DisturbR_Friend_S2C extends Message({
  err: uint32,
  beDisturbFlag: string,
  clientReward: optional(() => SClientReward_GameDef_S2C),
  enviromentHp: uint32,
  powerInfo: () => PowerInfo_Friend_S2C,
}) {}
export class ClearHome_Friend_C2S extends Message({ playerId: int64 }) {}
export class ClearHomeR_Friend_S2C extends Message({
  err: uint32,
  beDisturbFlag: string,
  enviromentHp: uint32,
  clientReward: optional(() => SClientReward_GameDef_S2C),
}) {}
export class GetPlayerCanInfo_Friend_C2S extends Message({ playerId: int64 }) {}
export class GetPlayerCanInfoR_Friend_S2C extends Message({
  err: uint32,
  playerId: uint32,
  petCanInfo: optional(() => PetCanInfo_Friend_S2C),
}) {}
export class DisturbP_Friend_S2C extends Message({
  info: () => DisturbInfo_Friend_S2C,
  userName: string,
  /** Whose home it is: the player's own, or the one that he looks at. */
  playerId: int64,
}) {}
export class GetByPlayerIdInfo_Friend_C2S extends Message({ idOrName: string }) {}
export class GetByPlayerIdInfoR_Friend_S2C extends Message({ err: uint32, friendList: list(() => FriendInfo_Friend_S2C) }) {}

/** A fight for nothing but the fun of it. */
export class Spar_Friend_C2S extends Message({ playerId: int64 }) {}
export class SparR_Friend_S2C extends Message({ err: uint32 }) {}
