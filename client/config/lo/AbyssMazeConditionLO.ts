import { int, json, rewardList } from '#client/config/columns';
import { Table } from '#client/config/Table';

export class AbyssMazeConditionLO extends Table('id', {
  id: int,
  condition: json<number[]>(),
  rewards: rewardList,
}) {}
