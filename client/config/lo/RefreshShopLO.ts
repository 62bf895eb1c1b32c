import { int } from '#client/config/columns';
import { Table } from '#client/config/Table';

export class RefreshShopLO extends Table('id', {
  id: int,
  type: int,
  goodsId: int,
  weight: int,
}) {}
