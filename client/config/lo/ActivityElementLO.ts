import { int, json } from '#client/config/columns';
import { Table } from '#client/config/Table';

export class ActivityElementLO extends Table('id', {
  id: int,
  /** The exchange that belongs to the activity. */
  element: json<number | null>(),
}) {}
