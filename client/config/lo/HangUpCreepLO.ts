import { int, json } from '#client/config/columns';
import type { CreepPlace } from '#client/config/lo/shapes';
import { Table } from '#client/config/Table';

/** The waves. */
export class HangUpCreepLO extends Table('code', {
  code: int,
  battleRound: int,
  creeps: json<CreepPlace[]>(),
}) {}
