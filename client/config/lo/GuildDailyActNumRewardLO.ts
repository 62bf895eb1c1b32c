/*
 * Rewards by a count of daily guild activity, one row to a count.
 */
import { int, rewardList } from '#client/config/columns';
import { Table } from '#client/config/Table';

export class GuildDailyActNumRewardLO extends Table('num', {
  num: int,
  rewards: rewardList,
}) {}
