/*
 * Declares one row for each type, keyed by it, with its item costs.
 */
import { int, rewardList } from '#client/config/columns';
import { Table } from '#client/config/Table';

export class ToyMakerEntryLO extends Table('type', {
  type: int,
  itemCosts: rewardList,
}) {}
