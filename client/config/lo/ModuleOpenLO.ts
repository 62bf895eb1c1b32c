import { int, langText, string } from '#client/config/columns';
import { Table } from '#client/config/Table';

export class ModuleOpenLO extends Table('id', {
  id: int,
  moduleId: int,
  pic: string,
  name: langText,
  /** The view that announces it when it opens. */
  viewName: string,
}) {}
