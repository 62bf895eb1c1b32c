/*
 * Adds the season's last level and an old price to the shared pass board. PassBoard is called as a
 * function with its options, and its result comes first, so both captions draw over the board.
 */
import { Page } from '#parts/Activity';
import { PassBoard } from '#parts/Passes';
import { Caption } from '#parts/Text';

export default (
  <Page name="ActView5">
    {PassBoard({ row: 'ActView5Component', velvet: 'blue', hasOldPrice: true })}
    <node name="gp_guanqia" width={720} height={0} Widget={{ top: 0 }}>
      <Caption text="本季终点关卡：" size={22} outline={3} align="left" x={-226} y={-24} width={166} height={34} />
      <Caption name="lb_layerId" size={28} outline={4} color="#FFE27A" align="left" x={-56} y={-24} width={90} height={40} />
    </node>
    <node width={720} height={0} Widget={{ bottom: 0 }}>
      <Caption name="lb_oldPrice" size={21} outline={3} color="#FFE9C8" x={0} y={118} width={300} height={28} />
    </node>
  </Page>
);
