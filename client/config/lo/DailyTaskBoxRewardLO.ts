/*
 * Rewards with their points; lookup goes by id, not by points.
 */
import { int, rewardList } from '#client/config/columns';
import { Table } from '#client/config/Table';

export class DailyTaskBoxRewardLO extends Table('id', {
  id: int,
  points: int,
  rewards: rewardList,
}) {}
