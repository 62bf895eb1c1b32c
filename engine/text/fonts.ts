import { DOMAdapter, type ICanvasRenderingContext2D } from 'pixi.js';

/** The shipped font's first glyphs. */
export const EARLY = 'Noto Sans SC Early';

/** Which of these a device has decides the looks, never whether there are glyphs: the Noto fonts are shipped. */
const FAMILIES = [
  'PingFang SC',
  'Hiragino Sans GB',
  'Microsoft YaHei',
  'Noto Sans CJK SC',
  EARLY,
  'Noto Sans SC',
  'Noto Sans TC',
  'Noto Sans KR',
  'Noto Sans JP',
  'sans-serif',
];

export const fonts = {
  families: FAMILIES,
  /** Makes shipped fonts known to the page. */
  open: (_names: readonly string[]): void => {},
  /** How often new glyphs have arrived. */
  arrivals: 0,
};

/** Languages that share characters draw them differently: theirs come first. */
export function preferFonts(names: readonly string[]): void {
  fonts.families = [...new Set([...names, ...FAMILIES])];
  fonts.open(names);
  fontsArrived();
}

interface LiveText {
  redraw(): void;
}

/** The texts on screen. They draw again when a font arrives or the screen grows. */
export const liveTexts = new Set<LiveText>();

export function fontsArrived(): void {
  fonts.arrivals++;
  widths.clear();
  redrawTexts();
}

export function redrawTexts(): void {
  for (const text of liveTexts) text.redraw();
}

/**
 * `own` comes before the fonts that every text has. The last name exists nowhere: it makes the renderer take a text
 * for a new one after glyphs have arrived.
 */
export function familyNames(own = ''): string[] {
  return [own, ...fonts.families, `arrival${fonts.arrivals}`].filter(Boolean);
}

export function fontOf({ size, bold, italic, family }: { size: number; bold: boolean; italic: boolean; family: string }): string {
  const names = familyNames(family).map((name) => `"${name}"`).join();
  return `${italic ? 'italic ' : ''}${bold ? 'bold' : 'normal'} ${size}px ${names.replace('"sans-serif"', 'sans-serif')}`;
}

let pen: ICanvasRenderingContext2D | null = null;
let penFont = '';
const widths = new Map<string, Map<string, number>>();

/** Width of one line. Short pieces are remembered, since texts are wrapped piece by piece. */
export function measure(text: string, font: string): number {
  let known = widths.get(font);
  if (!known) widths.set(font, known = new Map());
  const width = known.get(text);
  if (width !== undefined) return width;
  pen ??= DOMAdapter.get().createCanvas(1, 1).getContext('2d')!;
  if (font !== penFont) pen.font = penFont = font;
  const measured = pen.measureText(text).width;
  if (text.length <= 2) known.set(text, measured);
  return measured;
}
