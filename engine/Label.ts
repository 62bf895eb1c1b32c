import type { Font } from '#engine/assets/Font';
import { Component } from '#engine/Component';
import { screen } from '#engine/screen';
import { shown } from '#engine/shown';
import { fontOf, liveTexts, measure } from '#engine/text/fonts';
import { styleOf, type TextLook, type TextShadow } from '#engine/text/look';
import { wrap } from '#engine/text/wrap';
import { component } from '#prefab/instantiate';
import { Text } from 'pixi.js';

declare module '#prefab/vocabulary' {
  interface PrefabComponents {
    Label: Label;
  }
}

/** A text stays readable: it keeps so much of its size, and then ends in "…". */
const SMALLEST_PART = 0.8;
/** A number with its unit: what is left out makes another one of it, so it becomes as small as it must. */
const NUMBER = /^(?=.*\d)(?:\P{L}*\p{L}){0,3}\P{L}*$/u;

type Lines = { size: number; lines: string[]; width: number };

/** Shows a text in the node's rectangle. */
@component
export class Label extends Component {
  @shown accessor string = '';
  @shown accessor fontSize = 24;
  @shown accessor color = '#ffffff';
  @shown accessor bold = true;
  @shown accessor italic = false;
  @shown accessor align: 'left' | 'center' | 'right' = 'center';
  @shown accessor verticalAlign: 'top' | 'center' | 'bottom' = 'center';
  /** Comes before the fonts that every text has. */
  @shown accessor font: Font | null = null;
  /** For one unit of the font size. */
  @shown accessor lineSpacing = 1.25;
  @shown accessor outlineColor = '#3B2314';
  @shown accessor outlineWidth = 0;
  @shown accessor shadow: TextShadow | null = null;
  /**
   * 'none': the node takes the size of the text. 'resize': lines break at the node's width, its height follows.
   * 'shrink': the text becomes smaller to fit. Where nothing is said, it depends on the size that the node has.
   */
  overflow?: 'none' | 'resize' | 'shrink';
  #text: Text | null = null;

  protected override onLoad(): void {
    this.overflow ??= this.node.width ? (this.node.height ? 'shrink' : 'resize') : 'none';
    this.node.on('size-changed', this.redraw, this);
    this.node.on('anchor-changed', this.redraw, this);
  }

  protected override onEnable(): void {
    liveTexts.add(this);
    this.redraw();
  }

  protected override onDisable(): void {
    liveTexts.delete(this);
    if (this.#text) this.#text.visible = false;
  }

  protected override onDestroy(): void {
    this.#text?.destroy();
  }

  redraw(): void {
    if (!this.overflow) return;
    const { size, lines, width } = this.#layOut();
    const lineHeight = size * this.lineSpacing;
    const height = lines.length * lineHeight;
    if (this.overflow === 'none') this.node.setSize(width, height);
    else if (this.overflow === 'resize') this.node.height = height;
    if (!this.enabled || !this.node.activeInTree) return;
    this.#text ??= this.#makeText();
    const text = this.#text;
    const style = styleOf(this.#look(size, lineHeight));
    text.visible = true;
    if (text.style !== style) text.style = style;
    text.resolution = screen.pixelsPerUnit;
    text.text = lines.join('\n');
    text.position.set(this.#left(width) - this.outlineWidth, this.#top(height) - this.outlineWidth);
  }

  /** The largest size that fits, with its lines. */
  #layOut(): Lines {
    const { width, height } = this.node;
    const whole = this.#linesAt(this.fontSize);
    if (this.overflow !== 'shrink') return whole;
    const smallest = NUMBER.test(this.string) ? 1 : Math.ceil(this.fontSize * SMALLEST_PART);
    // Where there is room for one line only, it stays in one.
    const wraps = height >= 2 * smallest * this.lineSpacing;
    const fits = ({ size, lines, width: used }: Lines): boolean =>
      used <= width + 0.5 && (lines.length === 1 || lines.length * size * this.lineSpacing <= height + 0.5);
    let found = whole;
    for (let size = this.fontSize; !fits(found) && size > smallest; found = this.#linesAt(size, wraps)) size--;
    return fits(found) ? found : this.#cut(found);
  }

  /** As many lines as there is room for; the last one says that it goes on. */
  #cut({ size, lines }: Lines): Lines {
    const { width, height } = this.node;
    const widthOf = this.#measureAt(size);
    const shown = lines.slice(0, Math.max(1, Math.floor((height + 0.5) / (size * this.lineSpacing))));
    const last = [...shown.pop()!];
    while (last.length && widthOf(`${last.join('')}…`) > width + 0.5) last.pop();
    shown.push(`${last.join('').trimEnd()}…`);
    return { size, lines: shown, width: Math.max(...shown.map(widthOf)) };
  }

  #linesAt(size: number, wraps = this.overflow !== 'none'): Lines {
    const widthOf = this.#measureAt(size);
    const text = String(this.string);
    // To measure is what takes long, and most texts are one line that fits.
    if (!text.includes('\n')) {
      const width = widthOf(text);
      if (!wraps || width <= this.node.width) return { size, lines: [text], width };
    }
    const lines = wraps ? wrap(text, this.node.width, widthOf) : text.split('\n');
    return { size, lines, width: Math.max(...lines.map(widthOf)) };
  }

  #measureAt(size: number): (line: string) => number {
    const font = fontOf({ size, bold: this.bold, italic: this.italic, family: this.#family });
    return (line) => measure(line, font);
  }

  #look(size: number, lineHeight: number): TextLook {
    const { color, bold, italic, align, outlineColor, outlineWidth, shadow } = this;
    return { size, family: this.#family, lineHeight, color, bold, italic, align, outlineColor, outlineWidth, shadow };
  }

  get #family(): string {
    return this.font?.family ?? '';
  }

  #left(width: number): number {
    const { left, right } = this.node;
    if (this.align === 'left') return left;
    return this.align === 'right' ? right - width : (left + right - width) / 2;
  }

  #top(height: number): number {
    const { top, bottom } = this.node;
    if (this.verticalAlign === 'top') return -top;
    return this.verticalAlign === 'bottom' ? -bottom - height : -(top + bottom + height) / 2;
  }

  #makeText(): Text {
    const text = new Text({ roundPixels: true });
    this.node.addPicture(text);
    return text;
  }
}
