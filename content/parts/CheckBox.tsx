import { INK, KIT } from '#content/parts/palette';
import { Picture } from '#parts/Picture';
import { Text } from '#parts/Text';
import type { ComponentProperties, NodeProperties } from '#prefab/vocabulary';

/** A box to tick, with what it means beside it; the text belongs to what can be tapped. */
export function CheckBox({ text, size = 22, width = 56 + text.length * size, color = INK, ...place }: NodeProperties & ComponentProperties & {
  text: string;
  size?: number;
  color?: string;
}) {
  return (
    <node width={width} height={48} {...place} Toggle={{}}>
      <Picture name="off" source={`${KIT}/check_off`} x={24 - width / 2} />
      <Picture name="on" source={`${KIT}/check_on`} x={24 - width / 2} />
      <Text text={text} x={56 - width / 2} size={size} color={color} align="left" />
    </node>
  );
}
