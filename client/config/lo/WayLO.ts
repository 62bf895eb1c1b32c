import { int, langText, string } from '#client/config/columns';
import { Table } from '#client/config/Table';

/** Where things come from. */
export class WayLO extends Table('id', {
  id: int,
  name: langText,
  icon: string,
  moduleId: int,
  params: string,
}) {}
