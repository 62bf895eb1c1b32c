/*
 * Stacks a pass board, a task list and a tab bar. The list is held 190 above the bottom edge
 * because the bar, 72 high and centred at 144, reaches up to 180; moving or enlarging the bar
 * means changing that margin too.
 */
import { pinned } from '#content/parts/pinned';
import { ActivityList, Page } from '#parts/Activity';
import { PassBoard } from '#parts/Passes';
import { Tab, TabBar } from '#parts/TabBar';

export default (
  <Page name="ActView303">
    {PassBoard({ row: 'ActView303Component', hasTabs: true })}
    {pinned({ top: 124, bottom: 190, centerX: 0 }, <ActivityList name="list_tasks" width={712} height={430} />)}
    <node width={720} height={0} Widget={{ bottom: 0 }}>
      <TabBar name="tabBar" width={520} height={72} gap={14} y={144} tab={<Tab width={240} height={70} size={28} />} />
    </node>
  </Page>
);
