import { int } from '#client/config/columns';
import { Table } from '#client/config/Table';

export class CanyonLevelLO extends Table('level', {
  level: int,
  /** Section of the campaign from which the enemies have this level. */
  section: int,
}) {}
