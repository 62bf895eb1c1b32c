/*
 * Rewards by qualifying level, one list to a level.
 */
import { int, rewardList } from '#client/config/columns';
import { Table } from '#client/config/Table';

export class QualifyingHLevelLO extends Table('level', {
  level: int,
  rewards: rewardList,
}) {}
