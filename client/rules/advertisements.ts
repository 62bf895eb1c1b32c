/** The places where an advertisement can be watched, with the key under which it is served. */
export const ADV_FUNTION_NAME_TO_KEY = {
  HangupReward: 'offline',
  ShopRefreshCount: 'market',
  HeroTransformReward: 'reform',
  SaveGoatGetTips: 'minigame',
  match3UseItem: 'minigame',
  GuildTranscriptChallenge: 'leagueboss',
  TouchGoldReward: 'dogfood',
  FriendCanReward: 'steak',
  DailyGiftActivityReward: 'dailygift',
} as const;

export type ADV_FUNTION_NAME = keyof typeof ADV_FUNTION_NAME_TO_KEY;

/** How long the film of the local platform runs. */
export const FILM_SECONDS = 8;
