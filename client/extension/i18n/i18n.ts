import { withParticles } from '#client/extension/i18n/particles';

type Lookup = (source: string) => string;

/** The installed lookup: from Simplified Chinese, as it stands in the sources, to the player's language. */
export let getCodeFun: Lookup = (source) => source;

/** What a designer wrote in a prefab, in the player's language. */
export let authoredText: Lookup = getCodeFun;

export function setGetCodeFun(lookup: Lookup, authored = lookup): void {
  getCodeFun = lookup;
  authoredText = authored;
}

/** The source text of a template: `第${wave}关` is looked up as "第{0}关", so that a translation can move the values. */
export function templateKey(pieces: readonly string[]): string {
  return pieces.reduce((key, piece, index) => `${key}{${index - 1}}${piece}`);
}

/** The text that the player sees: `i18n('领取')`, or around values: i18n`第${wave}关`. */
export function i18n(source: string): string;
export function i18n(pieces: TemplateStringsArray, ...values: unknown[]): string;
export function i18n(source: string | TemplateStringsArray, ...values: unknown[]): string {
  if (typeof source === 'string') return getCodeFun(source);
  return withParticles(
    getCodeFun(templateKey(source)).replace(/\{(\d+)\}/g, (placeholder, index) => Number(index) < values.length ? String(values[Number(index)]) : placeholder),
  );
}

/** The second name of the lookup. */
export const __i18n = i18n;
