export enum MineClearanceEventType {
  /** Stones, lives or places have changed. */
  InfoUpdate,
  /** What a guard would cost: the answer to `Scout`. */
  Scouted,
}
