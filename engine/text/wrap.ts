/** What counts as one word. A language that is written with spaces between its words puts its letters in here. */
export const words = {
  last: /[\p{Script=Latin}\p{M}0-9%+.,:'’_-]+$/u,
  first: /^[\p{Script=Latin}\p{M}0-9%+.,:'’_-]/u,
};

const NEVER_FIRST = /^[\s，。、！？；：）》」』】〉〕…—～·%”’!?,.;:)\]}]/;
const NEVER_LAST = /[（《「『【〈〔“‘([{]$/;

/** The pieces between which a line may end. */
export function pieces(text: string): string[] {
  const found: string[] = [];
  let piece = '';
  for (const character of text) {
    const inWord = words.first.test(character) && words.last.test(piece);
    const together = inWord || NEVER_FIRST.test(character) || NEVER_LAST.test(piece);
    if (piece && !together) {
      found.push(piece);
      piece = '';
    }
    piece += character;
  }
  if (piece) found.push(piece);
  return found;
}

/**
 * Puts pieces into lines of at most this width, as many into each as fit. None stands alone on the last line if another one
 * can keep it company: half a word would look forgotten there.
 */
export function fill<P>(all: P[], width: number, widthOf: (piece: P) => number, inkOf = widthOf): P[][] {
  let last: P[] = [];
  let used = 0;
  const lines = [last];
  for (const piece of all) {
    if (last.length && used + inkOf(piece) > width) {
      lines.push(last = []);
      used = 0;
    }
    last.push(piece);
    used += widthOf(piece);
  }
  const before = lines.at(-2) ?? [];
  const mayJoin = last.length === 1 && before.length > 2 && widthOf(before.at(-1)!) + inkOf(last[0]!) <= width;
  if (mayJoin) last.unshift(before.pop()!);
  return lines;
}

/** Breaks a text into lines of at most this width. Chinese breaks between characters, words stay whole where they fit. */
export function wrap(text: string, width: number, measure: (text: string) => number): string[] {
  const inkOf = (piece: string): number => measure(piece.trimEnd());
  return text.split('\n').flatMap((paragraph) => {
    const fitting = pieces(paragraph).flatMap((piece) => (inkOf(piece) > width ? [...piece] : [piece]));
    return fill(fitting, width, measure, inkOf).map((line) => line.join('').trimEnd());
  });
}
