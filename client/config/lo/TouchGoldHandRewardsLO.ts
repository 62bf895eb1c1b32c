/*
 * Declares weighted rows, keyed by id, that pair critTimes with a weight.
 */
import { int } from '#client/config/columns';
import { Table } from '#client/config/Table';

export class TouchGoldHandRewardsLO extends Table('id', {
  id: int,
  critTimes: int,
  weight: int,
}) {}
