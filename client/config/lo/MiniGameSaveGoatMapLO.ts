/*
 * Maps of the goat game with time, tips and bee count. `points` and `mapData` are plain text, so
 * whoever loads a map has to parse them.
 */
import { int, langText, string } from '#client/config/columns';
import { Table } from '#client/config/Table';

export class MiniGameSaveGoatMapLO extends Table('id', {
  id: int,
  type: int,
  time: int,
  tips: langText,
  beeCount: int,
  stoneCrackPercent: int,
  points: string,
  mapData: string,
}) {}
