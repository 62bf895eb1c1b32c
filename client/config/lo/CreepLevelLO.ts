import { int, long } from '#client/config/columns';
import { Table } from '#client/config/Table';

export class CreepLevelLO extends Table('level', {
  level: int,
  atk: long,
  life: long,
  defence: long,
  speed: long,
}) {}
