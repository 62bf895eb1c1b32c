import { int, langText, string } from '#client/config/columns';
import { Table } from '#client/config/Table';

export class MagicalLO extends Table('code', {
  code: int,
  name: langText,
  desc: langText,
  icon: string,
  color: int,
  type: int,
  starPoint: int,
  /** What it is worth as material. */
  exp: int,
  /** The entry that it has for itself, in the first position; 0 for material. */
  gift: int,
  /** Where its other entries are drawn. */
  pool: int,
}) {}
