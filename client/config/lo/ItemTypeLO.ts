/*
 * Translated names for the item types, the numbers that `ItemLO` has in `type`.
 */
import { int, langText } from '#client/config/columns';
import { Table } from '#client/config/Table';

export class ItemTypeLO extends Table('type', {
  type: int,
  name: langText,
}) {}
