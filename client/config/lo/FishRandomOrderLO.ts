/*
 * Weighted rows of a type and a number; the key is `id`, so a type may recur.
 */
import { int } from '#client/config/columns';
import { Table } from '#client/config/Table';

export class FishRandomOrderLO extends Table('id', {
  id: int,
  type: int,
  num: int,
  weight: int,
}) {}
