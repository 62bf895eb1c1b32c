import { int, rewardList } from '#client/config/columns';
import { Table } from '#client/config/Table';

/** The jars that grabs fill with stars, one after the other. */
export class ToyMakerGradeLO extends Table('id', {
  id: int,
  stars: int,
  rewards: rewardList,
}) {}
