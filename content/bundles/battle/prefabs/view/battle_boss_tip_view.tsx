/*
 * Writes a two-line boss warning over a sheet of about half opacity (130 of 255). The effect has
 * no source yet; it shares content_boss_come with the lines and moves with them.
 */
import { Picture } from '#parts/Picture';
import { Screen } from '#parts/Screen';
import { Caption } from '#parts/Text';

export default (
  <Screen name="battle_boss_tip_view">
    <Picture source="battle/new_ui/black" width={1400} height={1700} opacity={130} />
    <node name="content_boss_come" y={120}>
      <node name="bg_effect" GameSpine={{}} />
      <Caption name="lb_boss" text="BOSS" size={92} color="#FFE27A" outline={12} outlineColor="#7A1028" y={34} />
      <Caption name="lb_laixi" text="来袭" size={64} outline={9} outlineColor="#7A1028" y={-52} />
    </node>
  </Screen>
);
