import { familyNames, fontOf, fonts } from '#engine/text/fonts';
import { CanvasTextMetrics, Color, TextStyle } from 'pixi.js';

/** How a text is drawn. */
export interface TextLook {
  size: number;
  /** Name of a font that comes before those that every text has. */
  family: string;
  color: string;
  bold: boolean;
  italic: boolean;
  lineHeight: number;
  align: 'left' | 'center' | 'right';
  outlineColor: string;
  /** How far the outline stands out. */
  outlineWidth: number;
  shadow: TextShadow | null;
}

export interface TextShadow {
  color: string;
  x: number;
  y: number;
  blur: number;
}

const styles = new Map<string, TextStyle>();
let arrivals = 0;

/** Texts that look alike share their style. */
export function styleOf(look: TextLook): TextStyle {
  if (arrivals !== fonts.arrivals) {
    arrivals = fonts.arrivals;
    styles.clear();
  }
  const key = JSON.stringify(look);
  let style = styles.get(key);
  if (!style) styles.set(key, style = makeStyle(look));
  return style;
}

function makeStyle(look: TextLook): TextStyle {
  const { size, family, color, bold, italic, lineHeight, align, outlineColor, outlineWidth, shadow } = look;
  const reach = shadow ? Math.hypot(shadow.x, shadow.y) : 0;
  return new TextStyle({
    fontFamily: familyNames(family),
    fontSize: size,
    fontWeight: bold ? 'bold' : 'normal',
    fontStyle: italic ? 'italic' : 'normal',
    fill: color,
    lineHeight,
    align,
    // Outline and shadow reach beyond what the renderer measures.
    padding: Math.ceil(outlineWidth + reach + (shadow?.blur ?? 0)),
    ...(outlineWidth > 0 && { stroke: { color: outlineColor, width: outlineWidth * 2, join: 'round' } }),
    ...(shadow && {
      dropShadow: { color: shadow.color, alpha: new Color(shadow.color).alpha, blur: shadow.blur, distance: reach, angle: Math.atan2(-shadow.y, shadow.x) },
    }),
  });
}

/** From the upper edge of a line to the foot of its letters. */
export function baseline(look: TextLook): number {
  const { ascent, fontSize } = CanvasTextMetrics.measureFont(fontOf(look));
  return ascent + Math.max(0, look.lineHeight - fontSize) / 2;
}
