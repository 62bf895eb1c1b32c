import { pinned } from '#content/parts/pinned';
import { ActivityList, Page, TimeLeft } from '#parts/Activity';
import { Picture } from '#parts/Picture';

export default (
  <Page name="ActView346">
    <node width={720} height={0} Widget={{ top: 0 }}>
      <Picture source="activity/new_ui/346/tree" width={720} height={300} y={-150} />
      <TimeLeft x={266} y={-44} />
      <node name="_gp_boxs" y={-216}>
        {[-180, 0, 180].map((x) => (
          <node width={160} height={160} x={x}>
            <Picture source="resources/ui/kit/pill_dark" width={130} height={20} y={-56} opacity={90} />
            <Picture source="activity/new_ui/346/auto/bfly_icon_lb1" width={140} height={140} />
            <node GameSpine={{}} />
          </node>
        ))}
      </node>
    </node>
    {pinned({ top: 304, bottom: 10, centerX: 0 }, <ActivityList width={712} height={430} />)}
  </Page>
);
