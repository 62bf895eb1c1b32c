/*
 * Rewards for damage done to a boss; `hurt` is a `long`, unlike the int columns beside it.
 */
import { int, long, rewardList } from '#client/config/columns';
import { Table } from '#client/config/Table';

export class ServerBossTargetLO extends Table('id', {
  id: int,
  boss: int,
  hurt: long,
  rewards: rewardList,
}) {}
