import { list, Message, string, uint32 } from '#client/extension/stream/Message';
import {
  HAND_BOOK_CLAIM,
  HAND_BOOK_CLAIMED,
  HeroArtifact_GameDef_S2C,
  SClientCost_GameDef_S2C,
  SClientReward_GameDef_S2C,
} from '#client/proxy/proto/GameDefProto';

// The replies bring the records that have changed, the toy's own first; one without any toys left has the number 0.

export class GetHeroArtifactInfo_HeroArtifact_C2S extends Message({}) {}
export class GetHeroArtifactInfoR_HeroArtifact_S2C extends Message({
  err: uint32,
  heroArtifactList: list(() => HeroArtifact_GameDef_S2C),
}) {}

/** What the hero has worn goes back to the others; whoever has worn the toy is left without. */
export class PutOnHeroArtifact_HeroArtifact_C2S extends Message({ uuid: string, heroUuid: string }) {}
export class PutOnHeroArtifactR_HeroArtifact_S2C extends Message({
  err: uint32,
  heroArtifactList: list(() => HeroArtifact_GameDef_S2C),
}) {}
export class PutDownHeroArtifact_HeroArtifact_C2S extends Message({ uuid: string }) {}
export class PutDownHeroArtifactR_HeroArtifact_S2C extends Message({
  err: uint32,
  heroArtifactList: list(() => HeroArtifact_GameDef_S2C),
}) {}

/** Something else than these requests has changed them. */
export class HeroArtifactInfoP_HeroArtifact_S2C extends Message({ heroArtifactList: list(() => HeroArtifact_GameDef_S2C) }) {}

/** The next level. */
export class UpGradeHeroArtifact_HeroArtifact_C2S extends Message({ uuid: string }) {}
export class UpGradeHeroArtifactR_HeroArtifact_S2C extends Message({
  err: uint32,
  heroArtifactList: list(() => HeroArtifact_GameDef_S2C),
  clientCost: () => SClientCost_GameDef_S2C,
}) {}

/** So many toys of a record. */
export class SpentToys_HeroArtifact_C2S extends Message({ uuid: string, num: uint32 }, 0) {}
/** The break-through that is due. */
export class UpSectionHeroArtifact_HeroArtifact_C2S extends Message({ uuid: string, uuidInfos: list(() => SpentToys_HeroArtifact_C2S) }) {}
export class UpSectionHeroArtifactR_HeroArtifact_S2C extends Message({
  err: uint32,
  heroArtifactList: list(() => HeroArtifact_GameDef_S2C),
}) {}

/** The next star. */
export class UpStarHeroArtifact_HeroArtifact_C2S extends Message({ uuid: string }) {}
export class UpStarHeroArtifactR_HeroArtifact_S2C extends Message({
  err: uint32,
  heroArtifactList: list(() => HeroArtifact_GameDef_S2C),
  clientCost: () => SClientCost_GameDef_S2C,
}) {}

export class HeroArtifactRollbackPreview_HeroArtifact_C2S extends Message({ uuid: string }) {}
export class HeroArtifactRollbackPreviewR_HeroArtifact_S2C extends Message({
  err: uint32,
  clientReward: () => SClientReward_GameDef_S2C,
}) {}
/** Gives back what levels and break-throughs have cost. */
export class HeroArtifactRollback_HeroArtifact_C2S extends Message({ uuid: string }) {}
export class HeroArtifactRollbackR_HeroArtifact_S2C extends Message({
  err: uint32,
  heroArtifactList: list(() => HeroArtifact_GameDef_S2C),
  clientReward: () => SClientReward_GameDef_S2C,
  clientCost: () => SClientCost_GameDef_S2C,
}) {}

export class ActivateHeroArtifactHandbook_HeroArtifact_C2S extends Message(HAND_BOOK_CLAIM) {}
export class ActivateHeroArtifactHandbookR_HeroArtifact_S2C extends Message(HAND_BOOK_CLAIMED) {}
