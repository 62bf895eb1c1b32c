/*
 * Lays out the lightning button: a bolt with a number at its lower right.
 */
import { Picture } from '#parts/Picture';
import { Caption } from '#parts/Text';

export default (
  <node width={100} height={100} GameButton={{ ClickSound: 'UI_Click1' }}>
    <Picture source="guild_war/new_ui/field/bolt" />
    <Caption name="lighting_num_lb" size={28} x={22} y={-28} />
  </node>
);
