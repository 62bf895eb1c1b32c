/*
 * Amounts of `blood` in a guild war, each under its own id.
 */
import { int } from '#client/config/columns';
import { Table } from '#client/config/Table';

export class GuildWarBreakBloodLO extends Table('id', {
  id: int,
  blood: int,
}) {}
