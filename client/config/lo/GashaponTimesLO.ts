import { int, rewardList } from '#client/config/columns';
import { Table } from '#client/config/Table';

/** Presents for so many draws. */
export class GashaponTimesLO extends Table('id', {
  id: int,
  entry: int,
  times: int,
  rewards: rewardList,
}) {}
