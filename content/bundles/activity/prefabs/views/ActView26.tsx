import { themed } from '#content/parts/themed';
import { Panel } from '#parts/Panel';
import { PassBoard } from '#parts/Passes';

export default themed('festival', (
  <Panel name="ActView26" title="登塔战令" guest="hero_14" width={718} height={1040} y={-50}>
    <node width={718} height={940} y={-30}>{PassBoard({ row: 'ActView26Component', hasFree: false })}</node>
  </Panel>
));
