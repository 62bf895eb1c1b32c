import { list, Message, optional, string, uint32 } from '#client/extension/stream/Message';
import {
  Equip_GameDef_S2C,
  Hero_GameDef_S2C,
  HeroArtifact_GameDef_S2C,
  Magical_GameDef_S2C,
  Rune_GameDef_S2C,
  SClientCost_GameDef_S2C,
  SClientReward_GameDef_S2C,
} from '#client/proxy/proto/GameDefProto';
import { FishTankInfo_PlayerInfo_S2C } from '#client/proxy/proto/PlayerInfoProto';

export enum CanyonStatusType_Canyon_Enum {
  /** Not on the way. */
  None = 0,
  Challenging = 1,
  /** A fight was lost, or nothing is left to be won. */
  Ended = 2,
}

export class StageInfo_Canyon_S2C extends Message({
  /** The stage at which the player stands. */
  stageId: uint32,
  /** Entries that are left. */
  cTimes: uint32,
  /** Entries bought today. */
  purchaseNum: uint32,
  /** 1 while nobody is on the way. */
  isNewRound: uint32,
  status: uint32,
  /** The last stage that can be skipped, as it was won last time; 0 for none. */
  sweepTo: uint32,
  /** Of the campaign, to which the prizes keep. */
  section: uint32,
  /** To which the enemies keep. */
  level: uint32,
}) {}
export class ChallengeInfo_Canyon_S2C extends Message({
  /** Gifts that were chosen, by their ids. */
  buffs: list(uint32),
  /** Those on offer. */
  offer: list(uint32),
  /** How many can still be chosen, with this one. */
  choices: uint32,
  heros: list(() => Hero_Canyon_S2C),
  /** Who fights, place by place; empty places are ''. */
  places: list(string),
  /** What was won and not yet fetched. */
  prizes: list(() => Prize_Canyon_S2C),
}) {}
export class CanyonInfo_Canyon_S2C extends Message({ stageInfo: () => StageInfo_Canyon_S2C, challengeInfo: () => ChallengeInfo_Canyon_S2C }) {}
/** Somebody who has come along. */
export class Hero_Canyon_S2C extends Message({
  uuid: string,
  /** Thousandths of his life; 0: he has fallen. */
  life: uint32,
  /** Whose level and equipment he has got for this journey. */
  heirOf: string,
  hero: () => Hero_GameDef_S2C,
  equipList: list(() => Equip_GameDef_S2C),
  runeList: list(() => Rune_GameDef_S2C),
  heroArtifactList: list(() => HeroArtifact_GameDef_S2C),
  magicalList: list(() => Magical_GameDef_S2C),
  fishList: list(() => FishTankInfo_PlayerInfo_S2C),
}) {}
export class Prize_Canyon_S2C extends Message({ type: uint32, code: uint32, num: uint32 }) {}

export const CANYON_STATE = {
  err: uint32,
  canyonInfo: () => CanyonInfo_Canyon_S2C,
  clientReward: optional(() => SClientReward_GameDef_S2C),
  clientCost: optional(() => SClientCost_GameDef_S2C),
};

export class GetCanyonInfo_Canyon_C2S extends Message({}, 7) {}
export class GetCanyonInfoR_Canyon_S2C extends Message(CANYON_STATE) {}
/** Fights the stage at once. What comes of it is told by `DealBattleResult`, when the player has seen it. */
export class Challenge_Canyon_C2S extends Message({}) {}
export class ChallengeR_Canyon_S2C extends Message({ err: uint32 }) {}
export class DealBattleResult_Canyon_C2S extends Message({}) {}
export class DealBattleResultR_Canyon_S2C extends Message(CANYON_STATE) {}
export class Sweep_Canyon_C2S extends Message({}) {}
export class SweepR_Canyon_S2C extends Message(CANYON_STATE) {}
export class ChooseBuff_Canyon_C2S extends Message({ id: uint32 }) {}
export class ChooseBuffR_Canyon_S2C extends Message(CANYON_STATE) {}
export class ReceiveRewards_Canyon_C2S extends Message({}) {}
export class ReceiveRewardsR_Canyon_S2C extends Message(CANYON_STATE) {}
export class BuyCount_Canyon_C2S extends Message({ purchaseNum: uint32 }) {}
export class BuyCountR_Canyon_S2C extends Message(CANYON_STATE) {}
export class PushStageInfoP_Canyon_S2C extends Message({ stageInfo: () => StageInfo_Canyon_S2C }) {}
export class PushBuffPoolP_Canyon_S2C extends Message({ buffs: list(uint32) }) {}
export class EnterInto_Canyon_C2S extends Message({ uuids: list(string), purchaseNum: uint32 }) {}
export class EnterIntoR_Canyon_S2C extends Message(CANYON_STATE) {}
/** Whoever is fit takes a place that is free. */
export class FixHero_Canyon_C2S extends Message({}, 26) {}
export class FixHeroR_Canyon_S2C extends Message(CANYON_STATE) {}
/** The next three of those that a sweep has brought. */
export class DealSweepBuff_Canyon_C2S extends Message({}, 29) {}
export class DealSweepBuffR_Canyon_S2C extends Message(CANYON_STATE) {}
export class ChooseBuffByOneKey_Canyon_C2S extends Message({}) {}
export class ChooseBuffByOneKeyR_Canyon_S2C extends Message(CANYON_STATE) {}
