export enum DailyFortressEventType {
  /** A new day, or the first news of this one. */
  InfoRenewed,
  /** Challenges were used or bought. */
  TimesChanged,
}
