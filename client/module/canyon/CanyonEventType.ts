export enum CanyonEventType {
  StageInfoUpdate,
  /** A sweep has been booked. */
  SweepRResponse,
  /** Gifts, heroes, places or prizes have changed. */
  ChallengeInfoUpdate,
}
