import { int, json, rewardList } from '#client/config/columns';
import { Table } from '#client/config/Table';
import type { ShopLock } from '#client/rules/shop';

export class ShopLO extends Table('id', {
  id: int,
  /** `ShopType_Shop_Enum` */
  type: int,
  goods: rewardList,
  costs: rewardList,
  /** How often it can be bought, each day or until the goods change; 0 = as often as one likes. */
  limit: int,
  /** 1 for what is always there; the rest turns up now and then, see `RefreshShopLO`. */
  always: int,
  lock: json<[kind: ShopLock, value: number] | null>(),
  sort: int,
}) {}
