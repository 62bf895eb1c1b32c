/*
 * Sets costs against a reward by id; an omitted list reads as empty.
 */
import { int, rewardList } from '#client/config/columns';
import { Table } from '#client/config/Table';

export class CrystalTowerTargetLO extends Table('id', {
  id: int,
  costs: rewardList,
  reward: rewardList,
}) {}
