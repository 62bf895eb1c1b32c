/*
 * Weighted rewards by index, held as plain text and not as a `rewardList`.
 */
import { int, string } from '#client/config/columns';
import { Table } from '#client/config/Table';

export class FriendDisturbLO extends Table('index', {
  index: int,
  rewards: string,
  weight: int,
}) {}
