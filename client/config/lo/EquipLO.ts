import { int, langText, string } from '#client/config/columns';
import { Table } from '#client/config/Table';

/** The four pieces that every hero wears. */
export class EquipLO extends Table('code', {
  code: int,
  slot: int,
  name: langText,
  icon: string,
}) {}
