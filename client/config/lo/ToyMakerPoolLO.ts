import { int, rewardList } from '#client/config/columns';
import { Table } from '#client/config/Table';

export class ToyMakerPoolLO extends Table('id', {
  id: int,
  type: int,
  rewards: rewardList,
  weight: int,
  /** 1 = each tenth grab draws from these. */
  senior: int,
}) {}
