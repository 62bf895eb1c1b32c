/*
 * Declares the messages for wearing, feeding, starring, engraving and rolling back magicals. A
 * client names a magical by uuid and gets back `err` with a list of records; where magicals were
 * used up as food, a `gone` list of uuids comes too, so a local store has to merge the one and
 * delete the other. A rollback can be previewed first with a request of the same shape.
 */
import { list, Message, string, uint32 } from '#client/extension/stream/Message';
import {
  Entity_GameDef_S2C,
  HAND_BOOK_CLAIM,
  HAND_BOOK_CLAIMED,
  Magical_GameDef_S2C,
  SClientCost_GameDef_S2C,
  SClientReward_GameDef_S2C,
} from '#client/proxy/proto/GameDefProto';

/**
 * Counting starts at 1, so a 0 in a type field matches no member here.
 */
export enum MagicalType_Magical_Enum {
  Normal = 1,
  Material = 2,
}

/** So many of what lies under a uuid. */
export class UuidNum_Magical_S2C extends Message({ uuid: string, num: uint32 }) {}
/** Something else than a request of this module has changed them. */
export class MagicalInfoP_Magical_S2C extends Message({ magicals: list(() => Magical_GameDef_S2C), gone: list(string) }) {}

export class GetMagicalInfo_Magical_C2S extends Message({}) {}
export class GetMagicalInfoR_Magical_S2C extends Message({ err: uint32, magicals: list(() => Magical_GameDef_S2C) }) {}

/** What the hero wore comes off; who wore the magical goes without. */
export class PutOnMagical_Magical_C2S extends Message({ uuid: string, heroUuid: string }) {}
/**
 * A list, because one request can change two records: if the hero wears A and puts on B, both A
 * and B are different afterwards.
 */
export class PutOnMagicalR_Magical_S2C extends Message({ err: uint32, magicals: list(() => Magical_GameDef_S2C) }) {}
export class PutDownMagical_Magical_C2S extends Message({ uuid: string }) {}
export class PutDownMagicalR_Magical_S2C extends Message({ err: uint32, magicals: list(() => Magical_GameDef_S2C) }) {}

/**
 * `uuid` is the magical to raise; `uuidInfo` pairs each stack to feed with a number, so part of a
 * stack can be given.
 */
export class UpGradeMagical_Magical_C2S extends Message({ uuid: string, uuidInfo: list(() => UuidNum_Magical_S2C) }) {}
export class UpGradeMagicalR_Magical_S2C extends Message({
  err: uint32,
  magicals: list(() => Magical_GameDef_S2C),
  /** What was fed and has nothing left. */
  gone: list(string),
}) {}
export class UpStarMagical_Magical_C2S extends Message({
  uuid: string,
  pos: uint32,
  uuidInfo: list(() => UuidNum_Magical_S2C),
}) {}
export class UpStarMagicalR_Magical_S2C extends Message({
  err: uint32,
  magicals: list(() => Magical_GameDef_S2C),
  gone: list(string),
}) {}
export class EngraveMagical_Magical_C2S extends Message({ uuid: string, itemCode: uint32, pos: uint32 }) {}
export class EngraveMagicalR_Magical_S2C extends Message({
  err: uint32,
  magicals: list(() => Magical_GameDef_S2C),
  // Engraving names its item by code and not by uuid, so this reply has a cost record where the
  // feeding replies have `gone`.
  clientCost: () => SClientCost_GameDef_S2C,
}) {}

/** The magical begins anew, and gives back what it was fed. */
export class RollbackMagical_Magical_C2S extends Message({ uuid: string }) {}
export class RollbackMagicalR_Magical_S2C extends Message({
  err: uint32,
  magicals: list(() => Magical_GameDef_S2C),
  clientReward: () => SClientReward_GameDef_S2C,
}) {}
export class RollbackMagicalPreview_Magical_C2S extends Message({ uuid: string }) {}
export class RollbackMagicalPreviewR_Magical_S2C extends Message({
  err: uint32,
  // The class is declared further down. The arrow puts off the lookup until the module has loaded;
  // a direct reference here would throw while this class is being defined.
  clientRewardPreview: () => RewardPreview_Magical_S2C,
}) {}
/**
 * The preview lists plain entities, while the rollback itself answers with an
 * `SClientReward_GameDef_S2C`, so the two can't share one reader without a conversion.
 */
export class RewardPreview_Magical_S2C extends Message({ rewards: list(() => Entity_GameDef_S2C) }) {}

export class ActivateMagicalHandbook_Magical_C2S extends Message(HAND_BOOK_CLAIM) {}
export class ActivateMagicalHandbookR_Magical_S2C extends Message(HAND_BOOK_CLAIMED) {}

// Reforming, which no server has opened yet.
export class UpGradeReformMagical_Magical_C2S extends Message({ uuid: string }, 23) {}
/**
 * This reply and the other reform replies carry `err` alone: no changed magical and no cost comes
 * with them.
 */
export class UpGradeReformMagicalR_Magical_S2C extends Message({ err: uint32 }) {}
export class UpSectionReformMagical_Magical_C2S extends Message({ uuid: string }) {}
export class UpSectionReformMagicalR_Magical_S2C extends Message({ err: uint32 }) {}
export class RollbackMagicalReform_Magical_C2S extends Message({ uuid: string }) {}
export class RollbackMagicalReformR_Magical_S2C extends Message({ err: uint32 }) {}
export class RollbackMagicalReformPreview_Magical_C2S extends Message({ uuid: string }) {}
export class RollbackMagicalReformPreviewR_Magical_S2C extends Message({ err: uint32 }) {}
export class UpstarReformMagical_Magical_C2S extends Message({ uuid: string }) {}
export class UpstarReformMagicalR_Magical_S2C extends Message({ err: uint32 }) {}
