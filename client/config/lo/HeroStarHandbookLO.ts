import { int, rewardList } from '#client/config/columns';
import { Table } from '#client/config/Table';

/** What a new star of any hero adds to the hand book. */
export class HeroStarHandbookLO extends Table('star', {
  star: int,
  starPoint: int,
  rewards: rewardList,
}) {}
