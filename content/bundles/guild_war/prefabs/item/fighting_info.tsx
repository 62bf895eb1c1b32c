import { Picture } from '#parts/Picture';
import { Bar } from '#parts/Pieces';
import { PlayerHead } from '#parts/PlayerHead';
import { Caption } from '#parts/Text';

/** The duel in play: both heads with what life they have left, outside the strength that each guild has on this route. */
const fighter = (side: 'l' | 'r', x: number) => [
  <node name={`player_${side}`} x={x} scale={0.8}>
    <PlayerHead />
  </node>,
  <Bar name={`power_pro_${side}`} color="green" width={64} height={12} x={x} y={-42} />,
];

export default (
  <node width={256} height={100}>
    <Picture source="guild_war/new_ui/field/duel" />
    <Caption name="score_l" size={28} color="#C9EAFF" outline={4} x={-106} width={40} height={40} />
    <Caption name="score_r" size={28} color="#FFC9BC" outline={4} x={106} width={40} height={40} />
    {fighter('l', -52)}
    {fighter('r', 52)}
    <Picture name="jian_eff" source="shuzhi/item_crossed-swords" width={44} height={44} />
    <node name="fighting_res" opacity={0} scale={0.3} GameSpine={{ source: 'battle/new_spine/ui_shengli/ui_shengli' }} />
  </node>
);
