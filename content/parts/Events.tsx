/*
 * Holds the parts around an event's board: two buttons that show a price, a tile, a help button
 * and a strip of paper with two texts. The price buttons share the names `spriteBg`, `label`,
 * `costNode`, `costIcon` and `costNum` and differ in where the price stands. Unlike the `costNode`
 * of `CostButton`, theirs is active from the start.
 */
import { BUTTON_OUTLINE, INK, KIT, SOFT_INK } from '#content/parts/palette';
import { Picture, Surface } from '#parts/Picture';
import { Caption, Text } from '#parts/Text';
import type { Children, NodeProperties } from '#prefab/vocabulary';

/** Plays a round of an event; what it costs stands beside the words. The screen sets `cost`. */
export function PlayButton(
  { text, color = 'yellow', size = 40, width = 330, height = 108, ...place }: NodeProperties & { text: string; color?: string; size?: number },
) {
  // Words and price are placed by shares of the half width, so they move with it. At 330 the half
  // is 165: the words centre on -56 and are 191 wide, ending near 40, and the price centres on
  // 102.
  const half = width / 2;
  return (
    <node width={width} height={height} {...place} ColorCostBtnComponent={{ notEnoughColor: '#FFB0A0', fixStyle: true }}>
      <Surface name="spriteBg" piece={`btn_${color}`} width={width} height={height} />
      <Caption name="label" text={text} size={size} outline={5} outlineColor={BUTTON_OUTLINE} x={-half * 0.34} y={4} width={width * 0.58} height={60} />
      <node name="costNode" x={half * 0.62} y={4}>
        <Picture name="costIcon" width={50} height={50} />
        <Caption name="costNum" size={30} outline={4} />
      </node>
    </node>
  );
}

/** The same with the price below the words. */
export function PriceButton(
  { text, color = 'yellow', size = 35, width = 324, height = 104, ...place }: NodeProperties & { text: string; color?: string; size?: number },
) {
  // Here the width changes only ground and caption; the price stays on the middle axis. Icon and
  // number share the group's origin, so this markup sets no distance between them.
  return (
    <node width={width} height={height} {...place} ColorCostBtnComponent={{ notEnoughColor: '#FFB0A0', fixStyle: true, offsetX: 22 }}>
      <Surface name="spriteBg" piece={`btn_${color}`} width={width} height={height} />
      <Caption name="label" text={text} size={size} outline={5} outlineColor={BUTTON_OUTLINE} y={20} width={width - 30} height={54} />
      <node name="costNode" y={-23}>
        <Picture name="costIcon" width={42} height={42} />
        <Caption name="costNum" size={28} outline={4} />
      </node>
    </node>
  );
}

/** A tile with a thing and its name, at the edge of a board. */
export function SideTile({ icon, text, ...place }: NodeProperties & { icon: string; text: string }) {
  // `icon` is only the end of a `shuzhi/item_` path. The caption is 100 wide on a tile of 88, so
  // long words may stand out 6 on either side.
  return (
    <node width={88} height={96} {...place} GameButton={{ ClickSound: 'UI_Click1' }}>
      <Surface piece="tile" width={88} height={94} />
      <Picture source={`shuzhi/item_${icon}`} width={56} height={56} y={12} />
      <Caption text={text} size={23} outline={4} y={-30} width={100} height={48} />
    </node>
  );
}

/**
 * The node is larger than its picture, which leaves 8 more to tap on each side.
 */
export const HelpButton = ({ name = 'btn_help', ...place }: NodeProperties) => (
  <node name={name} width={80} height={80} {...place} GameButton={{ ClickSound: 'UI_Click1' }}>
    <Picture source={`${KIT}/help`} width={64} height={64} />
  </node>
);

/** A strip of the panel's paper with a name and, below it, a smaller line. */
export function NamedStrip(
  { name, caption, width = 672, height = 92, children, ...place }: NodeProperties & { name: string; caption: string; children?: Children },
) {
  // `name` and `caption` name the two texts, not the strip, which stays nameless. At a width of
  // 672 the texts run from -316 to -184; children should keep to the right of that.
  return (
    <Surface piece="card" width={width} height={height} {...place}>
      <Text name={name} size={28} color={INK} align="left" x={20 - width / 2} y={18} width={132} height={38} />
      <Text name={caption} size={23} color={SOFT_INK} align="left" x={20 - width / 2} y={-18} width={132} height={32} />
      {children}
    </Surface>
  );
}
