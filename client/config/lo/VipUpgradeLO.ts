/*
 * Declares one row for each level, keyed by it, with experience, costs, discount and two separate
 * reward lists.
 */
import { int, rewardList } from '#client/config/columns';
import { Table } from '#client/config/Table';

export class VipUpgradeLO extends Table('level', {
  level: int,
  exp: int,
  costs: rewardList,
  discount: int,
  gifts: rewardList,
  wholeLifeCardEmailRewards: rewardList,
}) {}
