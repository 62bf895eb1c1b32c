/*
 * A ground, a grey hint and the typed text lie on one spot, under a node that carries `TextInput`.
 */
import { SOFT_INK } from '#content/parts/palette';
import { Surface } from '#parts/Picture';
import { Text } from '#parts/Text';
import type { NodeProperties } from '#prefab/vocabulary';

/** A field to type into. */
export function Input({
  placeholder = '',
  size = 26,
  password = false,
  maxLength = 0,
  width = 420,
  height = 64,
  ...place
}: NodeProperties & {
  placeholder?: string;
  size?: number;
  password?: boolean;
  maxLength?: number;
}) {
  // `x` counts from the centre: at width 420 the text starts at -188 and, 376 wide, ends at 188,
  // 22 inside either rim.
  const text = { x: 22 - width / 2, width: width - 44, height: height - 16, size, align: 'left' } as const;
  return (
    <node width={width} height={height} {...place} TextInput={{ password, maxLength }}>
      <Surface piece="input" width={width} height={height} />
      <Text name="placeholder" text={placeholder} color={SOFT_INK} bold={false} {...text} />
      <Text name="text" {...text} />
    </node>
  );
}
