import { themed } from '#content/parts/themed';
import { ActivityList, TimeLeft } from '#parts/Activity';
import { Panel } from '#parts/Panel';

export default themed('festival', (
  <Panel name="ActCommonListPanel" title="活动" guest="hero_54" width={720} height={960}>
    <TimeLeft y={384} />
    <ActivityList y={-44} height={800} />
  </Panel>
));
