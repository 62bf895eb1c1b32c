import { int } from '#client/config/columns';
import { Table } from '#client/config/Table';

export class HeroRollbackLO extends Table('level', {
  level: int,
  /** Ten-thousandths of the spent materials that come back. */
  rate: int,
}) {}
