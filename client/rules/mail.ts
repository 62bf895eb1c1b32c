/** What a player may write to another one at once, in characters. */
export const LONGEST_LETTER = 200;
