import { list, Message, optional, string, uint32 } from '#client/extension/stream/Message';
import { SClientCost_GameDef_S2C, SClientReward_GameDef_S2C } from '#client/proxy/proto/GameDefProto';

/** Activity codes; the unlock id of an activity is its code + 100000. */
export enum EActivityType_Activity_Enum {
  HangUpGain = 1,
  CareerGift = 2,
  FirstRecharge = 3,
  LevelReward = 4,
  HangUpSystemWarOrder = 5,
  TimeLimitGift = 6,
  RechargeTargetDay = 7,
  DailySignIn = 8,
  MonthCard = 9,
  MonthCard1009 = 1009,
  FishingCard = 1109,
  FlashCapsuleHigh = 10,
  CollectHero = 11,
  SevenLoginDay = 12,
  MonthCommonTask = 13,
  Redeem = 14,
  Turntable = 15,
  NewRole = 16,
  NewRole1016 = 1016,
  LanternNewRole = 2016,
  FairyFlying = 17,
  Elimination = 1017,
  HitWatermelon = 2017,
  FootballShot = 3017,
  Activity5017 = 5017,
  Activity6017 = 6017,
  MoonCakeEating = 18,
  TangYuanEating = 1018,
  CutDownTrees = 19,
  LanternPray = 1019,
  DailyCommonTask = 20,
  LanternDailyCommonTask = 1020,
  UserNameRecharge = 21,
  ImmortalTreasure = 22,
  ResourceRanking = 23,
  ThanksgivingFeast = 1023,
  OfferTask = 24,
  NationalExchange = 25,
  ChampionWarOrder = 26,
  ExtremeBattle = 27,
  LanternExtremeBattle = 8027,
  FestivalExchangeShop = 28,
  FestivalEnvoy = 29,
  Act3028 = 3028,
  Vouchers = 30,
  WeekCard = 31,
  NoRechargeGift = 32,
  ModuleWarOrder = 33,
  TrialBossOrder = 1033,
  ActivityPreview = 34,
  FootballQuiz = 35,
  QqXyxRedPacket = 36,
  ActivityPreview2 = 37,
  DiamondGifts2 = 38,
  ChristmasTurntable = 39,
  DailyCommonTask2 = 40,
  LanternTimeLimitGift = 41,
  LanternCommonTask = 42,
  LanternFestivalEnvoy = 43,
  OpenServerRecharge = 52,
  DailyLogin = 68,
  LanternDailyLogin = 1068,
  DiscountGiftBag = 70,
  UltimateJump = 71,
  Activity1071 = 1071,
  BirdieJump = 3071,
  WeekGift = 85,
  MonthGift = 86,
  EnjoyCard = 87,
  DiamondGifts = 88,
  LeftoverExchange = 89,
  TriggerGifts = 90,
  WholeLifeCard = 92,
  WholeLifeCard1092 = 1092,
  VipPrivilege = 94,
  HangUpDrop = 108,
  CommonShopSpecialItem = 111,
  ExchangeShop = 122,
  Act1122 = 1122,
  HalloweenExchangeShop = 2122,
  Act4122 = 4122,
  Act1522 = 5122,
  LanternExchangeShop = 8122,
  ExperienceWarOrder = 123,
  ExperienceWarOrder2 = 124,
  ExperienceWarOrder3 = 125,
  WishGifts = 130,
  BeachDiaoBao = 249,
  BeachDiaoBaoRank = 250,
  HonorOrder = 303,
  HonorOrderTask = 306,
  NewSignIn = 333,
  PassGift = 334,
  GameCommunityTask = 335,
  HalloweenSignIn = 336,
  DoubleElevenSignIn = 10336,
  Replacement = 338,
  LanternReplacement = 1338,
  LiveTask = 339,
  NanGuaDeng = 340,
  LanternKnockCan = 1340,
  SmallGift = 341,
  GroupBuying = 342,
  Monopoly = 343,
  LiveRefreshShop = 344,
  Newfirstrecharge = 345,
  SdBlessing = 346,
  QualifyingActivity = 347,
  NewMagpie = 348,
  FishingActivity = 349,
  SpringFestivalRedpacket = 350,
  ValentineSendFlowers = 351,
  ConsumerReward = 352,
  FlopGame = 353,
  GluttonousSnake = 354,
  IWD_IntimacyGift = 355,
  IWD_DogSendFlowers = 356,
  NewMonthCommonTask = 360,
  PetReset = 361,
  WhacMole = 362,
  GuildCultivate = 363,
  GuildCultivateRank = 364,
  RedWrap = 365,
  TeamBoss = 370,
  TeamRecharge = 371,
  TeamHangUp = 372,
  PersonalRecharge = 373,
  GuildRedPacket = 374,
  SendCake = 375,
  MergeServerJar = 376,
  MergeServerJarCenter = 377,
  SweetAndSalty = 378,
  PlatformGift = 380,
  OverseasRecruit = 400,
  HundredDaysLogin = 401,
  CreateRoleWelfare = 402,
  EnjoyPrivileges = 403,
  LimitTimeRanking = 404,
  ConsumerReward2 = 405,
  GameCommunityTask2 = 406,
  SevenDayCarnival = 407,
  SevenDayCarnival2 = 1407,
  TimeLimitGift7006 = 7006,
  FlashCapsuleHigh7010 = 7010,
  HalloweenBattle = 7027,
  HalloweenWeekCard = 7087,
}

export enum EPlatformGiftConditionType_Activity_Enum {
  PassSection = 1,
}

/** An activity that runs for the player. */
export class Activity_Activity_S2C extends Message({
  code: uint32,
  /** Its configuration, as JSON. */
  content: string,
  startDt: uint32,
  /** 0 when it never ends. */
  endDt: uint32,
  productName: string,
}) {}
/** How the player stands with an activity, as JSON. */
export class ActivityBaseInfo_Activity_S2C extends Message({ code: uint32, info: string }) {}

export class GetActivityList_Activity_C2S extends Message({}) {}
export class GetActivityListR_Activity_S2C extends Message({ err: uint32, list: list(() => Activity_Activity_S2C) }) {}
export class GetActivityStartDt_Activity_C2S extends Message({ code: uint32 }) {}
export class GetActivityStartDtR_Activity_S2C extends Message({ err: uint32, code: uint32, startDt: uint32 }) {}
export class GetCommonActivityInfo_Activity_C2S extends Message({ code: uint32 }) {}
export class GetCommonActivityInfoR_Activity_S2C extends Message({ err: uint32, info: () => ActivityBaseInfo_Activity_S2C }) {}
/** Of all activities that run, or of these. */
export class GetCommonActivityInfoList_Activity_C2S extends Message({ codes: list(uint32) }) {}
export class GetCommonActivityInfoListR_Activity_S2C extends Message({ err: uint32, infos: list(() => ActivityBaseInfo_Activity_S2C) }) {}
/** `jsonArgs` says more: which reward, how many. The answer tells as JSON, in `drawn`, what chance has decided. */
export class GetCommonReward_Activity_C2S extends Message({ code: uint32, jsonArgs: string }) {}
export class GetCommonRewardR_Activity_S2C extends Message({
  err: uint32,
  clientReward: () => SClientReward_GameDef_S2C,
  clientCost: () => SClientCost_GameDef_S2C,
  drawn: optional(string),
}) {}
export class DoCommonOperation_Activity_C2S extends Message({ code: uint32, jsonArgs: string }) {}
export class DoCommonOperationR_Activity_S2C extends Message({
  err: uint32,
  clientReward: () => SClientReward_GameDef_S2C,
  clientCost: () => SClientCost_GameDef_S2C,
  drawn: optional(string),
}) {}
/** What is too much to be told each time. */
export class GetCommonDetailInfo_Activity_C2S extends Message({ code: uint32 }) {}
export class GetCommonDetailInfoR_Activity_S2C extends Message({ err: uint32, info: string }) {}

/** Others run now. */
export class ActivityListP_Activity_S2C extends Message({ list: list(() => Activity_Activity_S2C) }) {}
export class CommonActivityInfoP_Activity_S2C extends Message({ info: () => ActivityBaseInfo_Activity_S2C }) {}
/** What the player has just done has brought him money of an event. */
export class EarnedP_Activity_S2C extends Message({ clientReward: () => SClientReward_GameDef_S2C }) {}

// Pictures and dates come with the tables: these belong to the protocol, and nothing here needs them.

export class SActivityImg_Activity_S2C extends Message({ code: uint32, img: string }) {}
export class GetActivityImgList_Activity_C2S extends Message({}) {}
export class GetActivityImgListR_Activity_S2C extends Message({ err: uint32, list: list(() => SActivityImg_Activity_S2C) }) {}
export class ActivityBaseTargetedInfo_Activity_S2C extends Message({ code: uint32, targeted: list(uint32) }) {}
export class ActivityBaseInfoP_Activity_S2C extends Message({ info: () => ActivityBaseInfo_Activity_S2C }) {}
export class ActivityPush_Activity_S2C extends Message({ code: uint32, content: string }) {}
export class PushActivityP_Activity_S2C extends Message({ list: list(() => ActivityPush_Activity_S2C) }) {}

/** What everybody is told alike has changed; the rest of what the player knows of the activity still holds. */
export class TownInfoP_Activity_S2C extends Message({ info: () => ActivityBaseInfo_Activity_S2C }) {}
