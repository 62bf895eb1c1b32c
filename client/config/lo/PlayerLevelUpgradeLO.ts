/*
 * Experience and rewards of the player's levels, one row to a level.
 */
import { int, rewardList } from '#client/config/columns';
import { Table } from '#client/config/Table';

export class PlayerLevelUpgradeLO extends Table('level', {
  level: int,
  /** To the next level. */
  exp: int,
  rewards: rewardList,
}) {}
