import { themed } from '#content/parts/themed';
import { Panel } from '#parts/Panel';
import { PassBoard } from '#parts/Passes';

export default themed('festival', (
  <Panel name="ActView33" title="赛季战令" guest="hero_14" width={718} height={1040} y={-50}>
    <node width={718} height={940} y={-30}>{PassBoard({ row: 'ActView33Comp', hasLevels: true })}</node>
  </Panel>
));
