import { int } from '#client/config/columns';
import { Table } from '#client/config/Table';

export class CreepLO extends Table('code', {
  code: int,
  /** The `HeroLO` row that gives name, look, skills and first attributes. */
  heroId: int,
  /** `BattleEntityType_Battle_Enum` */
  type: int,
  /** `CreepFactorLO` id */
  factor: int,
}) {}
