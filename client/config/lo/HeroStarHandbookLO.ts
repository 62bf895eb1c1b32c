import { int, rewardList } from '#client/config/columns';
import { Table } from '#client/config/Table';

/** What the hand book pays for its points, step by step. */
export class HeroStarHandbookLO extends Table('id', {
  /** Counts from 1. */
  id: int,
  /** So many points of all entries together. */
  starPoint: int,
  rewards: rewardList,
}) {}
