import { readFile } from 'node:fs/promises';
import { ConverterFactory, Locale } from 'opencc-js/cn2t';
import { Language_Config, ZONE_CONFIG, ZoneInfo, type LanguageInfo, type ZoneType } from '#client/core/zone/ZoneConfig';
import { inPhrases } from '#tools/content/phrases';

/** Undefined for a text that nobody has translated yet. */
export type Translate = (source: string) => string | undefined;

/** What goes by another name where Traditional Chinese is written. Ready-made lists are about computers: they spoil a game. */
const OTHER_WORDS = [
  ['服務器', '伺服器'], ['賬號', '帳號'], ['登錄', '登入'], ['加載', '載入'], ['網絡', '網路'], ['數據', '資料'], ['信息', '資訊'],
  ['設置', '設定'], ['屏幕', '螢幕'], ['短信', '簡訊'], ['充值', '儲值'], ['“', '「'], ['”', '」'],
] as const;

/** Each configuration folder with the languages of the zones that use it. */
export function languagesByFolder(): { zoneFolder: string; languages: LanguageInfo[] }[] {
  const folders = new Map<string, Set<LanguageInfo>>();
  for (const [zone, { lanList }] of Object.entries(ZONE_CONFIG)) {
    const { config } = ZoneInfo[zone as ZoneType];
    const languages = folders.get(config) ?? new Set();
    for (const { lan } of lanList) if (Language_Config[lan]?.lanFile) languages.add(Language_Config[lan]);
    folders.set(config, languages);
  }
  return [...folders].map(([zoneFolder, languages]) => ({ zoneFolder, languages: [...languages] }));
}

/** Traditional Chinese is converted; other languages have a file of translations each, and one of the phrases of skills. */
export async function readTranslations(language: string): Promise<Translate> {
  if (language === 'tw') return ConverterFactory(Locale.from.cn!, Locale.to.tw!, [OTHER_WORDS]);
  const words = await readWords(`content/lang/${language}.json`);
  const describe = inPhrases(await readWords(`content/lang/skills/${language}.json`));
  return (source) => (Object.hasOwn(words, source) ? words[source] : byPattern(words, source) ?? describe(source));
}

/** `第{0}层` also translates "第12层". */
function byPattern(words: Record<string, string>, source: string): string | undefined {
  const numbers = source.match(/\d+/g);
  if (!numbers) return undefined;
  let place = 0;
  const pattern = source.replace(/\d+/g, () => `{${place++}}`);
  return Object.hasOwn(words, pattern) ? words[pattern]!.replace(/\{(\d)\}/g, (_, index: string) => numbers[Number(index)]!) : undefined;
}

async function readWords(path: string): Promise<Record<string, string>> {
  return JSON.parse(await readFile(path, 'utf8')) as Record<string, string>;
}
