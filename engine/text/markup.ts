/** What the tags around a piece of text say; what they don't say is the rich text's own. */
export interface Span {
  color?: string;
  size?: number;
  bold?: boolean;
  italic?: boolean;
  underline?: boolean;
  outline?: { color: string; width: number };
  link?: { handler: string; param: string };
}

export interface TextRun {
  text: string;
  span: Span;
}

export interface ImageRun {
  image: string;
  /** 0 where the tag says nothing. */
  width: number;
  height: number;
  span: Span;
}

type Attributes = Record<string, string>;
type Tag = { name: string; closes: boolean; attributes: Attributes; end: number };

const spans: Record<string, (attributes: Attributes) => Span> = {
  color: ({ color }) => ({ color: colorOf(color) }),
  size: ({ size }) => (Number(size) > 0 ? { size: Number(size) } : {}),
  b: () => ({ bold: true }),
  i: () => ({ italic: true }),
  u: () => ({ underline: true }),
  outline: ({ color, width }) => ({ outline: { color: colorOf(color) ?? '#000000', width: Number(width) || 1 } }),
  on: ({ click, param = '' }) => (click ? { link: { handler: click, param } } : {}),
};

/**
 * Reads `<color=#e05b2b>`, `<size=30>`, `<b>`, `<i>`, `<u>`, `<outline color=#000 width=2>`, `<on click="handler" param="…">`,
 * `<img src="path" width=26 height=26 />` and `<br/>`. Tags may close in any order; what is no tag is text.
 */
export function parseMarkup(markup: string): (TextRun | ImageRun)[] {
  const runs: (TextRun | ImageRun)[] = [];
  const open: { name: string; span: Span }[] = [];
  let text = '';
  const add = (run?: ImageRun): void => {
    if (text) runs.push({ text: decode(text), span: merge(open) });
    if (run) runs.push(run);
    text = '';
  };
  for (let at = 0; at < markup.length; at++) {
    const tag = markup[at] === '<' ? readTag(markup, at) : null;
    if (!tag) {
      text += markup[at];
      continue;
    }
    at = tag.end;
    const { name, attributes } = tag;
    if (name === 'br') text += '\n';
    else if (name === 'img') {
      const { src = '', width, height } = attributes;
      add({ image: src, width: Number(width) || 0, height: Number(height) || 0, span: merge(open) });
    } else {
      add();
      if (tag.closes) close(open, name);
      else open.push({ name, span: spans[name]!(attributes) });
    }
  }
  add();
  return runs;
}

/** Text that players have written, so that it means nothing but itself inside a markup. */
export function escapeMarkup(text: string): string {
  return text.replace(/[&<>"']/g, (character) => `&#${character.charCodeAt(0)};`);
}

const NAMED: Record<string, string> = { lt: '<', gt: '>', amp: '&', quot: '"', apos: "'", nbsp: ' ' };

function decode(text: string): string {
  return text.replace(/&(?:#(\d{1,5})|(\w{2,4}));/g, (whole, code: string, name: string) => code ? String.fromCharCode(Number(code)) : (NAMED[name] ?? whole));
}

function colorOf(text = ''): string | undefined {
  if (/^[\da-f]{3,8}$/i.test(text)) return `#${text}`;
  return /^#[\da-f]{3,8}$|^[a-z]+$/i.test(text) ? text : undefined;
}

function merge(open: { span: Span }[]): Span {
  return Object.assign({}, ...open.map(({ span }) => span)) as Span;
}

function close(open: { name: string }[], name: string): void {
  let index = open.findLastIndex((tag) => tag.name === name);
  // The chat closes its outlines as if they were colours.
  if (index < 0 && name === 'color') index = open.findLastIndex((tag) => tag.name === 'outline');
  if (index >= 0) open.splice(index, 1);
}

function readTag(markup: string, start: number): Tag | null {
  const head = /<(\/?)([a-z]+)\s*/y;
  head.lastIndex = start;
  const found = head.exec(markup);
  if (!found) return null;
  const [, slash, name] = found as unknown as [string, string, string];
  if (!(name in spans) && name !== 'img' && name !== 'br') return null;
  const attributes: Attributes = {};
  let at = head.lastIndex;
  if (markup[at] === '=') at = readValue(markup, at + 1, name, attributes);
  const attribute = /\s*([a-z]+)\s*=/y;
  const end = /\s*\/?>/y;
  for (;;) {
    end.lastIndex = attribute.lastIndex = at;
    if (end.test(markup)) return { name, closes: slash === '/', attributes, end: end.lastIndex - 1 };
    const next = attribute.exec(markup);
    if (!next) return null;
    at = readValue(markup, attribute.lastIndex, next[1]!, attributes);
  }
}

/** A value may hold its own quotes, as the data of a link does: it ends at the quote after which the tag goes on or ends. */
function readValue(markup: string, start: number, name: string, attributes: Attributes): number {
  const blank = /\s*/y;
  blank.lastIndex = start;
  blank.test(markup);
  const from = blank.lastIndex;
  const quote = markup[from]!;
  if (quote !== '"' && quote !== "'") {
    const plain = /(?:(?!\/?>)\S)*/y;
    plain.lastIndex = from;
    attributes[name] = decode(plain.exec(markup)![0]);
    return plain.lastIndex;
  }
  const after = /\s*\/?>|\s+[a-z]+\s*=/y;
  for (let to = markup.indexOf(quote, from + 1); to > 0; to = markup.indexOf(quote, to + 1)) {
    after.lastIndex = to + 1;
    if (!after.test(markup)) continue;
    attributes[name] = decode(markup.slice(from + 1, to));
    return to + 1;
  }
  return markup.length;
}
