import { int } from '#client/config/columns';
import { Table } from '#client/config/Table';

/** What sets a kind of enemy apart, in ten-thousandths. */
export class CreepFactorLO extends Table('id', {
  id: int,
  atk: int,
  life: int,
  defence: int,
  speed: int,
}) {}
