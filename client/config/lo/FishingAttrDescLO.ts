/*
 * Translated texts for the fishing attributes, short and long, by type; `isUnique` is an int, not
 * a boolean.
 */
import { int, langText } from '#client/config/columns';
import { Table } from '#client/config/Table';

export class FishingAttrDescLO extends Table('type', {
  type: int,
  name: langText,
  shortDesc: langText,
  desc: langText,
  isUnique: int,
}) {}
