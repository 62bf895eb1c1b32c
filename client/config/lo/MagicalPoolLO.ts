import { int, json } from '#client/config/columns';
import { Table } from '#client/config/Table';

export class MagicalPoolLO extends Table('id', {
  id: int,
  /** So many entries are drawn; beside the magical's own one. */
  drawn: int,
  /** So many positions are revealed from the start; each of the others shows itself when it is raised. */
  shown: int,
  entries: json<[entry: number, weight: number][]>(),
}) {}
