import { withParticles } from '#client/extension/i18n/particles';
import type { Translate } from '#tools/content/languages';

const MARKS = /([，；（）。])/;
const NUMBER = /^\d+(\.\d+)?$/;

/**
 * Translates what is put together from phrases, as the descriptions of skills are. A phrase may have gaps,
 * `对{0}造成攻击力{1}%的伤害`: a number stands there, or another phrase. The first phrase that fits is taken.
 */
export function inPhrases(phrases: Record<string, string>): Translate {
  const patterns = Object.entries(phrases).map(([source, text]) => ({ parts: source.split(/\{\d\}/), text }));
  const said = new Map<string, string | undefined>();

  function say(source: string): string | undefined {
    if (NUMBER.test(source)) return source;
    if (Object.hasOwn(phrases, source)) return phrases[source];
    if (!said.has(source)) said.set(source, compose(source));
    return said.get(source);
  }

  function compose(source: string): string | undefined {
    for (const { parts, text } of patterns) {
      const gaps = gapsOf(source, parts);
      if (gaps) return withParticles(text.replace(/\{(\d)\}/g, (_, index: string) => gaps[Number(index)]!));
    }
    return undefined;
  }

  /** What stands in the gaps between the parts, translated. */
  function gapsOf(source: string, [first, ...others]: string[]): string[] | undefined {
    if (!source.startsWith(first!)) return undefined;
    const rest = source.slice(first!.length);
    if (!others.length) return rest ? undefined : [];
    for (let end = 1; end <= rest.length; end++) {
      if (!rest.startsWith(others[0]!, end)) continue;
      const gap = say(rest.slice(0, end));
      const further = gap === undefined ? undefined : gapsOf(rest.slice(end), others);
      if (further) return [gap!, ...further];
    }
    return undefined;
  }

  return (source) => {
    if (!source.endsWith('。')) return undefined;
    const pieces = source.split(MARKS).filter(Boolean).map(say);
    if (pieces.includes(undefined)) return undefined;
    const text = pieces.join('').trim();
    return text[0]!.toUpperCase() + text.slice(1);
  };
}
