/*
 * Lays out the announcement of a round: two pillows with the title's halves, crossed swords and
 * the round's label, all in `root_node`, so that they can be moved or scaled as one.
 */
import { Picture } from '#parts/Picture';
import { Screen } from '#parts/Screen';
import { Caption, Text } from '#parts/Text';

/**
 * The effect comes first and so plays behind the pillows; both nodes need the same y to stay
 * centred on each other.
 */
export default (
  <Screen name="guildWarBattleStartView">
    <node name="eff_node_01" y={40} GameSpine={{ source: 'guild_war/new_spine/ui_gjls/ui_gjls' }} />
    <node name="root_node" y={40}>
      <Picture source="guild_war/new_ui/field/pillow_l" x={-128} angle={8} scale={0.9} />
      <Picture source="guild_war/new_ui/field/pillow_r" x={128} angle={-8} scale={0.9} />
      <Text text="枕头" size={72} color="#1D4F98" x={-136} y={4} angle={8} width={220} height={100} />
      <Text text="大战" size={72} color="#98222E" x={136} y={4} angle={-8} width={220} height={100} />
      <Picture source="shuzhi/item_crossed-swords" width={104} height={104} y={-74} />
      <Caption name="round_lb" size={56} color="#FFE27A" outlineColor="#6A240A" outline={7} y={132} width={420} height={80} />
    </node>
  </Screen>
);
