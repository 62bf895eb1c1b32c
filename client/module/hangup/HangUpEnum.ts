/** What a wave of the campaign is. */
export enum HangUpBattleType {
  Normal = 1,
  /** The only wave of its section. */
  ChapterBoss = 2,
  /** The boss before the last wave. */
  Tower = 3,
  /** The last wave: something to smash. */
  Box = 4,
}

export const HangupRoundTypeIcon: Readonly<Record<HangUpBattleType, string>> = {
  [HangUpBattleType.Normal]: 'common_icon_guaiwu2',
  [HangUpBattleType.ChapterBoss]: 'common_icon_guaiwu1',
  [HangUpBattleType.Tower]: 'common_icon_boss',
  [HangUpBattleType.Box]: 'common_icon_bxg',
};

export enum HangUpModuleEventType {
  UpdateBtns = 0,
  Inited = 1,
  BattleRecived = 2,
  BattleStart = 3,
  BattleEnd = 4,
  InfoUpdate = 5,
  ChallengeInfoUpdate = 6,
  TurretInfoUpdate = 7,
  BossTips = 8,
  TipClickTimeout = 9,
  CollectCoin = 10,
  HangupTorchItemChanged = 11,
  HangupTorchCDChanged = 12,
  EmojiChanged = 13,
  EmojiActiveInfoChanged = 14,
  EmojiSelectChanged = 15,
  ExitGame = 16,
  /** Rewards that the player sees now for the first time. */
  Won = 17,
  /** The team has fallen before the player's eyes. */
  Lost = 18,
}
