import { int } from '#client/config/columns';
import { Table } from '#client/config/Table';

/** How many of each tool one has when one sets out; `type` is a `MazeEvent`. */
export class AbyssMazeLimitLO extends Table('id', {
  id: int,
  type: int,
  value: int,
}) {}
