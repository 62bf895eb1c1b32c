/** What a line may hold, in characters: three rows of a bubble. */
export const LONGEST_LINE = 50;

/** Between two lines of a player, in seconds; at exactly this time he still has to wait. */
export const SEND_PAUSE = 5;

/** How many lines come at once, from the newest back. */
export const CHAT_PAGE = 20;

/** The day of a server on which its players begin to hear those of the others; its first day is 1. */
export const ZONE_CHAT_DAY = 8;
