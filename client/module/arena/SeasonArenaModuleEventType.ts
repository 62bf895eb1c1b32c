export enum SeasonArenaModuleEventType {
  /** Score, place, or what is left of the day. */
  InfoUpdate,
  /** Others can be challenged. */
  RivalsUpdate,
  /** The fights that are remembered have come. */
  RecordsUpdate,
}
