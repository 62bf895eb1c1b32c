import { int, json, langText, rewardList, string } from '#client/config/columns';
import type { CreepPlace } from '#client/config/lo/shapes';
import { Table } from '#client/config/Table';

export class AbyssMazeEventLO extends Table('id', {
  id: int,
  type: int,
  name: langText,
  desc: langText,
  icon: string,
  creeps: json<CreepPlace[] | null>(),
  rewards: rewardList,
  weight: int,
}) {}
