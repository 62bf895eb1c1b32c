import { list, Message, string, uint32 } from '#client/extension/stream/Message';
import {
  HAND_BOOK_CLAIM,
  HAND_BOOK_CLAIMED,
  HandBookPage_GameDef_S2C,
  Hero_GameDef_S2C,
  SClientCost_GameDef_S2C,
  SClientReward_GameDef_S2C,
} from '#client/proxy/proto/GameDefProto';

/** Shown as 战士, 坦克, 刺客, 法师, 辅助, 游侠. */
export enum HeroProfessionType_Hero_Enum {
  Common = 0,
  Warrior = 1,
  Enchanter = 2,
  Assassinator = 3,
  Pastor = 4,
  Assistor = 5,
  Shooter = 6,
}

export enum HeroRaceType_Hero_Enum {
  None = 0,
  Fire = 1,
  Water = 2,
  Soil = 3,
  Wind = 4,
}

/** What the heroes have in common. */
export class HeroCommonInfo_Hero_S2C extends Message({
  /** Every hero code that the player has ever owned. */
  historyCodes: list(uint32),
  /** The whole hand book, toys, magicals and skins included. */
  handBook: list(() => HandBookPage_GameDef_S2C),
  /** How many rewards he has taken for its points. */
  handBookRewards: uint32,
}) {}

export class GetHeroInfo_Hero_C2S extends Message({}) {}
export class GetHeroInfoR_Hero_S2C extends Message({ err: uint32, heros: list(() => Hero_GameDef_S2C) }) {}

// All answers about the main formation bring everybody who stands in it now.

export class GetHeroPutOnInfo_Hero_C2S extends Message({}) {}
export class GetHeroPutOnInfoR_Hero_S2C extends Message({ err: uint32, heros: list(() => Hero_GameDef_S2C) }) {}

// Each growth step says where it begins: one that comes twice acts once.

/** So many levels more than `level`. */
export class HeroUpGrade_Hero_C2S extends Message({ uuid: string, level: uint32, levels: uint32 }) {}
export class HeroUpGradeR_Hero_S2C extends Message({
  err: uint32,
  hero: () => Hero_GameDef_S2C,
  clientCost: () => SClientCost_GameDef_S2C,
}) {}
/** Whoever stands at the position leaves the formation. */
export class HeroPutOn_Hero_C2S extends Message({ uuid: string, pos: uint32 }) {}
export class HeroPutOnR_Hero_S2C extends Message({ err: uint32, heros: list(() => Hero_GameDef_S2C) }) {}
export class HeroPutDown_Hero_C2S extends Message({ uuid: string }) {}
export class HeroPutDownR_Hero_S2C extends Message({ err: uint32, heros: list(() => Hero_GameDef_S2C) }) {}
/** Whoever stands at the position changes places with the hero. */
export class HeroChangeFormation_Hero_C2S extends Message({ uuid: string, pos: uint32 }) {}
export class HeroChangeFormationR_Hero_S2C extends Message({ err: uint32, heros: list(() => Hero_GameDef_S2C) }) {}
/** Heroes that something else than their own module has changed. */
export class HeroInfoP_Hero_S2C extends Message({ heros: list(() => Hero_GameDef_S2C) }) {}
export class HeroUpStar_Hero_C2S extends Message({ uuid: string, starLevel: uint32 }) {}
export class HeroUpStarR_Hero_S2C extends Message({
  err: uint32,
  hero: () => Hero_GameDef_S2C,
  clientCost: () => SClientCost_GameDef_S2C,
}) {}

/** Whatever the player gets or raises for the first time, of any kind. */
export class HandBookInfoP_Hero_S2C extends Message({ pages: list(() => HandBookPage_GameDef_S2C) }) {}
export class HeroUpSection_Hero_C2S extends Message({ uuid: string, sectionLevel: uint32 }, 19) {}
export class HeroUpSectionR_Hero_S2C extends Message({
  err: uint32,
  hero: () => Hero_GameDef_S2C,
  clientCost: () => SClientCost_GameDef_S2C,
}) {}

/** The hero starts anew at level 1 and gives back what his growth has cost. */
export class HeroRollback_Hero_C2S extends Message({ uuid: string }, 22) {}
export class HeroRollbackR_Hero_S2C extends Message({
  err: uint32,
  hero: () => Hero_GameDef_S2C,
  clientReward: () => SClientReward_GameDef_S2C,
  clientCost: () => SClientCost_GameDef_S2C,
}) {}
export class HeroRollbackPreview_Hero_C2S extends Message({ uuid: string }) {}
export class HeroRollbackPreviewR_Hero_S2C extends Message({
  err: uint32,
  clientReward: () => SClientReward_GameDef_S2C,
}) {}
export class GetHeroCommonInfo_Hero_C2S extends Message({}, 27) {}
export class GetHeroCommonInfoR_Hero_S2C extends Message({ err: uint32, info: () => HeroCommonInfo_Hero_S2C }) {}
export class GetHeroLastestInfo_Hero_C2S extends Message({ uuids: list(string) }) {}
export class GetHeroLastestInfoR_Hero_S2C extends Message({ err: uint32, heros: list(() => Hero_GameDef_S2C) }) {}
export class GetHeroStarHandBookPoint_Hero_C2S extends Message(HAND_BOOK_CLAIM, 32) {}
export class GetHeroStarHandBookPointR_Hero_S2C extends Message(HAND_BOOK_CLAIMED) {}
/** The rewards for the points of the whole book, up to this one. */
export class GetHeroStarHandBookReward_Hero_C2S extends Message({ id: uint32 }) {}
export class GetHeroStarHandBookRewardR_Hero_S2C extends Message({
  err: uint32,
  id: uint32,
  clientReward: () => SClientReward_GameDef_S2C,
}) {}
export class AwakeHero_Hero_C2S extends Message({ uuid: string, awakeLevel: uint32 }) {}
export class AwakeHeroR_Hero_S2C extends Message({
  err: uint32,
  hero: () => Hero_GameDef_S2C,
  clientCost: () => SClientCost_GameDef_S2C,
}) {}

/** The transformation answers here as well; its own module acts on it. */
export class ChooseTransformBuffR_Hero_S2C extends Message({ err: uint32 }, 41) {}
