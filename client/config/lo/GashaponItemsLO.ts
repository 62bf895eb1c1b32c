import { int, rewardList } from '#client/config/columns';
import { Table } from '#client/config/Table';

/** What is in a machine. */
export class GashaponItemsLO extends Table('id', {
  id: int,
  entry: int,
  color: int,
  reward: rewardList,
  /** Its share among all of the same machine. */
  weight: int,
}) {}
