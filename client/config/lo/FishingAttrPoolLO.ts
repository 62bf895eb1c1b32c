/*
 * Weighted attribute ranges from `min` to `max`; rows with the same `poolId` belong to one colour.
 */
import { int } from '#client/config/columns';
import { Table } from '#client/config/Table';

export class FishingAttrPoolLO extends Table('code', {
  code: int,
  /** A colour. */
  poolId: int,
  type: int,
  min: int,
  max: int,
  weight: int,
}) {}
