import { Surface } from '#parts/Picture';
import { Caption, Text } from '#parts/Text';
import type { NodeProperties } from '#prefab/vocabulary';

const SIZE = 62;
/** Its ground is light in every theme. */
const NUMBER = '#5F3C1E';

/** Buttons that add and take away, around the number. A long touch goes on by itself. */
export function NumberChooser({ name = 'optGroup', ...place }: NodeProperties) {
  return (
    <node name={name} width={560} height={SIZE} {...place} MultOptGroup={{}}>
      <Step name="reduce10" text="-10" x={-220} />
      <Step name="reduce1" text="-1" x={-148} />
      <Surface piece="input" width={130} height={54} x={-44}>
        <Text name="useNum" text="1" size={28} color={NUMBER} width={116} height={44} />
      </Surface>
      <Step name="add1" text="+1" x={60} />
      <Step name="add10" text="+10" x={132} />
      <Step name="addMax" text="最大" x={220} width={92} />
    </node>
  );
}

function Step({ text, width = SIZE, ...place }: NodeProperties & { text: string }) {
  return (
    <node width={width} height={SIZE} {...place} GameButton={{}} LongTouchButtonComponent={{}}>
      <Surface piece="btn_small_yellow" width={width} height={SIZE} />
      <Caption text={text} size={22} y={2} />
    </node>
  );
}
