import { readFileSync } from 'node:fs';

/** What a language says; '' is the one of the sources. */
export function translationsOf(language: string): Record<string, string> {
  return language ? (JSON.parse(readFileSync(`content/lang/${language}.json`, 'utf8')) as Record<string, string>) : {};
}

/** Chinese signs that no text of a language has: Japanese ones share many. Prices are in 元. */
export function foreignTo(language: string): RegExp {
  const texts = Object.entries(translationsOf(language));
  const own = new Set(texts.flatMap(([, translation]) => [...translation]));
  const signs = new Set(texts.flatMap(([source]) => source.match(/\p{Script=Han}/gu) ?? []));
  return new RegExp(`[${[...signs].filter((sign) => !own.has(sign) && sign !== '元').join('')}]`, 'u');
}
