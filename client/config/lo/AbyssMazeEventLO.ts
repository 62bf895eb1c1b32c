import { int, langText, rewardList, string } from '#client/config/columns';
import { Table } from '#client/config/Table';

/** What lies under a stone. `type` is a `MazeEvent`; guards have their places in `creeps`, see `enemiesFor`. */
export class AbyssMazeEventLO extends Table('id', {
  id: int,
  type: int,
  name: langText,
  desc: langText,
  icon: string,
  creeps: string,
  rewards: rewardList,
}) {}
