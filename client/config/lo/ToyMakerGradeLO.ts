import { int, rewardList } from '#client/config/columns';
import { Table } from '#client/config/Table';

export class ToyMakerGradeLO extends Table('id', {
  id: int,
  type: int,
  /** Grabs since the present before. */
  times: int,
  rewards: rewardList,
}) {}
