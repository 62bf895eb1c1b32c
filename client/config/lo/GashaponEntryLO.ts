import { int, langText, rewardList } from '#client/config/columns';
import { Table } from '#client/config/Table';

export class GashaponEntryLO extends Table('id', {
  id: int,
  name: langText,
  costs: rewardList,
  /** Seconds until the next free draw. */
  freeCd: int,
  /** So many draws bring one of the finest for certain. */
  guaranteeTimes: int,
  /** Draws a day. */
  dayLimit: int,
}) {}
