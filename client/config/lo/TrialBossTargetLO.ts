/*
 * Declares reward targets by boss; hurt is a long column, not an int.
 */
import { int, long, rewardList } from '#client/config/columns';
import { Table } from '#client/config/Table';

export class TrialBossTargetLO extends Table('id', {
  id: int,
  boss: int,
  hurt: long,
  rewards: rewardList,
}) {}
