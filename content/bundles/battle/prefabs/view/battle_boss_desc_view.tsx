import { Picture } from '#parts/Picture';
import { Screen } from '#parts/Screen';
import { Caption } from '#parts/Text';

const alarm = (name: string, action: string, y: number) => (
  <node name={name} y={y} GameSpine={{ source: `battle/new_spine/${action}/${action}` }} />
);

export default (
  <Screen name="battle_boss_desc_view">
    <Picture source="battle/new_ui/black" width={1400} height={1700} opacity={150} />
    <node name="bg_img">
      <Picture source="battle/new_ui/boss_band" width={720} height={620} y={40} />
    </node>
    {alarm('img_boss_1', 'ui_Bosslaixi_2', 360)}
    {alarm('img_boss_2', 'ui_Bosslaixi_2', -280)}
    {alarm('effect_1', 'ui_yujing', 380)}
    {alarm('effect_2', 'ui_yujing', -300)}
    <node name="model" x={120} y={-190} scale={2.4} RoleSpine={{}} />
    <node name="bottom_img" x={-125} y={180}>
      <Caption name="lb_boss_xxx" text="首领" size={34} color="#FFE27A" outline={5} outlineColor="#7A1028" y={64} />
      <node name="name_gp">
        <Caption name="lb_boss_name" size={58} outline={8} width={420} height={76} />
      </node>
    </node>
    <node name="desc_gp" y={-340}>
      <Caption name="lb_boss_desc" size={28} outline={4} width={600} height={100} />
    </node>
  </Screen>
);
