import { int, langText, number, rewardList } from '#client/config/columns';
import { Table } from '#client/config/Table';

/** What is sold for money. */
export class GoodsLO extends Table('id', {
  id: int,
  name: langText,
  /** In 元. */
  price: number,
  /** The kind of goods; the diamond packs are 1010. */
  moduleId: int,
  /** What comes in any case, and what the first purchase brings on top. */
  rewards: rewardList,
  bonus: rewardList,
  /** The activity that sells it, and its gift there; 0 for none. */
  activity: int,
  gift: int,
}) {}
