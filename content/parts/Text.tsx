import { INK, OUTLINE } from '#content/parts/palette';
import type { NodeProperties } from '#prefab/vocabulary';

export type TextProperties = NodeProperties & {
  text?: string;
  size?: number;
  color?: string;
  align?: 'left' | 'center' | 'right';
  bold?: boolean;
  /** How far the dark outline stands out: 0 for text on bright ground. */
  outline?: number;
  outlineColor?: string;
};

/** A text. With a width its lines break there, with a height too it shrinks to fit; else the node takes its size. */
export function Text({
  text = '',
  size = 24,
  color = INK,
  align = 'center',
  bold = true,
  outline = 0,
  outlineColor = OUTLINE,
  ...place
}: TextProperties) {
  const anchorX = { left: 0, center: 0.5, right: 1 }[align];
  return (
    <node
      anchorX={anchorX}
      {...place}
      GameLabel={{ string: text, fontSize: size, color, align, bold, outlineWidth: outline, outlineColor }}
    />
  );
}

/** White with a dark outline, as on buttons and over pictures. */
export function Caption({ size = 24, color = '#FFFFFF', outline = Math.max(2, Math.round(size / 13)), ...more }: TextProperties) {
  return <Text size={size} color={color} outline={outline} {...more} />;
}
