import { int, langText, rewardList } from '#client/config/columns';
import { Table } from '#client/config/Table';

export class HangUpTurretLO extends Table('code', {
  code: int,
  name: langText,
  /** Time scale × 100. */
  speed: int,
  frequence: int,
  skill: int,
  cost: rewardList,
  /** Seconds that a dish feeds it. */
  time: int,
}) {}
