import { int, json, langText, rewardList } from '#client/config/columns';
import type { HelpSection } from '#client/config/lo/shapes';
import { Table } from '#client/config/Table';

export class CrystalTowerLO extends Table('id', {
  /** Quality of the box. */
  id: int,
  costs: rewardList,
  desc: langText,
  crystalContent: json<HelpSection[]>(),
  /** Stars that fly out when it's opened. What else it holds says the item. */
  points: int,
}) {}
