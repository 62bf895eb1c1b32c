import { int, langText } from '#client/config/columns';
import { Table } from '#client/config/Table';

export class ShopWorkLO extends Table('shopType', {
  shopType: int,
  workType: int,
  initFreeRefreshTimes: int,
  maxFreeRefreshTimes: int,
  reFreeRefreshTimesCD: int,
  maxADRefreshTimes: int,
  shopName: langText,
  moduleType: int,
  autoRefreshTimesCD: int,
}) {}
