import { int, string } from '#client/config/columns';
import { Table } from '#client/config/Table';

/** Parts of random names. */
export class NameLO extends Table('id', {
  id: int,
  first: string,
  last: string,
}) {}
