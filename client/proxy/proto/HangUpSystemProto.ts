import { list, Message, optional, string, uint32 } from '#client/extension/stream/Message';
import { KeyValue_GameDef_S2C, SClientCost_GameDef_S2C, SClientReward_GameDef_S2C } from '#client/proxy/proto/GameDefProto';

export enum HangUpSystemSectionType_HangUpSystem_Enum {
  Normal = 0,
  New = 1,
}

/** What gathers while the player is away. */
export class HangUpInfo_HangUpSystem_S2C extends Message({
  /** Since when it gathers, in seconds of the server's clock. */
  hangUpLGDt: uint32,
  /** The longest time for which it does, in seconds. */
  hangUpLimit: uint32,
  /** The emoji pack in use; 0 = none. */
  emoji: uint32,
  activatedEmoji: list(uint32),
  /** Decides what the team finds while it gathers. */
  seed: uint32,
  /** Advertisements of today, and the moment of the last one. */
  watchedAdNum: uint32,
  watchAdTime: uint32,
}) {}

export class ChallengeInfo_HangUpSystem_S2C extends Message({
  /** The section that is being fought. */
  sectionId: uint32,
  /** Its wave, from 1. */
  round: uint32,
  turretList: () => TurretInfo_HangUpSystem_S2C,
  /** How many of the section goals have paid. */
  goals: uint32,
}) {}

export class GetHangUpSystemInfo_HangUpSystem_C2S extends Message({}) {}
export class GetHangUpSystemInfoR_HangUpSystem_S2C extends Message({
  err: uint32,
  challengeInfo: () => ChallengeInfo_HangUpSystem_S2C,
}) {}

export class GetHangUpInfo_HangUpSystem_C2S extends Message({}) {}
export class GetHangUpInfoR_HangUpSystem_S2C extends Message({
  err: uint32,
  hangUpInfo: () => HangUpInfo_HangUpSystem_S2C,
}) {}

export class GetHangUpRewards_HangUpSystem_C2S extends Message({}) {}
export class GetHangUpRewardsR_HangUpSystem_S2C extends Message({
  err: uint32,
  hangUpInfo: () => HangUpInfo_HangUpSystem_S2C,
  clientReward: () => SClientReward_GameDef_S2C,
}) {}

/** What the player did before an action of the battle. */
export class FighterOrder_HangUpSystem_C2S extends Message({
  step: uint32,
  /** His taps and the shots of his turret: 0; that one's own skill: 1. */
  strikes: list(uint32),
  /** What a tap takes from now on; 0 when nothing has changed. */
  attack: uint32,
}, 0) {}
/** With what he began, and what he did: the host fights the battle again with it. */
export class FighterDeeds_HangUpSystem_C2S extends Message({
  attack: uint32,
  /** The dish of his turret; 0 = none. */
  turret: uint32,
  orders: list(() => FighterOrder_HangUpSystem_C2S),
}, 0) {}

export class DealBattleResult_HangUpSystem_C2S extends Message({
  /** An `EBattleResult_Battle_Enum`. */
  result: uint32,
  /** How often the player has tapped. */
  clickNum: uint32,
  /** After a win: which battle it was, and what life the attacking side has left, by entity id. */
  battleUuid: optional(string),
  livesList: optional(list(() => KeyValue_GameDef_S2C)),
  deeds: optional(() => FighterDeeds_HangUpSystem_C2S),
}) {}
export class DealBattleResultR_HangUpSystem_S2C extends Message({
  err: uint32,
  challengeInfo: () => ChallengeInfo_HangUpSystem_S2C,
  /** Of a section that this battle has ended. */
  clientReward: optional(() => SClientReward_GameDef_S2C),
}) {}

/** Tells of idle income that came by itself. */
export class HangUpRewardP_HangUpSystem_S2C extends Message({ clientReward: () => SClientReward_GameDef_S2C }) {}

/** The battle itself comes before the reply. */
export class Challenge_HangUpSystem_C2S extends Message({}) {}
export class ChallengeR_HangUpSystem_S2C extends Message({ err: uint32 }) {}

export class TurretInfo_HangUpSystem_S2C extends Message({
  /** 0 = none. */
  code: uint32,
  /** When it stops, in seconds of the server's clock. */
  endDt: uint32,
}) {}
/** Feeds a dish to the turret that shoots with it. */
export class UseTurret_HangUpSystem_C2S extends Message({ code: uint32 }) {}
export class UseTurretR_HangUpSystem_S2C extends Message({
  err: uint32,
  challengeInfo: () => ChallengeInfo_HangUpSystem_S2C,
  clientCost: () => SClientCost_GameDef_S2C,
}) {}

export class GetAchievementRewards_HangUpSystem_C2S extends Message({
  /** A `TargetRewardsLO` id. */
  id: uint32,
}) {}
export class GetAchievementRewardsR_HangUpSystem_S2C extends Message({
  err: uint32,
  challengeInfo: () => ChallengeInfo_HangUpSystem_S2C,
  clientReward: () => SClientReward_GameDef_S2C,
}) {}

/** How far the team has come by itself while the player was away. */
export class DealOfflineHangUp_HangUpSystem_C2S extends Message({}) {}
export class DealOfflineHangUpR_HangUpSystem_S2C extends Message({
  err: uint32,
  challengeInfo: () => ChallengeInfo_HangUpSystem_S2C,
  /** Where it set out; the same section as before when it has passed none. */
  oldSectionId: uint32,
  /** Seconds that the player was away. */
  time: uint32,
  clientReward: optional(() => SClientReward_GameDef_S2C),
}) {}

export class PushHangUpInfoP_HangUpSystem_S2C extends Message({ hangUpInfo: () => HangUpInfo_HangUpSystem_S2C }) {}

/** A friend's link was followed. */
export class ClickWeChatHangUpLink_HangUpSystem_C2S extends Message({ playerId: uint32 }) {}
export class ClickWeChatHangUpLinkR_HangUpSystem_S2C extends Message({ err: uint32 }) {}

export class GetADHangUpRewards_HangUpSystem_C2S extends Message({}) {}
export class GetADHangUpRewardsR_HangUpSystem_S2C extends Message({
  err: uint32,
  hangUpInfo: () => HangUpInfo_HangUpSystem_S2C,
  clientReward: () => SClientReward_GameDef_S2C,
}) {}

/** Lets a turret that was stopped shoot on for the time that it had left. */
export class RequestStartTurret_HangUpSystem_C2S extends Message({}) {}
export class RequestStartTurretR_HangUpSystem_S2C extends Message({
  err: uint32,
  turretList: () => TurretInfo_HangUpSystem_S2C,
}) {}
export class RequestStopTurret_HangUpSystem_C2S extends Message({}) {}
export class RequestStopTurretR_HangUpSystem_S2C extends Message({ err: uint32 }) {}

/** 0 takes off the pack in use. */
export class ChangeEmoji_HangUpSystem_C2S extends Message({ emoji: uint32 }) {}
export class ChangeEmojiR_HangUpSystem_S2C extends Message({ err: uint32, emoji: uint32 }) {}
export class ActivateEmoji_HangUpSystem_C2S extends Message({ emoji: uint32 }) {}
export class ActivateEmojiR_HangUpSystem_S2C extends Message({ err: uint32, activatedEmoji: list(uint32) }) {}
