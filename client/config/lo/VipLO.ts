import { int, string } from '#client/config/columns';
import { Table } from '#client/config/Table';

/** A column for each privilege; the row 999999 says which are shown. */
export class VipLO extends Table('level', {
  level: int,
  canyonBuyTimes: int,
  friendMaxNum: int,
  touchGoldTimes: int,
  hangUpHours: int,
  hangUpGold: int,
  fortressBuyTimes: int,
  guildBossBuyTimes: int,
  shopRefreshTimes: int,
  heroAttr: string,
}) {}
