import { int, json, rewardList } from '#client/config/columns';
import { Table } from '#client/config/Table';

export class ShopLO extends Table('id', {
  id: int,
  type: int,
  goods: rewardList,
  costs: rewardList,
  /** 0 = without limit. */
  limit: int,
  /** Percent of the list price. */
  discount: int,
  lock: json<[kind: number, value: number] | null>(),
  sort: int,
}) {}
