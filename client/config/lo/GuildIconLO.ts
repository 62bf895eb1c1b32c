/*
 * Pictures that a guild can have as its icon, with translated names.
 */
import { int, langText, string } from '#client/config/columns';
import { Table } from '#client/config/Table';

export class GuildIconLO extends Table('id', {
  id: int,
  icon: string,
  icon_name: langText,
}) {}
