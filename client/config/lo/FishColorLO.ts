/*
 * Gives each fish colour a name and a weight, with the colour itself as key.
 */
import { int, langText } from '#client/config/columns';
import { Table } from '#client/config/Table';

export class FishColorLO extends Table('color', {
  color: int,
  name: langText,
  weight: int,
}) {}
