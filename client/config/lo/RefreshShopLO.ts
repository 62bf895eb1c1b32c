import { int } from '#client/config/columns';
import { Table } from '#client/config/Table';

/** What may turn up in a shop whose goods change. */
export class RefreshShopLO extends Table('id', {
  id: int,
  /** `ShopType_Shop_Enum` */
  type: int,
  goodsId: int,
  /** The part of the price that is asked for, in hundredths. */
  discount: int,
  weight: int,
}) {}
