/*
 * All columns are plain ints, so a row weighs 6; lookup goes by code, not by type.
 */
import { int } from '#client/config/columns';
import { Table } from '#client/config/Table';

export class BuffLO extends Table('code', {
  code: int,
  /** `EBuffType_Battle_Enum` */
  type: int,
  rounds: int,
  value: int,
  overlay: int,
  /** `EBuffDispelType_Battle_Enum` */
  dispel: int,
}) {}
