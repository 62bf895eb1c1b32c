/*
 * Shows a level-up: the animation plays behind a large number and a line of tips, both without
 * text at first.
 */
import { Caption } from '#parts/Text';

export default (
  <node name="ActView123UpLevelView" width={720} height={500}>
    <node name="spine" GameSpine={{ source: 'activity/new_ui/123/spine/ui_shengjila/ui_shengjila' }} />
    <Caption name="num" size={120} outline={10} color="#FFE27A" width={300} height={150} />
    <Caption name="tips" size={34} outline={5} y={-110} width={560} height={52} />
  </node>
);
