import { Picture } from '#parts/Picture';
import { Caption } from '#parts/Text';

/** Lightning has struck this tower. */
export default (
  <node width={46} height={46}>
    <Picture source="guild_war/new_ui/field/struck" />
    <Caption name="num_lb" size={22} x={22} y={-14} />
  </node>
);
