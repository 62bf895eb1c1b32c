/** Insults, advertisements, and titles that only deceivers give themselves. */
const WORDS = [
  '傻逼',
  '傻比',
  '煞笔',
  '沙雕',
  '操你',
  '草你',
  '草泥马',
  '他妈的',
  '你妈的',
  '妈逼',
  '狗娘养',
  '王八蛋',
  '贱人',
  '婊子',
  '去死',
  '加微信',
  '加威信',
  '加qq',
  '代充',
  '低价充值',
  '刷钻',
  '外挂',
  '私服',
  '官方客服',
  '系统管理员',
  '游戏管理员',
  'fuck',
  'shit',
  'bitch',
  'asshole',
  'cunt',
  'nigger',
  'faggot',
  '씨발',
  '시발',
  '병신',
  '개새끼',
  '死ね',
  'địt',
  'đụ má',
  'đồ chó',
];

/** Blanks and signs between its characters hide no word, those that nobody sees neither; letters around a Latin one make it another. */
const patternOf = (word: string): string => {
  const spread = [...word].join(String.raw`[\s\p{P}\p{S}\p{Default_Ignorable_Code_Point}]*`);
  return /^\p{Script=Latin}/u.test(word) ? String.raw`(?<!\p{L})${spread}(?!\p{Script=Latin})` : spread;
};
const FORBIDDEN = new RegExp(WORDS.map(patternOf).join('|'), 'giu');

/** The text as others may read it. */
export const screened = (text: string): string => text.replace(FORBIDDEN, (found) => '*'.repeat([...found].length));

/** Signs that nobody sees: they break lines, or turn what follows round. */
const INVISIBLE = /[\p{Cc}\u200E\u200F\u2028-\u202E\u2066-\u2069]+/gu;

/** A single line without them. */
export const lineOf = (text: string): string => text.replace(INVISIBLE, ' ').trim();

export const isDecent = (text: string): boolean => screened(text) === text;
