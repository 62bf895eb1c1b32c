/*
 * Login rewards, one list to an id.
 */
import { int, rewardList } from '#client/config/columns';
import { Table } from '#client/config/Table';

export class HundredDaysLoginLO extends Table('id', {
  id: int,
  reward: rewardList,
}) {}
