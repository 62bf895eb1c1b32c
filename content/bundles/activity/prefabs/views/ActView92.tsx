/*
 * Shows one privilege card under a row of tabs, in a festival panel. Three tabs fit: 3 * 190 + 2 *
 * 12 = 594 of 620.
 */
import { themed } from '#content/parts/themed';
import { PrivilegeCard } from '#parts/Cards';
import { Panel } from '#parts/Panel';
import { Tab, TabBar } from '#parts/TabBar';

export default themed('festival', (
  <Panel name="ActView92" title="特权卡" guest="hero_53" width={716} height={480}>
    <TabBar name="tabBar" width={620} height={76} gap={12} y={136} tab={<Tab width={190} height={72} size={28} />} />
    <PrivilegeCard name="card" y={-56} scale={0.96} />
  </Panel>
));
