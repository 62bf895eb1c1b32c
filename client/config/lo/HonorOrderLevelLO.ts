/*
 * Experience and rewards by level, with the paid rewards in a list apart from the others.
 */
import { int, rewardList } from '#client/config/columns';
import { Table } from '#client/config/Table';

export class HonorOrderLevelLO extends Table('level', {
  level: int,
  exp: int,
  rewards: rewardList,
  paidRewards: rewardList,
}) {}
