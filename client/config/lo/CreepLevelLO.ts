import { int, long } from '#client/config/columns';
import { Table } from '#client/config/Table';

export class CreepLevelLO extends Table('level', {
  level: int,
  /** Ten-thousandths: enemies keep up with all that players gain besides levels. */
  rate: int,
  /** The fight power of a team that beats five of them four times in five. */
  power: long,
}) {}
