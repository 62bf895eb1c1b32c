/*
 * Fishing grounds with their name, pictures and the level that unlocks them.
 */
import { int, langText, string } from '#client/config/columns';
import { Table } from '#client/config/Table';

export class FishingGroundLO extends Table('id', {
  id: int,
  name: langText,
  icon: string,
  bg: string,
  unlockLevel: int,
}) {}
