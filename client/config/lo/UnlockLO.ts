import { int, json } from '#client/config/columns';
import { Table } from '#client/config/Table';

/** A module id, or an activity's code + 100000. An id without row is open. */
export class UnlockLO extends Table('id', {
  id: int,
  /** `UnlockType_Common_Enum` */
  lockType: int,
  /** The kind and its values. */
  condition: json<number[]>(),
}) {}
