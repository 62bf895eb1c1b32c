/*
 * `creeps`, `rewards` and `fixedRewards` come out as unparsed text, because a string column
 * decodes nothing.
 */
import { int, string } from '#client/config/columns';
import { Table } from '#client/config/Table';

export class CanyonLO extends Table('id', {
  id: int,
  /** JSON, as in `HangUpCreepLO` */
  creeps: string,
  battleRound: int,
  rewards: string,
  fixedRewards: string,
  positionType: int,
  avatar: string,
}) {}
