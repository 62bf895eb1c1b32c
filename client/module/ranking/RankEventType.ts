export enum RankEventType {
  /** A list has arrived: its ranking, and the list or nothing. */
  GetRankList = 0,
}
