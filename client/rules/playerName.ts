/** What no name may contain: punctuation, half and full width. */
export const FORBIDDEN_IN_NAMES = /[!-/:-@[-`{-~·！￥…（）—《》？：“”【】、；‘，。]/;

/** In characters, whatever the script. */
export const LONGEST_NAME = 12;

export function isPlayerName(name: string): boolean {
  return name.trim() !== '' && [...name].length <= LONGEST_NAME && !FORBIDDEN_IN_NAMES.test(name) && !/\p{Cc}/u.test(name);
}
