import { saidIn } from '#client/rules/town/names';
import { pageFont } from '#host/http/pageFont';
import { readFileSync } from 'node:fs';
import type { IncomingMessage } from 'node:http';
import { join } from 'node:path';

/** A text of the sources in the visitor's language; `{0}` in it makes room for the first value. */
export type Say = (source: string, ...values: (string | number)[]) => string;
/** `font`: what writes it where the device has no letters for it. */
export type Speech = { readonly tag: string; readonly say: Say; readonly font: string };

/** How browsers call the languages of the game. */
const TAGS: Readonly<Record<string, string>> = { tw: 'zh-Hant', kr: 'ko', vi: 'vi', ja: 'ja' };

type Texts = Readonly<Record<string, string>>;
/** By their file: to read one takes longer than to write a page. */
const read = new Map<string, Texts>();

function textsIn(file: string): Texts {
  let texts = read.get(file);
  if (!texts) read.set(file, texts = JSON.parse(readFileSync(file, 'utf8')) as Texts);
  return texts;
}

/** The pages of the host speak as the game does, which puts its language into their addresses: `?lang=kr`. */
export function speechFor({ url }: IncomingMessage, buildDir = ''): Speech {
  const [, language = ''] = /[?&]lang=(\w+)/.exec(url!) ?? [];
  const tag = Object.hasOwn(TAGS, language) ? TAGS[language]! : 'zh-Hans';
  const texts = tag === 'zh-Hans' ? {} : textsIn(join(buildDir, `host/texts/${language}.json`));
  const say: Say = (source, ...values) => {
    const text = Object.hasOwn(texts, source) ? texts[source]! : saidIn(language, source);
    return text.replace(/\{(\d)\}/g, (_gap, index) => String(values[Number(index)] ?? ''));
  };
  return { tag, say, font: pageFont(tag, buildDir) };
}
