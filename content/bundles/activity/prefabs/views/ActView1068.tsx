/*
 * Lays out a day-by-day reward table as a river scene, painted from back to front: river, far
 * boats, ground, table, then two boats in front of the table. The title, the time left and the
 * close button hang from a node of no height at the top edge, so they follow it on taller screens.
 */
import { TimeLeft } from '#parts/Activity';
import { DayTable } from '#parts/hub/DayTable';
import { CloseButton, Title } from '#parts/Panel';
import { Picture } from '#parts/Picture';

const UI = 'activity/new_ui/Lantern';

/** Breakfast on the river: the table is laid on the market's raft. */
export default (
  <node name="ActView1068" width={720} height={1280} Widget={{ left: 0, right: 0, top: 0, bottom: 0 }}>
    <Picture source={`${UI}/river`} />
    <Picture source={`${UI}/boat_gift`} x={-226} y={196} scale={0.56} />
    <Picture source={`${UI}/boat_daily`} x={214} y={214} scale={0.5} />
    <Picture source="activity/new_ui/hub/ground" width={900} height={260} y={-372} />
    <DayTable dish="steamer" cloth="#E8505A" y={-150} />
    <Picture source={`${UI}/boat_pray`} x={-262} y={-476} scale={0.62} />
    <Picture source={`${UI}/boat_pray`} x={268} y={-496} scale={0.5} />
    <node width={720} height={0} Widget={{ top: 0 }}>
      <Title width={290} y={-56} />
      <TimeLeft y={-136} />
      <CloseButton x={308} y={-56} />
    </node>
  </node>
);
