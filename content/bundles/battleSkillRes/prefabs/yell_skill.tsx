import { Surface } from '#parts/Picture';
import { Caption } from '#parts/Text';

/** Who uses which skill: a ribbon that begins behind the hero's head and fades out where it points. */
export default (
  <node name="yell_skill">
    <Surface name="img_ribbon" piece="title" width={430} height={88} />
    <node name="gp_shell" x={-132} y={-96}>
      <node name="role" GameSpine={{}} />
    </node>
    <node name="skill_icon" width={66} height={66} x={-46} GameSprite={{}} />
    <Caption name="skill_name" size={50} outline={6} x={94} width={200} height={70} />
  </node>
);
