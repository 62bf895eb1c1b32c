import { int } from '#client/config/columns';
import { Table } from '#client/config/Table';

export class RuneUnlockLO extends Table('slot', {
  slot: int,
  /** The section to pass. */
  condition: int,
}) {}
