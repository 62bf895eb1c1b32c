import { int, json } from '#client/config/columns';
import { Table } from '#client/config/Table';

export class MagicalPoolLO extends Table('id', {
  id: int,
  entries: json<[entry: number, weight: number][]>(),
}) {}
