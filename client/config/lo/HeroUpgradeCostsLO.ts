import { int, rewardList } from '#client/config/columns';
import { Table } from '#client/config/Table';

export class HeroUpgradeCostsLO extends Table('level', {
  level: int,
  /** From this level to the next. */
  costs: rewardList,
}) {}
