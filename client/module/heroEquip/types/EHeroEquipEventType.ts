export enum EHeroEquipEventType {
  /** Pieces have come, or are not what they were. */
  EquipListUpdate,
}
