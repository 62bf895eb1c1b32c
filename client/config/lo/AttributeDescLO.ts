/*
 * Rows are looked up by type, which leads to the translated texts and the icon.
 */
import { int, langText, string } from '#client/config/columns';
import { Table } from '#client/config/Table';

export class AttributeDescLO extends Table('type', {
  type: int,
  name: langText,
  shortDesc: langText,
  desc: langText,
  icon: string,
  isPercent: int,
}) {}
