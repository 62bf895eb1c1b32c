import { int, rewardList } from '#client/config/columns';
import { Table } from '#client/config/Table';

/** Goals on the way through the campaign, one after the other. */
export class TargetRewardsLO extends Table('id', {
  /** From 1, without gaps. */
  id: int,
  /** Has to be passed. */
  section: int,
  rewards: rewardList,
}) {}
