/*
 * Builds captioned buttons as prefab nodes: a stretched ground called `spriteBg` with a caption
 * called `label` on it. Sizes and text have defaults, and whatever else the caller gives passes
 * through `place` to the root node. The button component is written after `place`, so it wins over
 * one that the caller passes.
 */
import { BUTTON_OUTLINE } from '#content/parts/palette';
import { Picture, Surface } from '#parts/Picture';
import { Caption } from '#parts/Text';
import type { NodeProperties } from '#prefab/vocabulary';

type Color = 'yellow' | 'green' | 'blue' | 'purple' | 'red' | 'orange' | 'grey' | 'brown' | 'quiet';
type ButtonProperties = NodeProperties & { text?: string; color?: Color; size?: number };
type BigButtonProperties = ButtonProperties & { LongTouchButtonComponent?: object };

/** Large captions stand out from their button. */
const rim = (size: number): number => Math.max(2, Math.round(size / 8));

/** The button of a panel's main action. */
export function BigButton({ text = '', color = 'yellow', size = 30, width = 280, height = 80, ...place }: BigButtonProperties) {
  // `rim` makes the outline grow with the letters: size 30 gives round(3.75) = 4, and small sizes
  // never fall below 2.
  return (
    <node width={width} height={height} {...place} CommonButtonComponent={{}}>
      <Surface name="spriteBg" piece={`btn_${color}`} width={width} height={height} />
      <Caption name="label" text={text} size={size} outline={rim(size)} outlineColor={BUTTON_OUTLINE} y={3} width={width - 32} height={height - 20} />
    </node>
  );
}

/** The button of a row. */
export function SmallButton({ text = '', color = 'yellow', size = 24, width = 130, height = 64, ...place }: ButtonProperties) {
  // Below a height of 60 the ground is a `btn_small_` piece; 60 itself still takes the large one.
  // The default 64 gives `btn_yellow`, a height of 56 `btn_small_yellow`.
  return (
    <node width={width} height={height} {...place} CommonButtonComponent={{}}>
      <Surface name="spriteBg" piece={`btn_${height < 60 ? 'small_' : ''}${color}`} width={width} height={height} />
      <Caption name="label" text={text} size={size} outlineColor={BUTTON_OUTLINE} y={2} width={width - 20} height={height - 14} />
    </node>
  );
}

/** A big button with its price on the upper rim; the screen sets `cost`. */
export function CostButton({ text = '', color = 'yellow', size = 30, width = 280, height = 80, ...place }: ButtonProperties) {
  // `costNode` starts inactive. Its middle lies 2 above the upper edge: at a height of 80 that is
  // y = 42.
  return (
    <node width={width} height={height} {...place} ColorCostBtnComponent={{ notEnoughColor: '#FF9A8A' }}>
      <Surface name="spriteBg" piece={`btn_${color}`} width={width} height={height} />
      <Caption name="label" text={text} size={size} outline={rim(size)} outlineColor={BUTTON_OUTLINE} y={4} width={width - 32} height={height - 20} />
      <node name="costNode" y={height / 2 + 2} active={false}>
        <Surface name="costBg" piece="pill_brown" width={150} height={36} />
        <Picture name="costIcon" width={34} height={34} />
        <Caption name="costNum" size={22} />
      </node>
    </node>
  );
}
