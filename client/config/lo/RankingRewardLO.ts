/*
 * Rewards for a span of ranks; a ranking, narrowed by `subType`, can have several rows with bounds
 * of their own.
 */
import { int, rewardList } from '#client/config/columns';
import { Table } from '#client/config/Table';

export class RankingRewardLO extends Table('id', {
  id: int,
  /** `RankingType_Ranking_Enum` */
  ranking: int,
  subType: int,
  rankUpper: int,
  rankLower: int,
  rewards: rewardList,
}) {}
