import { int, langText } from '#client/config/columns';
import { Table } from '#client/config/Table';

export class ShopWorkLO extends Table('shopType', {
  shopType: int,
  /** `ShopWork` */
  workType: int,
  initFreeRefreshTimes: int,
  maxFreeRefreshTimes: int,
  /** Seconds until there is one free refresh more. */
  reFreeRefreshTimesCD: int,
  maxADRefreshTimes: int,
  shopName: langText,
  /** Opens the shop, and has the prices of its refreshes. */
  moduleType: int,
  /** Seconds until the goods change by themselves. */
  autoRefreshTimesCD: int,
}) {}
