/*
 * Announces a boss over a darkened battle: the figure, a plate with the name and a description,
 * framed by two warning bands. The order of siblings is the order of drawing, so the plate covers
 * the lower part of the figure and the description lies over the lower band.
 */
import { Picture } from '#parts/Picture';
import { Screen } from '#parts/Screen';
import { Caption } from '#parts/Text';

/** Warning bands over and under the boss. */
const Band = ({ name, action, y }: { name: string; action: string; y: number }) => (
  <node name={name} y={y} scale={0.86} GameSpine={{ source: `battle/new_spine/${action}/${action}` }} />
);

/**
 * A band is made of two animations at the same place, 396 above and 352 below the centre; move
 * both together. The black sheet is larger than the screen art and lets a third through (170 of
 * 255).
 */
export default (
  <Screen name="battle_boss_desc_view">
    <Picture source="battle/new_ui/black" width={1400} height={1700} opacity={170} />
    <node name="bg_img" y={20}>
      <Picture source="battle/new_ui/boss_band" width={720} height={620} />
    </node>
    <Band name="effect_1" action="ui_yujing" y={396} />
    <Band name="img_boss_1" action="ui_Bosslaixi_2" y={396} />
    <Caption name="lb_boss_xxx" text="首领来袭" size={64} color="#FFE27A" outline={10} outlineColor="#7A1028" y={396} width={560} height={90} />
    <node name="model" x={110} y={-190} scale={2.5} RoleSpine={{}} />
    <node name="bottom_img" x={-125} y={-190}>
      <Picture source="battle/new_ui/boss_name" x={-56} width={470} height={110} />
      <node name="name_gp" x={-50}>
        <Caption name="lb_boss_name" size={54} outline={8} width={400} height={76} />
      </node>
    </node>
    <Band name="effect_2" action="ui_yujing" y={-352} />
    <Band name="img_boss_2" action="ui_Bosslaixi_2" y={-352} />
    <node name="desc_gp" y={-340}>
      <Caption name="lb_boss_desc" size={28} outline={4} outlineColor="#7A1028" width={460} height={110} />
    </node>
  </Screen>
);
