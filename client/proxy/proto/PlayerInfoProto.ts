/*
 * Declares the messages about the player's own account (money, VIP, name, avatar, frames, phone)
 * and about the public cards of other players. A class ending in C2S is a request, and the
 * matching one with R before its suffix is the reply, which starts with `err`. Classes with P
 * before the suffix are pushes that no request announces, so their handlers must be ready at any
 * time in a session. The card messages build on each other: a base record goes into a public card,
 * and that into the record of a pet's master. Records may stand below the messages that use them,
 * because nested types are given as arrows.
 */
import { bool, int64, list, Message, optional, string, uint32 } from '#client/extension/stream/Message';
import { Fish_Fishing_S2C } from '#client/proxy/proto/FishingProto';
import {
  BaseInfo_GameDef_S2C,
  Entity_GameDef_S2C,
  Equip_GameDef_S2C,
  Hero_GameDef_S2C,
  HeroArtifact_GameDef_S2C,
  Magical_GameDef_S2C,
  ModuleBaseInfo_GameDef_S2C,
  Rune_GameDef_S2C,
  SClientCost_GameDef_S2C,
  SClientReward_GameDef_S2C,
} from '#client/proxy/proto/GameDefProto';

export class RechargeInfo_PlayerInfo_S2C extends Message({ totalMoney: int64 }) {}
/**
 * The whole VIP state in one record. The gift reply and both VIP pushes reuse it, so a receiver
 * can replace its copy instead of adding to it. `rechargeInfo` may be missing, so test for it
 * before reading `totalMoney`.
 */
export class PlayerVip_PlayerInfo_S2C extends Message({
  vipLevel: uint32,
  vipExp: int64,
  rechargeInfo: optional(() => RechargeInfo_PlayerInfo_S2C),
  /** The levels whose gift has been taken. */
  vipGiftGot: list(uint32),
}) {}

export class GetPlayerMoney_PlayerInfo_C2S extends Message({}) {}
export class GetPlayerMoneyR_PlayerInfo_S2C extends Message({ err: uint32, money: list(int64) }) {}
export class GetPlayerInfo_PlayerInfo_C2S extends Message({}) {}
/**
 * `PlayerInfo_PlayerInfo_S2C` is a class declared much further down, and classes can't be read
 * before their declaration has run. The arrow must stay, and nothing may call it while this module
 * is still loading.
 */
export class GetPlayerInfoR_PlayerInfo_S2C extends Message({ err: uint32, info: () => PlayerInfo_PlayerInfo_S2C }) {}
export class PlayerInfoP_PlayerInfo_S2C extends Message({ info: () => PlayerInfo_PlayerInfo_S2C }) {}

export class ChangeAvatar_PlayerInfo_C2S extends Message({ avatar: string }) {}
/**
 * Doesn't repeat the avatar: a client that wants to show the change has to remember what it asked
 * for.
 */
export class ChangeAvatarR_PlayerInfo_S2C extends Message({ err: uint32 }) {}
export class ChangeName_PlayerInfo_C2S extends Message({ name: string }) {}
/**
 * `clientCost` is optional, so a successful change of name may come without one.
 */
export class ChangeNameR_PlayerInfo_S2C extends Message({
  err: uint32,
  clientCost: optional(() => SClientCost_GameDef_S2C),
}) {}

export class GetMonthCardReward_PlayerInfo_C2S extends Message({}) {}
export class GetMonthCardRewardR_PlayerInfo_S2C extends Message({
  err: uint32,
  clientReward: optional(() => SClientReward_GameDef_S2C),
}) {}

/** What anybody sees who opens a player's card. */
export class PublicPlayerInfo_PlayerInfo_S2C extends Message({
  baseInfo: () => BaseInfo_GameDef_S2C,
  guildName: string,
  /** The heroes of the main formation. */
  heroList: list(() => Hero_GameDef_S2C),
}) {}
/**
 * `playerId` is an int64 in this module, but the login messages declare it as uint32. Code that
 * compares ids from both has to bring them to one type first.
 */
export class GetPublicPlayer_PlayerInfo_C2S extends Message({ playerId: int64, moduleId: uint32 }) {}
export class GetPublicPlayerR_PlayerInfo_S2C extends Message({
  err: uint32,
  publicPlayer: () => PublicPlayerInfo_PlayerInfo_S2C,
}) {}

/**
 * Carries the full VIP record next to an optional reward, so the VIP state can be updated even if
 * nothing was given.
 */
export class PushRechargeP_PlayerInfo_S2C extends Message({
  playerVip: () => PlayerVip_PlayerInfo_S2C,
  clientReward: optional(() => SClientReward_GameDef_S2C),
}) {}
export class PushPlayerVipP_PlayerInfo_S2C extends Message({ playerVip: () => PlayerVip_PlayerInfo_S2C }) {}
/** Ends the session. */
export class PushErrorP_PlayerInfo_S2C extends Message({ err: uint32 }) {}
/** What was booked outside any request; level and experience are the new ones, not what was added. */
export class PushRewardP_PlayerInfo_S2C extends Message({
  clientReward: optional(() => SClientReward_GameDef_S2C),
  clientCost: optional(() => SClientCost_GameDef_S2C),
  level: optional(int64),
  exp: optional(int64),
}) {}

export class GetVipLevelGift_PlayerInfo_C2S extends Message({ level: uint32 }) {}
/**
 * `playerVip` brings the new `vipGiftGot` along: after taking the gift of level 3, a client can
 * read from that list that it is taken, without asking again.
 */
export class GetVipLevelGiftR_PlayerInfo_S2C extends Message({
  err: uint32,
  clientReward: optional(() => SClientReward_GameDef_S2C),
  clientCost: optional(() => SClientCost_GameDef_S2C),
  playerVip: () => PlayerVip_PlayerInfo_S2C,
}) {}

export class PushBattleCapP_PlayerInfo_S2C extends Message({ fightCap: int64 }) {}
/**
 * Begins with a small letter, unlike the other classes here, and imports have to spell it that
 * way.
 */
export class redeemRewardP_PlayerInfo_S2C extends Message({ clientReward: () => SClientReward_GameDef_S2C }) {}
export class PlayerMoneyInfoP_PlayerInfo_S2C extends Message({ money: list(int64) }) {}

export class GetBasePlayerInfo_PlayerInfo_C2S extends Message({ playerId: int64 }) {}
export class GetBasePlayerInfoR_PlayerInfo_S2C extends Message({ err: uint32, baseInfo: () => BaseInfo_GameDef_S2C }) {}

/**
 * Gives both ends of the climb, so one push can cover several levels, such as 4 to 7; don't take
 * the difference to be 1.
 */
export class LevelUpRewardP_PlayerInfo_S2C extends Message({
  oldLevel: uint32,
  newLevel: uint32,
  clientReward: optional(() => SClientReward_GameDef_S2C),
}) {}

export class ChangeFrame_PlayerInfo_C2S extends Message({ frame: string }) {}
export class ChangeFrameR_PlayerInfo_S2C extends Message({ err: uint32 }) {}
export class FrameInfoP_PlayerInfo_S2C extends Message({ frames: list(string) }) {}
/**
 * Has no fields: its arrival is the whole message.
 */
export class OnNewDayP_PlayerInfo_S2C extends Message({}) {}

/**
 * Asks with the same fields as `GetPublicPlayer_PlayerInfo_C2S`, but the reply holds a list of
 * cards, one player possibly having several.
 */
export class GetMultiTeamPublicPlayer_PlayerInfo_C2S extends Message({ playerId: int64, moduleId: uint32 }) {}
export class GetMultiTeamPublicPlayerR_PlayerInfo_S2C extends Message({
  err: uint32,
  publicPlayers: list(() => PublicPlayerInfo_PlayerInfo_S2C),
}) {}

/** The player's own record. */
export class PlayerInfo_PlayerInfo_S2C extends Message({
  playerId: int64,
  name: string,
  level: int64,
  exp: int64,
  fightCap: int64,
  createDt: int64,
  avatar: string,
  frame: string,
  moduleBaseList: list(() => ModuleBaseInfo_GameDef_S2C),
  roleSecLevel: uint32,
  loginDays: uint32,
  bindPhoneNum: string,
  onLineTime: uint32,
}) {}

export class GetMultiBasePlayerInfos_PlayerInfo_C2S extends Message({ playerIds: list(int64) }) {}
export class GetMultiBasePlayerInfosR_PlayerInfo_S2C extends Message({
  err: uint32,
  baseInfos: list(() => BaseInfo_GameDef_S2C),
}) {}
export class GetFrameList_PlayerInfo_C2S extends Message({}) {}
export class GetFrameListR_PlayerInfo_S2C extends Message({ err: uint32, frames: list(string) }) {}

/** The same questions about players of other servers. */
export class GetGPBasePlayerInfo_PlayerInfo_C2S extends Message({ playerId: int64 }) {}
/**
 * Has the same fields as the reply for a player of the own server, so one reader can serve both;
 * only the class tells which question was answered.
 */
export class GetGPBasePlayerInfoR_PlayerInfo_S2C extends Message({ err: uint32, baseInfo: () => BaseInfo_GameDef_S2C }) {}
export class GetGPPublicPlayer_PlayerInfo_C2S extends Message({ playerId: int64, moduleId: uint32 }) {}
export class GetGPPublicPlayerR_PlayerInfo_S2C extends Message({
  err: uint32,
  publicPlayer: () => PublicPlayerInfo_PlayerInfo_S2C,
}) {}

/** The fish tank of one of the heroes. */
export class FishTankInfo_PlayerInfo_S2C extends Message({
  heroUuid: string,
  level: uint32,
  fishInfo: list(() => ShownFish_PlayerInfo_S2C),
}) {}
/** A card with all that its heroes wear. */
export class PublicPlayerDetailInfo_PlayerInfo_S2C extends Message({
  baseInfo: () => BaseInfo_GameDef_S2C,
  heroList: list(() => Hero_GameDef_S2C),
  equipList: list(() => Equip_GameDef_S2C),
  heroArtifactList: list(() => HeroArtifact_GameDef_S2C),
  magicalList: list(() => Magical_GameDef_S2C),
  runeList: list(() => Rune_GameDef_S2C),
  fishTankList: list(() => FishTankInfo_PlayerInfo_S2C),
  ranks: list(() => RankInfo_PlayerInfo_S2C),
}) {}
export class GetPublicPlayerDetailInfo_PlayerInfo_C2S extends Message({ playerId: int64, moduleId: uint32 }) {}
/**
 * Stands below the detail record that lists it, which works only because that list takes an arrow.
 */
export class RankInfo_PlayerInfo_S2C extends Message({ rankType: uint32, rank: uint32 }) {}
export class GetPublicPlayerDetailInfoR_PlayerInfo_S2C extends Message({
  err: uint32,
  detail: () => PublicPlayerDetailInfo_PlayerInfo_S2C,
}) {}

export class GetPublicPlayerMaster_PlayerInfo_C2S extends Message({ playerId: int64 }) {}
export class GetPublicPlayerMasterR_PlayerInfo_S2C extends Message({
  err: uint32,
  master: () => MasterInfo_PlayerInfo_S2C,
}) {}
export class GetPublicPlayerPets_PlayerInfo_C2S extends Message({ playerId: int64 }) {}
/**
 * `publicPlayer` is a list in spite of its singular name, and its entries are pet records with a
 * base record and `catchDt`, not public cards with heroes.
 */
export class GetPublicPlayerPetsR_PlayerInfo_S2C extends Message({
  err: uint32,
  publicPlayer: list(() => PublicPetInfo_PlayerInfo_S2C),
}) {}
export class GetPublicPlayers_PlayerInfo_C2S extends Message({ playerIds: list(int64), moduleId: uint32 }) {}
export class GetPublicPlayersR_PlayerInfo_S2C extends Message({
  err: uint32,
  publicPlayers: list(() => PublicPlayerInfo_PlayerInfo_S2C),
}) {}
/** Whose pet a player is. */
export class MasterInfo_PlayerInfo_S2C extends Message({
  /** `FriendPetIdentity_Friend_Enum` */
  identity: uint32,
  publicPlayer: optional(() => PublicPlayerInfo_PlayerInfo_S2C),
  /** What the pet has handed in. */
  gives: list(() => Entity_GameDef_S2C),
  playerId: int64,
}) {}
/**
 * Each record in the reply has its own `playerId`, so answers can be matched to the players asked
 * about by id and not by position.
 */
export class GetPublicPlayerMasters_PlayerInfo_C2S extends Message({ playerIds: list(int64) }) {}
export class GetPublicPlayerMastersR_PlayerInfo_S2C extends Message({
  err: uint32,
  masters: list(() => MasterInfo_PlayerInfo_S2C),
}) {}

/** With a phone it also asks for a code to be sent there. */
export class GetBindPhoneCheckInfo_PlayerInfo_C2S extends Message({ phone: string }) {}
export class GetBindPhoneCheckInfoR_PlayerInfo_S2C extends Message({
  err: uint32,
  hasBindPhone: bool,
  /** The player may bind a phone and gets these rewards for it. */
  qualified: bool,
  rewards: list(() => Entity_GameDef_S2C),
}) {}
/**
 * Sends the phone number again together with the code, so a client has to keep the number it asked
 * the code for.
 */
export class SureBindPhoneSuccess_PlayerInfo_C2S extends Message({ name: string, phone: string, code: string }) {}
export class SureBindPhoneSuccessR_PlayerInfo_S2C extends Message({ err: uint32 }) {}

/**
 * Has an `err` although it is a push, so look at it before treating the order as paid. In
 * `usdAmount`, 9.99 dollars are 99900; divide by 10000 to show it.
 */
export class PushRechargeSuccessP_PlayerInfo_S2C extends Message({
  err: uint32,
  orderId: string,
  money: uint32,
  /** In ten-thousandths of a US dollar. */
  usdAmount: uint32,
}) {}
export class PublicPetInfo_PlayerInfo_S2C extends Message({ baseInfo: () => BaseInfo_GameDef_S2C, catchDt: uint32 }) {}

/** The film of an advertisement begins; `place` is an `ADV_FUNTION_NAME`. */
export class BeginAd_PlayerInfo_C2S extends Message({ place: string }) {}
export class BeginAdR_PlayerInfo_S2C extends Message({ err: uint32 }) {}
/**
 * `pos` travels with the fish, so a tank with gaps needs no empty entries: fish at 1 and 4 make a
 * list of two.
 */
export class ShownFish_PlayerInfo_S2C extends Message({ pos: uint32, fish: () => Fish_Fishing_S2C }) {}
/** Pays for goods with vouchers; what they bring comes as a push. */
export class PayByVouchers_PlayerInfo_C2S extends Message({ goods: uint32 }) {}
/**
 * `clientCost` covers only what was paid. Don't look for the goods here, and don't count on this
 * reply and the push arriving in a fixed order.
 */
export class PayByVouchersR_PlayerInfo_S2C extends Message({ err: uint32, clientCost: () => SClientCost_GameDef_S2C }) {}
