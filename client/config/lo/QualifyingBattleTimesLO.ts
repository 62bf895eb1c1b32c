/*
 * Rewards by the number of qualifying battles, one list to a count.
 */
import { int, rewardList } from '#client/config/columns';
import { Table } from '#client/config/Table';

export class QualifyingBattleTimesLO extends Table('times', {
  times: int,
  rewards: rewardList,
}) {}
