import { themed } from '#content/parts/themed';
import { ActivityList, TimeLeft } from '#parts/Activity';
import { StackedPanel } from '#parts/Panel';

/** As high as its rows. */
export default themed('festival', (
  <StackedPanel name="ActCommonListPanel" title="活动" guest="hero_54" width={700} gap={8}>
    <node width={300} height={70}>
      <TimeLeft />
    </node>
    <ActivityList width={680} height={800} scale={0.96} />
  </StackedPanel>
));
