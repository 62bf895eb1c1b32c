import { int, intList, json, langText, string } from '#client/config/columns';
import { Table } from '#client/config/Table';

export class ItemLO extends Table('id', {
  id: int,
  /** `EPropType_Prop_Enum` */
  type: int,
  name: langText,
  desc: langText,
  icon: string,
  color: int,
  /** The shop goods that sell it, 0 for none. */
  goodsId: int,
  /** Probabilities in hundredths of a percent. */
  rewardsShow: json<[type: number, code: number, num: number, probability: number][] | null>(),
  /** JSON; of an avatar item its picture. */
  effect: string,
  /** `WayLO` ids */
  ways: intList,
  sort: int,
  /** The gold for which the bag sells it; 0 = it doesn't. */
  price: int,
}) {}
