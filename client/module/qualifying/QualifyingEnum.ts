/** The stages into which the levels are grouped. */
export enum QualifyingStage {
  Bronze = 1,
  Silver,
  Gold,
  Platinum,
  Diamond,
  Starlight,
  King,
}
/** What a match has done to the level. */
export enum PromotionState {
  None,
  Rise,
  Fall,
}

export enum QualifyingModuleEventType {
  InfoUpdate,
  /** Somebody has been found across the street. */
  Matched,
  /** An area, and who stands high in it. */
  QualifyingAreaRankDataReturn,
}
