import { Picture } from '#parts/Picture';
import { Tab, TabBar } from '#parts/TabBar';
import { Talk } from '#parts/Talk';

/** Channels hang over the lane like the signs of shops. */
export default (
  <Talk name="ChatView" above={178}>
    <node width={720} height={200} Widget={{ top: 0, left: 0, right: 0, inSight: true }}>
      <Picture source="chat/new_ui/beam" width={720} height={200} />
      <TabBar name="_tabBar" x={-60} y={6} width={560} height={84} gap={30} align="start" tab={<Tab width={250} height={80} size={32} />} />
    </node>
  </Talk>
);
