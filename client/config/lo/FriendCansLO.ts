import { int, langText, string } from '#client/config/columns';
import { Table } from '#client/config/Table';

export class FriendCansLO extends Table('level', {
  level: int,
  weight: int,
  poolRewards: string,
  /** JSON [seconds, …] */
  openDts: string,
  /** JSON [type, code, num]: the price of eating at once */
  quickCap: string,
  name: langText,
  color: int,
  showRewards: string,
  icon: string,
}) {}
