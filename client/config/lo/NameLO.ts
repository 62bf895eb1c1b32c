import { int, langText } from '#client/config/columns';
import { Table } from '#client/config/Table';

/** Parts of random names. */
export class NameLO extends Table('id', {
  id: int,
  first: langText,
  last: langText,
}) {}
