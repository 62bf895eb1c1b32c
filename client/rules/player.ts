/** Players with smaller ids are robots of the server. */
export const FIRST_PLAYER = 100_000;

/** What no name may contain: punctuation, half and full width. */
export const FORBIDDEN_IN_NAMES = /[!-/:-@[-`{-~·！￥…（）—《》？：“”【】、；‘，。]/;

/** In characters, whatever the script. */
export const LONGEST_NAME = 12;

/** With them a name would look empty, or like somebody else's. */
const INVISIBLE = /[\p{C}\p{Default_Ignorable_Code_Point}\u2800]/u;
/** Little pictures need some of them: behind one they ask for its colours, between several they join them to one. */
const PICTURE = String.raw`\p{Extended_Pictographic}\uFE0F?\p{Emoji_Modifier}?`;
const PICTURES = new RegExp(`${PICTURE}(?:\\u200D${PICTURE})*`, 'gu');

/** What the server accepts. */
export function isPlayerName(name: string, longest = LONGEST_NAME): boolean {
  const length = [...name].length;
  return length > 0 && length <= longest && name === name.trim() && !FORBIDDEN_IN_NAMES.test(name)
    && !INVISIBLE.test(name.replace(PICTURES, ''));
}

/** With or without the country's code. */
export function isPhoneNumber(text: string): boolean {
  return /^\+?\d{8,15}$/.test(text);
}
