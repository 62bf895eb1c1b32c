import { Picture } from '#parts/Picture';
import { Caption } from '#parts/Text';

/** Who uses which skill. The hero looks out over the ribbon; below it and at the player's plate he is cut off. Long names take two lines. */
export default (
  <node name="yell_skill">
    <Picture name="img_ribbon" source="battleSkillRes/new_ui/yell_ribbon" width={500} height={92} />
    <node name="gp_shell" width={210} height={140} x={-150} y={24} Mask={{}}>
      <node name="role" y={-164} scale={1.5} GameSpine={{}} />
    </node>
    <node name="skill_icon" width={66} height={66} x={-28} GameSprite={{}} />
    <Caption name="skill_name" size={36} outline={6} x={122} width={224} height={92} />
  </node>
);
