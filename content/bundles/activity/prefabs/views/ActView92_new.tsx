/*
 * Stacks the free eggs over a stretching list of privilege cards, which starts 80 below the eggs'
 * top.
 */
import { pinned } from '#content/parts/pinned';
import { Page } from '#parts/Activity';
import { FreeEggs, PrivilegeCard } from '#parts/Cards';
import { List } from '#parts/List';

export default (
  <Page name="ActView92_new">
    {pinned({ top: 84, centerX: 0 }, <FreeEggs />)}
    {pinned({ top: 164, bottom: 10, centerX: 0 }, <List name="card_list" width={710} height={580} gap={10} item={<PrivilegeCard />} />)}
  </Page>
);
