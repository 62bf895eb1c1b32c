import { int } from '#client/config/columns';
import { Table } from '#client/config/Table';

export class AbyssMazeLimitLO extends Table('id', {
  id: int,
  type: int,
  value: int,
}) {}
