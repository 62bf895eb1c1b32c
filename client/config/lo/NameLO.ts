import { int, string } from '#client/config/columns';
import { Table } from '#client/config/Table';

/** Parts of random names; whoever puts them together translates them. */
export class NameLO extends Table('id', {
  id: int,
  first: string,
  last: string,
}) {}
