import { Page } from '#parts/Activity';
import { PassBoard } from '#parts/Passes';
import { Caption } from '#parts/Text';

export default (
  <Page name="ActView5">
    {PassBoard({ row: 'ActView5Component' })}
    <node name="gp_guanqia" width={720} height={0} Widget={{ top: 0 }}>
      <Caption text="本季终点：第" size={22} outline={3} align="left" x={-226} y={-28} width={150} height={34} />
      <Caption name="lb_layerId" size={28} outline={4} color="#FFE27A" x={-60} y={-28} width={80} height={40} />
      <Caption text="关" size={22} outline={3} x={-6} y={-28} />
    </node>
    <node width={720} height={0} Widget={{ bottom: 0 }}>
      <Caption name="lb_oldPrice" size={21} outline={3} color="#FFE9C8" x={0} y={104} width={300} height={28} />
    </node>
  </Page>
);
