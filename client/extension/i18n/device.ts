/** The languages of the game, as devices call them. */
const SPOKEN = ['zh', 'ko', 'vi', 'ja'];

/** What a device likes best of all that the game speaks: `en-US, ko-KR, zh-TW` wants Korean. The dearest comes first. */
export const firstSpoken = (wishes: readonly string[]): string | undefined => wishes.find((wish) => SPOKEN.includes(wish.split(/[-_]/, 1)[0]!.toLowerCase()));
