import { int, rewardList } from '#client/config/columns';
import { Table } from '#client/config/Table';

/** By floor: how many keys its gate takes, and what lies behind it. */
export class AbyssMazeConditionLO extends Table('id', {
  id: int,
  keys: int,
  rewards: rewardList,
}) {}
