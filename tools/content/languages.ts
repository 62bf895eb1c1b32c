import { readFile } from 'node:fs/promises';
import { Converter } from 'opencc-js/cn2t';
import { Language_Config, ZONE_CONFIG, ZoneInfo, type LanguageInfo, type ZoneType } from '#client/core/zone/ZoneConfig';

/** Undefined for a text that nobody has translated yet. */
export type Translate = (source: string) => string | undefined;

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

/** Traditional Chinese is converted; other languages have a file of translations each. */
export async function readTranslations(language: string): Promise<Translate> {
  if (language === 'tw') return Converter({ from: 'cn', to: 'twp' });
  const words = JSON.parse(await readFile(`content/lang/${language}.json`, 'utf8')) as Record<string, string>;
  return (source) => (Object.hasOwn(words, source) ? words[source] : undefined);
}
