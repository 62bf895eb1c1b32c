import { int, intList } from '#client/config/columns';
import { Table } from '#client/config/Table';

/** Where currencies come from. */
export class MainWayLO extends Table('id', {
  id: int,
  type: int,
  code: int,
  ways: intList,
}) {}
