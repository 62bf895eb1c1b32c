/*
 * Turns a string with markup into drawn lines, and finds the link under a touch. `redraw` parses
 * the string, breaks it into lines, gives the node their size and then draws; that order matters,
 * since drawing starts from the node's edges. Each drawing fills the list of link rectangles anew,
 * and the touch handlers search that list. Text is drawn here with reused `Text` objects, whereas
 * images are only placed and handed to the subclass.
 */
import type { Font } from '#engine/assets/Font';
import { Component } from '#engine/Component';
import type { Point } from '#engine/Node';
import { screen } from '#engine/screen';
import { shown } from '#engine/shown';
import { flow, type Line, type Run, type Segment } from '#engine/text/flow';
import { fontOf, liveTexts, measure } from '#engine/text/fonts';
import { baseline, styleOf, type TextLook, type TextShadow } from '#engine/text/look';
import { parseMarkup, type ImageRun } from '#engine/text/markup';
import { TouchType, type Touch } from '#engine/Touches';
import { Graphics, Text } from 'pixi.js';

export interface PlacedImage {
  path: string;
  /** The middle, in the node's own space. */
  x: number;
  y: number;
  width: number;
  height: number;
}

const LINE_SPACING = 1.25;

/**
 * Shows a text with markup (`parseMarkup` tells which). Its node takes the size of the text.
 * A tapped link raises "link" on the node: (touch, handler, param). "drawn" says that its lines may have other widths
 * now, also because glyphs have arrived.
 */
export abstract class RichText extends Component {
  @shown accessor string = '';
  @shown accessor fontSize = 24;
  @shown accessor color = '#ffffff';
  @shown accessor bold = false;
  @shown accessor font: Font | null = null;
  @shown accessor outlineColor = '#3B2314';
  @shown accessor outlineWidth = 0;
  @shown accessor shadow: TextShadow | null = null;
  /** Lines break here; 0 for the width that the node has in its prefab, if any. */
  @shown accessor maxWidth = 0;
  @shown accessor horizontalAlign: 'left' | 'center' | 'right' = 'left';
  #lines: Line[] = [];
  #texts: Text[] = [];
  #underlines: Graphics | null = null;
  /**
   * One rectangle per linked segment, in the node's own space; `x` and `y` are its lower left
   * corner.
   */
  #links: { x: number; y: number; width: number; height: number; handler: string; param: string }[] = [];

  /** What stands beside each other in one look, from the first line to the last. */
  get segments(): readonly Segment[] {
    return this.#lines.flatMap((line) => line.segments);
  }

  /**
   * Called at each drawing with the whole list, also when it is empty, so images from the drawing
   * before must be replaced and not added to.
   */
  protected abstract showImages(images: PlacedImage[]): void;

  protected override onLoad(): void {
    // This must read the width before the first `redraw`, which overwrites it with the width of
    // the text.
    this.maxWidth ||= this.node.width;
    this.node.on('anchor-changed', this.redraw, this);
    this.node.on(TouchType.Start, this.#press, this);
    this.node.on(TouchType.End, this.#tap, this);
  }

  protected override onEnable(): void {
    liveTexts.add(this);
    this.redraw();
  }

  protected override onDisable(): void {
    liveTexts.delete(this);
  }

  /** While the node is hidden nothing is drawn; that is done when it appears. */
  redraw(): void {
    if (!this.enabled || !this.node.activeInTree) return;
    this.#lines = flow(parseMarkup(this.string), this.maxWidth, (text, run) => this.#widthOf(text, run));
    const heights = this.#lines.map((line) => this.#heightOf(line));
    // Without a limit the widest line decides; with one, the node keeps the full limit even if all
    // lines are shorter.
    const width = this.maxWidth || Math.max(...this.#lines.map((line) => line.width));
    this.node.setSize(width, heights.reduce((sum, height) => sum + height, 0));
    this.#draw(heights);
    this.node.emit('drawn');
  }

  #draw(heights: number[]): void {
    const images: PlacedImage[] = [];
    this.#links = [];
    this.#underlines?.clear();
    let drawn = 0;
    let top = this.node.top;
    this.#lines.forEach((line, index) => {
      const height = heights[index]!;
      // Images get null, so that `looks` keeps the same indices as the segments.
      const looks = line.segments.map(({ run }) => ('text' in run ? this.#look(run) : null));
      // The deepest baseline serves the whole line, so that small and large letters stand at one
      // height.
      const foot = Math.max(...looks.map((look) => (look ? baseline(look) : 0)));
      const left = this.#leftOf(line);
      line.segments.forEach((segment, place) => {
        const x = left + segment.x;
        const look = looks[place];
        const { run } = segment;
        if (look) this.#write(drawn++, segment, look, x, -top + foot);
        if ('image' in run) {
          images.push({ ...sizeOf(run, this.fontSize), path: run.image, x: x + segment.width / 2, y: top - height / 2 });
        }
        const { link } = run.span;
        if (link) this.#links.push({ x, y: top - height, width: segment.width, height, ...link });
      });
      top -= height;
    });
    // Texts left over from a longer drawing are hidden and kept for reuse.
    for (const text of this.#texts.slice(drawn)) text.visible = false;
    this.showImages(images);
  }

  /** `foot` is where the letters stand, in the space of the renderer. */
  #write(index: number, { text, run, width }: Segment, look: TextLook, x: number, foot: number): void {
    const drawn = (this.#texts[index] ??= this.#makeText());
    drawn.visible = true;
    drawn.style = styleOf(look);
    drawn.resolution = screen.pixelsPerUnit;
    drawn.text = text;
    // Shifted by the outline's width, so that the letters and not their outline begin at `x`.
    drawn.position.set(x - look.outlineWidth, foot - baseline(look) - look.outlineWidth);
    if (!run.span.underline) return;
    if (!this.#underlines) this.node.addPicture(this.#underlines = new Graphics());
    // At size 24 the stroke starts 2.88 below the foot and is about 1.7 thick; below size 14 it
    // stays at 1.
    this.#underlines.rect(x, foot + look.size * 0.12, width, Math.max(1, look.size / 14)).fill(look.color);
  }

  #makeText(): Text {
    const text = new Text({ roundPixels: true });
    this.node.addPicture(text);
    return text;
  }

  /**
   * What the span sets wins over the component's fields, even a `false` or 0. Measuring and
   * drawing both use this look, so line breaks fit what is shown.
   */
  #look({ span }: Run): TextLook {
    const size = span.size ?? this.fontSize;
    return {
      size,
      family: this.font?.family ?? '',
      color: span.color ?? this.color,
      // An outline would fill thin strokes.
      bold: span.bold ?? (this.bold || Boolean(span.outline)),
      italic: span.italic ?? false,
      lineHeight: size * LINE_SPACING,
      align: 'left',
      outlineColor: span.outline?.color ?? this.outlineColor,
      outlineWidth: span.outline?.width ?? this.outlineWidth,
      shadow: this.shadow,
    };
  }

  #widthOf(text: string, run: Run): number {
    return 'text' in run ? measure(text, fontOf(this.#look(run))) : sizeOf(run, this.fontSize).width;
  }

  #heightOf({ segments }: Line): number {
    const heights = segments.map(({ run }) => 'text' in run ? (run.span.size ?? this.fontSize) * LINE_SPACING : sizeOf(run, this.fontSize).height);
    // Only a line without segments takes the default height, 30 at font size 24. A line with just
    // size 16 text is 20 high.
    return Math.max(segments.length ? 0 : this.fontSize * LINE_SPACING, ...heights);
  }

  #leftOf({ width }: Line): number {
    const { left, right } = this.node;
    if (this.horizontalAlign === 'left') return left;
    return this.horizontalAlign === 'right' ? right - width : (left + right - width) / 2;
  }

  #linkAt(touch: Point) {
    const { x, y } = this.node.toLocal(touch);
    return this.#links.find((link) => x >= link.x && x <= link.x + link.width && y >= link.y && y <= link.y + link.height);
  }

  /** Beside the links a touch goes on to what lies below. */
  #press(touch: Touch): void {
    if (this.#linkAt(touch)) touch.keep();
  }

  #tap(touch: Touch): void {
    const link = this.#linkAt(touch);
    // Both ends of the touch must hit the same rectangle. A link broken over two lines has two, so
    // sliding from one to the other raises nothing.
    if (link && link === this.#linkAt(touch.start)) this.node.emit('link', touch, link.handler, link.param);
  }
}

function sizeOf({ width, height }: ImageRun, fontSize: number): { width: number; height: number } {
  // A missing or zero side copies the other, so a height of 40 alone gives 40 by 40; with neither,
  // the image is a square of the font size.
  return { width: width || height || fontSize, height: height || width || fontSize };
}
