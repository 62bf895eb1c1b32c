/*
 * Boards of the match-three game with their number of steps; target and map are plain text.
 */
import { int, string } from '#client/config/columns';
import { Table } from '#client/config/Table';

export class MiniGameMatch3MapLO extends Table('id', {
  id: int,
  steps: int,
  target: string,
  mapData: string,
}) {}
