import { SOFT_INK } from '#content/parts/palette';
import { Picture, Surface } from '#parts/Picture';
import { PlayerHead } from '#parts/PlayerHead';
import { Text } from '#parts/Text';
import type { Children, NodeProperties } from '#prefab/vocabulary';

/** How the screen calls the parts of a row. */
interface Names {
  ground?: string;
  /** The number of the place, and the medal of the first three. Without them the row has no places. */
  place?: string;
  medal?: string;
  head?: string;
  name?: string;
}

/** A line below the name: a picture and what the screen writes. */
export interface Value {
  name: string;
  icon?: string;
  text?: string;
}

const HEIGHT = 108;

/** A player in a list: place, head, name, up to two values, and at the right whatever one does with him. `own`: in the colours of the player's own row. */
export function PlayerRow({ names = {}, values = [], own = false, presence = false, room = 140, children, width = 586, ...place }: NodeProperties & {
  names?: Names;
  values?: readonly Value[];
  own?: boolean;
  presence?: boolean;
  /** Width that the children take at the right. */
  room?: number;
  children?: Children;
}) {
  const left = -width / 2;
  const ranked = names.place !== undefined;
  const head = left + (ranked ? 124 : 58);
  const text = head + 56;
  const free = width / 2 - room - text - 8;
  const step = free / Math.max(1, values.length);
  return (
    <node width={width} height={HEIGHT} {...place}>
      <Surface name={names.ground ?? 'img_ground'} piece={own ? 'card_own' : 'card'} width={width} height={HEIGHT} />
      {ranked && <Text name={names.place} size={30} color={SOFT_INK} x={left + 42} width={68} height={44} />}
      {names.medal !== undefined && <Picture name={names.medal} width={68} height={68} x={left + 42} />}
      <PlayerHead name={names.head} presence={presence} scale={0.92} x={head} />
      <Text name={names.name ?? 'lb_name'} size={26} align="left" x={text} y={values.length ? 22 : 0} width={free} height={36} />
      {values.map(({ name, icon, text: words }, i) => (
        <node x={text + i * step} y={-22}>
          {icon !== undefined && <Picture source={icon} width={32} height={32} x={15} />}
          <Text
            name={name}
            text={words}
            size={23}
            color={SOFT_INK}
            align="left"
            x={icon === undefined ? 0 : 36}
            width={step - (icon === undefined ? 6 : 42)}
            height={32}
          />
        </node>
      ))}
      {children}
    </node>
  );
}
