import { BUTTON_OUTLINE } from '#content/parts/palette';
import { IconWithNum } from '#parts/IconWithNum';
import { Surface } from '#parts/Picture';
import { Caption } from '#parts/Text';
import type { NodeProperties } from '#prefab/vocabulary';

/** Buys a try at a machine; the price stands below the words. `cost`: what the screen calls it. */
export function DrawButton({ name, text, color, size, cost, ...place }: NodeProperties & { text: string; color: string; size: number; cost: string }) {
  const { width = 0, height = 0 } = place;
  return (
    <node name={name} {...place} GameButton={{ ClickSound: 'UI_Click1' }}>
      <Surface piece={`btn_${color}`} width={width} height={height} />
      <Caption text={text} size={size} outline={5} outlineColor={BUTTON_OUTLINE} y={20} width={width - 30} height={58} />
      <IconWithNum name={cost} size={46} y={-26} />
    </node>
  );
}
