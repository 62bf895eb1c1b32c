/** Of the pop-ups that want to open together the one with the highest number comes first. */
export enum MutuallyExclusiveViewOrder {
  ActView = 0,
  HangupSectionPassView = 1,
  ModuleOpenView = 2,
  HangupBattleResultView = 3,
  HangupBattleOfflineRewardView = 10,
  Announcement = 11,
  ActViewPLT = 12,
  AfterLoginViewClose = 999,
}

/** Moments that other features wait for. */
export enum OrderCommendType {
  /** A reward has been received and seen. */
  OnRewardGet = 1,
}

/** What waits for `OrderCommendType.OnRewardGet`, the first first. */
export enum OnRewardGetOrderType {
  LevelUp,
  TriggerGifts,
}

/** Which button of a question the player has pressed. */
export enum TipsAnswer {
  Cancel = 0,
  Confirm = 1,
  Ad = 3,
}
