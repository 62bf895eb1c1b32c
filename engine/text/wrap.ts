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

/** Breaks a text into lines of at most this width. Chinese breaks between characters, words stay whole where they fit. */
export function wrap(text: string, width: number, measure: (text: string) => number): string[] {
  const lines: string[] = [];
  for (const paragraph of text.split('\n')) {
    let line = '';
    let used = 0;
    const add = (piece: string): void => {
      const needed = measure(piece);
      if (used + measure(piece.trimEnd()) > width && line) {
        lines.push(line.trimEnd());
        line = '';
        used = 0;
      }
      line += piece;
      used += needed;
    };
    for (const piece of pieces(paragraph)) {
      if (measure(piece.trimEnd()) > width) { for (const character of piece) add(character); }
      else add(piece);
    }
    lines.push(line);
  }
  return lines;
}
