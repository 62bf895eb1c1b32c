import { int } from '#client/config/columns';
import { Table } from '#client/config/Table';

export class CanyonBuffPoolLO extends Table('id', {
  id: int,
  /** Of `SkillBaseLO`, with its name, its sign and what it does. */
  skill: int,
  /** Who can use it: `Bearers` of the canyon's rules. */
  bearers: int,
  color: int,
  weight: int,
}) {}
