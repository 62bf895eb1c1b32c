/*
 * Puts a pass board with title and levels on an activity page, and adds a button to the tasks that
 * is pinned to the top edge.
 */
import { Page } from '#parts/Activity';
import { SmallButton } from '#parts/Button';
import { PassBoard } from '#parts/Passes';

export default (
  <Page name="ActView123">
    {PassBoard({ row: 'ActView123Comp', hasTitle: true, hasLevels: true })}
    <node width={720} height={0} Widget={{ top: 0 }}>
      <SmallButton name="jumpBtn" text="去做任务" color="green" width={150} height={40} size={22} x={192} y={-94} />
    </node>
  </Page>
);
