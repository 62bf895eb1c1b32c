/** What a line may hold, in characters: three rows of a bubble. */
export const LONGEST_LINE = 50;

/** Between two lines of a player, in seconds; at exactly this time he still has to wait. */
export const SendCDTime = 5;

/** With whom a player can write at a time. */
export const MOST_PARTNERS = 20;

/** How many lines come at once, from the newest back. */
export const CHAT_PAGE = 20;

/** So many days after a server has opened its players begin to hear those of the others. */
export const ZONE_CHAT_DAYS = 8;

/** What somebody talks about who is played by nobody. His lines are rows of `BroadcastLO`, so that everybody reads them in his language. */
export enum Topic {
  /** How far he is; his section fills the gap. */
  Way = 10,
  /** How strong he is: his fight power. */
  Power = 11,
  /** Whom he looks up to: the name of somebody before him. */
  Rival = 12,
  Anything = 13,
  Guild = 14,
  // What he answers.
  Hello = 20,
  Thanks = 21,
  Question = 22,
  Cheer = 23,
  Bye = 24,
  Laugh = 25,
  Reply = 26,
  /** The first thing that a neighbour writes. */
  Neighbour = 30,
}

/** A topic has so many ids. */
export const LINES_OF_TOPIC = 100;

/** What fills a gap: a number, a name, or in brackets something that the game has named itself. */
export type NewsValue = string | number | readonly [source: string];

/** The news that are no player's line; their gaps are filled with who did it, and what. */
export enum News {
  ChapterPassed = 1,
  RedHero = 2,
  GuildFounded = 3,
  GuildBossBeaten = 4,
  GuildWarWon = 5,
  FirstPlace = 6,
  KingBeaten = 7,
}
