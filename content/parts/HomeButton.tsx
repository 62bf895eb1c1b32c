/*
 * Builds a home screen entrance with icon, caption, countdown and notice mark, the last two
 * inactive at first.
 */
import { Picture, Surface } from '#parts/Picture';
import { Caption } from '#parts/Text';
import type { NodeProperties } from '#prefab/vocabulary';

/**
 * Side of the square button; the offsets of its parts are fixed numbers and do not follow it.
 */
const SIZE = 100;

/** An entrance on the home screen: the button gives it picture, caption and countdown. */
export function HomeButton({ name }: NodeProperties) {
  // The countdown hangs below the button, from -54 to -82 with the lower edge at -50, so
  // neighbours beneath need that room.
  return (
    <node name={name} width={SIZE} height={SIZE} CommonButtonComponent={{}} TimerComponent={{}}>
      <Picture name="icon" />
      <node name="gp_label" y={-38}>
        <Caption name="label" size={22} outline={4} width={112} height={30} />
      </node>
      <node name="timeNode" y={-68} active={false}>
        <Surface name="node_time" piece="pill_dark" width={96} height={28} />
        <Caption name="lb_time" size={22} color="#FFE27A" outline={0} width={92} height={26} />
      </node>
      <Picture name="notice_img_obj" source="hangup/new_ui/common_icon_tanhao" x={40} y={40} width={30} height={30} active={false} />
    </node>
  );
}
