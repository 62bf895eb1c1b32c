import { Picture, Surface } from '#parts/Picture';
import { Text } from '#parts/Text';

/** Below a tower: how many stand there; a yellow one with a paw is the player's own. */
export default (
  <node width={110} height={80} GameButton={{ ClickSound: 'UI_Click1' }}>
    <node name="num_node">
      <Surface piece="btn_small_brown" width={98} height={48} />
      <Surface piece="card" width={92} height={42} y={2} />
      <node name="my_icon" opacity={0}>
        <Surface piece="btn_small_yellow" width={98} height={48} />
        <Picture source="shuzhi/item_dog-face" width={46} height={46} x={-46} y={10} />
      </node>
      <Text name="num_lb" size={26} color="#5A3413" y={2} width={84} height={36} />
    </node>
  </node>
);
