import { KIT } from '#content/parts/palette';
import { BigButton } from '#parts/Button';
import { Picture, Surface } from '#parts/Picture';
import { Caption, Text } from '#parts/Text';
import type { Children, NodeProperties, PrefabNode } from '#prefab/vocabulary';

/** What the stalls that stop at the screen have in common: a lit place, their name over it, goods that lie in things, and a price. */

/** The root of an offer: it fills the screen, so that nothing has to stand in a panel. */
export const Stall = ({ name, light, children }: { name: string; light: string; children?: Children }): PrefabNode => (
  <node name={name} width={720} height={1280}>
    <Picture name="light" source={light} width={720} height={1600} />
    {children}
  </node>
);

/** Large letters over a stall. */
export const StallName = ({ outlineColor = '#8A0F44', size = 72, ...more }: NodeProperties & { text?: string; size?: number; outlineColor?: string }) => (
  <Caption size={size} outline={9} color="#FFE27A" outlineColor={outlineColor} width={520} height={110} {...more} />
);

/** Goods of an offer: `children` lie behind their picture, name and number where `label` says. */
export function Thing(
  { width, height, icon = 96, iconY = 0, grounds = '', groundCount = 3, label, labelWidth = 180, plain = false, ink = plain ? '#FFFFFF' : '#5A3413', children }:
    {
      width: number;
      height: number;
      icon?: number;
      iconY?: number;
      grounds?: string;
      groundCount?: number;
      ink?: string;
      label: { x?: number; y: number };
      labelWidth?: number;
      plain?: boolean;
      children?: Children;
    },
) {
  const side = labelWidth * 0.62;
  return (
    <node width={width} height={height} OfferThing={{ touchEnable: true, isShowNameLabel: true, grounds, groundCount, ink }}>
      {children}
      <Picture name="ground" />
      <node y={iconY} scale={icon / 130}>
        <Picture name="icon" width={130} height={130} />
      </node>
      <node name="caption" {...label}>
        {plain
          ? <Caption name="itemName" size={22} outline={3} y={14} width={labelWidth} height={30} />
          : <Text name="itemName" size={24} align="right" x={labelWidth * 0.1} width={side} height={34} color="#FFFFFF" />}
        {plain
          ? <Caption name="num" size={26} outline={4} color="#FFE27A" y={-16} width={labelWidth} height={34} />
          : <Text name="num" size={24} color="#B32420" align="left" x={labelWidth * 0.14} width={labelWidth * 0.4} height={34} />}
      </node>
    </node>
  );
}

/** What it costs elsewhere, struck out. */
export const Struck = (
  { name, line = 'img_line', size = 28, color = '#FFE9C8', outline = 3, ...place }: NodeProperties & {
    line?: string;
    size?: number;
    color?: string;
    outline?: number;
  },
) => (
  <node {...place}>
    <Caption name={name} size={size} outline={outline} color={color} width={190} height={42} />
    <node name={line} width={120} height={5} angle={-3} GameSprite={{ source: `${KIT}/bar_red`, type: 'sliced' }} />
  </node>
);

/** The price is the button. */
export const PriceButton = (place: NodeProperties) => <BigButton size={44} width={320} height={100} {...place} />;

/** A board beside the stall: how long it stays. */
export const StayBoard = ({ name, ...place }: NodeProperties) => (
  <node {...place}>
    <Picture source="activity/new_ui/offer/board" width={190} height={150} />
    <Text text="剩余时间" size={22} color="#CFEFE2" y={32} width={130} height={30} />
    <Text name={name} size={25} color="#FFE98A" y={-2} width={132} height={36} />
  </node>
);

/** The same in a line of its own. */
export const StayPill = ({ name, text, ...place }: NodeProperties & { text: string }) => (
  <node {...place}>
    <Surface piece="pill_dark" width={350} height={46} />
    <Text text={text} size={23} color="#FFE9C8" align="right" x={-16} width={146} height={34} />
    <Text name={name} size={25} color="#FFE27A" align="left" x={0} width={160} height={36} />
  </node>
);
