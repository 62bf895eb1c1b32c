import { int, langText, string } from '#client/config/columns';
import { Table } from '#client/config/Table';

export class ModuleOpenLO extends Table('id', {
  id: int,
  moduleId: int,
  pic: string,
  name: langText,
  /** The view over which a window announces it when it opens; empty for a line on the ribbon. */
  viewName: string,
}) {}
