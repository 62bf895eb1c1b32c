/*
 * Gives each type of fish its name, task icon and whole-number `fixValue`.
 */
import { int, langText, string } from '#client/config/columns';
import { Table } from '#client/config/Table';

export class FishTypeLO extends Table('type', {
  type: int,
  name: langText,
  fixValue: int,
  taskIcon: string,
}) {}
