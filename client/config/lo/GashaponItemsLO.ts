import { int, rewardList } from '#client/config/columns';
import { Table } from '#client/config/Table';

export class GashaponItemsLO extends Table('id', {
  id: int,
  entry: int,
  color: int,
  reward: rewardList,
  weight: int,
}) {}
