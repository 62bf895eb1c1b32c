import { Picture } from '#parts/Picture';
import { Screen } from '#parts/Screen';
import { Caption } from '#parts/Text';

export default (
  <Screen name="guildWarBattleStartView">
    <node name="eff_node_01" y={40} GameSpine={{ source: 'guild_war/new_spine/ui_gjls/ui_gjls' }} />
    <node name="root_node" y={40}>
      <Picture source="guild_war/new_ui/field/pillow_l" x={-128} angle={8} scale={0.9} />
      <Picture source="guild_war/new_ui/field/pillow_r" x={128} angle={-8} scale={0.9} />
      <Picture source="shuzhi/item_crossed-swords" width={110} height={110} y={6} />
      <Caption name="round_lb" size={50} outlineColor="#1A0F3A" y={132} width={420} height={70} />
      <Caption text="枕头大战，开始！" size={50} color="#FFE27A" outlineColor="#6A240A" outline={7} y={-126} width={600} height={80} />
    </node>
  </Screen>
);
