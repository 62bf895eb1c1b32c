import { chosen, type Random } from '#client/rules/random';
import { AS, BANNER, CALLED, DOES, HALL, HOW, NOTICE, TAIL, WHO, type Word } from '#client/rules/town/words';

/** By the short names of the languages, where their words stand. */
const PLACES: Record<string, number> = { '': 0, kr: 1, vi: 2, ja: 3, tw: 4 };

const LATIN = ['Momo', 'Luna', 'Kiki', 'Leo', 'Nana', 'Ray', 'Mika', 'Sunny', 'Yuki', 'Toto', 'Coco', 'Ash', 'Nico', 'Pip', 'Rin', 'Dodo'];
const NUMBERS = Array.from({ length: 99 }, (_, index) => [String(index + 1)]);

/** Which words make a name, and how each language puts them together. */
const PATTERNS: readonly { words: readonly (readonly Word[])[]; order: Word }[] = [
  { words: [HOW, WHO], order: ['{0}{1}', '{0}{1}', '{1} {0}'] },
  { words: [CALLED, DOES, WHO], order: ['{0}{1}{2}', '{2} {1} {0}', '{0} {1} {2}', '{2}{1}{0}'] },
  { words: [WHO, CALLED], order: ['{0}{1}', '{0} {1}', '{0} {1}', '{0}の{1}'] },
  { words: [CALLED, NUMBERS], order: ['{0}{1}'] },
  { words: [LATIN.map((name) => [name]), TAIL], order: ['{0}{1}'] },
  { words: [WHO, AS], order: ['{0}{1}', '{0}{1}', '{0} {1}'] },
  { words: [BANNER, HALL], order: ['{0}{1}', '{0}{1}', '{1} {0}'] },
  { words: [NOTICE], order: ['{0}'] },
];
export const [GUILD, GUILD_NOTICE] = [6, 7];
/** As people call themselves; the first way is the most usual one. */
const PEOPLE = [0, 0, 1, 2, 3, 4, 5];

/** A name travels as a sign for its pattern and one for each word. No player can write them. */
const [PATTERN, WORD] = [0xe000, 0xe100];
const SIGNS = /[\uE000-\uE0FF][\uE100-\uEFFF]+/g;

const formIn = (language: string, word: Word = []): string => word[PLACES[language] ?? 0] ?? word[0] ?? '';

/** What somebody of the town is called, or one of its guilds: in Chinese, as all that is kept. */
export function drawName(random: Random, pattern = chosen(PEOPLE, random)): string {
  return PATTERNS[pattern]!.words.map((words) => formIn('', chosen(words, random))).join('');
}

/** The text as it is read in a language, with all names that travelled in it. */
export function saidIn(language: string, text: string): string {
  return text.replace(SIGNS, (signs) => {
    const { words = [], order = [] } = PATTERNS[signs.charCodeAt(0) - PATTERN] ?? {};
    const places = [...signs.slice(1)].map((sign) => sign.charCodeAt(0) - WORD);
    return formIn(language, order).replace(/\{(\d)\}/g, (_, index: string) => formIn(language, words[Number(index)]?.[places[Number(index)]!]));
  });
}

/** Finds the words of a name, by language and pattern. */
const READERS = new Map(Object.keys(PLACES).map((language) => [language, PATTERNS.map(({ words, order }) => {
  const wordsOf = (_gap: string, index: string): string => `(?<w${index}>${words[Number(index)]!.map((word) => formIn(language, word)).join('|')})`;
  return new RegExp(`^${formIn(language, order).replace(/\{(\d)\}/g, wordsOf)}$`, 'iu');
})]));

/** The signs of a name that is made of the town's words; null for any other. */
function signsOf(language: string, name: string): string | null {
  for (const [pattern, reader] of READERS.get(language)!.entries()) {
    const found = reader.exec(name)?.groups;
    const places = found && PATTERNS[pattern]!.words.map((words, index) => {
      const said = found[`w${index}`]!.toLowerCase();
      return words.findIndex((word) => formIn(language, word).toLowerCase() === said);
    });
    if (places) return String.fromCharCode(PATTERN + pattern, ...places.map((place) => WORD + place));
  }
  return null;
}

const travelling = new Map<string, string>();

/** A name of the town so that everybody reads it in his language; any other as it is. */
export function toSend(name: string): string {
  let signs = travelling.get(name);
  if (signs === undefined) travelling.set(name, signs = signsOf('', name) ?? name);
  return signs;
}

/** A kept name as each language says it. */
export const formsOf = (name: string): string[] => [...new Set(Object.keys(PLACES).map((language) => saidIn(language, toSend(name))))];

/** What names of the town could be meant, as they are kept. */
export const meantBy = (name: string): string[] => Object.keys(PLACES).flatMap((language) => saidIn('', signsOf(language, name) ?? '') || []);
