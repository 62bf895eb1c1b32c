import { KIT } from '#content/parts/palette';
import { Picture, Surface } from '#parts/Picture';
import { Caption } from '#parts/Text';
import type { Children, NodeProperties } from '#prefab/vocabulary';

/** Tells that something waits here. */
export function RedDot({ name = 'red_dot', ...place }: NodeProperties) {
  return <Picture name={name} source={`${KIT}/red_dot`} {...place} />;
}

/** A bar that fills; the screen sets its values. `dark`: on a dark ground. */
export function Bar({ color = 'yellow', width = 300, height = 16, part = 1, dark = false, ...place }: NodeProperties & {
  color?: string;
  dark?: boolean;
  part?: number;
}) {
  const ground = { source: `${KIT}/bar_${dark ? 'dark' : 'back'}`, type: 'sliced' } as const;
  return (
    <node width={width} height={height} {...place} GameSprite={ground} commonProgressBar={{ curValue: part }}>
      <Surface name="bar" piece={`bar_${color}`} anchorX={0} x={-width / 2} height={height} />
    </node>
  );
}

/** The ground of a row in a list. */
export function Card({ piece = 'card', children, ...place }: NodeProperties & { piece?: string; children?: Children }) {
  return (
    <Surface piece={piece} width={586} height={114} {...place}>
      {children}
    </Surface>
  );
}

/** A round-cornered tile with a picture and a caption: the entrances on the home screen. */
export function IconTile({ icon, text, dot = false, ...place }: NodeProperties & { icon: string; text: string; dot?: boolean }) {
  return (
    <node width={72} height={90} {...place} GameButton={{ ClickSound: 'UI_Click1' }}>
      <Surface name="img_ground" piece="tile" width={72} height={78} y={6} />
      <Picture name="img_icon" source={icon} width={48} height={48} y={10} />
      <Caption name="label" text={text} size={22} outline={3} y={-36} width={100} height={46} />
      {dot && <RedDot x={30} y={40} />}
    </node>
  );
}
