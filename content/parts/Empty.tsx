import { SOFT_INK } from '#content/parts/palette';
import { SmallButton } from '#parts/Button';
import { Picture } from '#parts/Picture';
import { Text } from '#parts/Text';
import type { NodeProperties } from '#prefab/vocabulary';

/** Where there is nothing yet: what is missing, why, and the way to it. The screen listens to `btn_empty`. */
export function Empty({ name = 'emptyTip', text, picture = 'shuzhi/item_paw-prints', button, color = SOFT_INK, ...place }: NodeProperties & {
  text: string; picture?: string; button?: string; color?: string;
}) {
  return (
    <node name={name} {...place}>
      <Picture source={picture} width={110} height={110} y={button ? 100 : 60} opacity={200} />
      <Text text={text} color={color} size={24} y={button ? 4 : -36} width={400} height={70} />
      {button !== undefined && <SmallButton name="btn_empty" text={button} width={180} y={-76} />}
    </node>
  );
}
