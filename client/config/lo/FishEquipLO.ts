/*
 * Names and pictures the fishing equipment, one row to a code.
 */
import { int, langText, string } from '#client/config/columns';
import { Table } from '#client/config/Table';

export class FishEquipLO extends Table('code', {
  code: int,
  name: langText,
  icon: string,
}) {}
