/*
 * Ties rewards to a number; they are plain text here, not a `rewardList`.
 */
import { int, string } from '#client/config/columns';
import { Table } from '#client/config/Table';

export class FishingBoxProgressLO extends Table('id', {
  id: int,
  num: int,
  rewards: string,
}) {}
