/** Players with smaller ids are robots of the server. */
export const FIRST_PLAYER = 100_000;

/** What no name may contain: punctuation, half and full width. */
export const FORBIDDEN_IN_NAMES = /[!-/:-@[-`{-~·！￥…（）—《》？：“”【】、；‘，。]/;

/** In characters, whatever the script. */
export const LONGEST_NAME = 12;

/** What the server accepts. */
export function isPlayerName(name: string): boolean {
  const length = [...name].length;
  return length > 0 && length <= LONGEST_NAME && name === name.trim() && !FORBIDDEN_IN_NAMES.test(name) && !/\p{C}/u.test(name);
}

/** With or without the country's code. */
export function isPhoneNumber(text: string): boolean {
  return /^\+?\d{8,15}$/.test(text);
}
