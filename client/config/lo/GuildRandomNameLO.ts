/*
 * Word parts for random guild names; both the adjective and the noun are translated texts.
 */
import { int, langText } from '#client/config/columns';
import { Table } from '#client/config/Table';

export class GuildRandomNameLO extends Table('id', {
  id: int,
  adjective: langText,
  noun: langText,
}) {}
