import { int, rewardList } from '#client/config/columns';
import { Table } from '#client/config/Table';

export class HeroUpstarCostsLO extends Table('id', {
  /** Colour × 100 + star. */
  id: int,
  color: int,
  star: int,
  /** Own chips from this star to the next; which item that is stands in `chipRewards` of the hero. */
  chips: int,
  costs: rewardList,
}) {}
