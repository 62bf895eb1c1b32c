import { int, intList, langText, string } from '#client/config/columns';
import { Table } from '#client/config/Table';

/** Layers of the maze. */
export class AbyssMazeLO extends Table('id', {
  id: int,
  name: langText,
  background: string,
  events: intList,
}) {}
