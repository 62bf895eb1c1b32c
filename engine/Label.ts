import { Text } from 'pixi.js';
import type { Font } from '#engine/assets/Font';
import { Component } from '#engine/Component';
import { screen } from '#engine/screen';
import { shown } from '#engine/shown';
import { fontOf, liveTexts, measure } from '#engine/text/fonts';
import { styleOf, type TextLook, type TextShadow } from '#engine/text/look';
import { wrap } from '#engine/text/wrap';
import { component } from '#prefab/instantiate';

declare module '#prefab/vocabulary' {
  interface PrefabComponents {
    Label: Label;
  }
}

const SMALLEST = 8;
/** Where there is room for one line only, a text stays in one as long as it keeps this part of its size. */
const SMALLEST_PART = 0.6;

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
   * 'shrink': the text becomes smaller until it fits. Where nothing is said, it depends on the size that the node has.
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
  #layOut(): { size: number; lines: string[]; width: number } {
    const { width, height } = this.node;
    const whole = this.#linesAt(this.fontSize);
    if (this.overflow !== 'shrink') return whole;
    const fits = ({ size, lines, width: used }: typeof whole): boolean =>
      used <= width + 0.5 && (lines.length === 1 || lines.length * size * this.lineSpacing <= height + 0.5);
    if (fits(whole)) return whole;
    const line = height < 2 * this.fontSize * this.lineSpacing ? this.#linesAt(this.fontSize, false) : null;
    const sizeOfLine = line ? Math.floor((this.fontSize * width) / line.width) : 0;
    if (sizeOfLine >= this.fontSize * SMALLEST_PART) return this.#linesAt(sizeOfLine, false);
    let [small, large] = [SMALLEST, this.fontSize];
    while (large - small > 1) {
      const size = Math.floor((small + large) / 2);
      if (fits(this.#linesAt(size))) small = size;
      else large = size;
    }
    return this.#linesAt(small);
  }

  #linesAt(size: number, wraps = this.overflow !== 'none'): { size: number; lines: string[]; width: number } {
    const font = fontOf({ size, bold: this.bold, italic: this.italic, family: this.#family });
    const widthOf = (line: string): number => measure(line, font);
    const text = String(this.string);
    // To measure is what takes long, and most texts are one line that fits.
    if (!text.includes('\n')) {
      const width = widthOf(text);
      if (!wraps || width <= this.node.width) return { size, lines: [text], width };
    }
    const lines = wraps ? wrap(text, this.node.width, widthOf) : text.split('\n');
    return { size, lines, width: Math.max(...lines.map(widthOf)) };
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
