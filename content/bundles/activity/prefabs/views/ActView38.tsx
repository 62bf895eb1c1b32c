import { pinned } from '#content/parts/pinned';
import { ActivityList, Page, TimeLeft } from '#parts/Activity';
import { Picture } from '#parts/Picture';
import { Tab, TabBar } from '#parts/TabBar';
import { Caption } from '#parts/Text';

export default (
  <Page name="ActView38">
    <node width={720} height={0} Widget={{ top: 0 }}>
      <TabBar name="tabBar" width={460} height={72} x={-116} y={-48} gap={10} align="start" tab={<Tab width={146} height={70} size={26} />} />
      <TimeLeft x={254} y={-44} />
      <Picture name="img_cost" width={44} height={44} x={-312} y={-108} />
      <Caption name="lb_cost" size={28} align="left" x={-284} y={-108} width={200} height={40} />
    </node>
    {pinned({ top: 132, bottom: 16, centerX: 0 }, <ActivityList />)}
  </Page>
);
