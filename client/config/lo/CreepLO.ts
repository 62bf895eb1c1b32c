import { int } from '#client/config/columns';
import { Table } from '#client/config/Table';

/** Enemies. Their attributes are those of their level (`CreepLevelLO`) times the factors of their kind (`CreepFactorLO`). */
export class CreepLO extends Table('code', {
  code: int,
  heroId: int,
  /** `BattleEntityType_Battle_Enum` */
  type: int,
  factor: int,
}) {}
