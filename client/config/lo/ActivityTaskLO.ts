/*
 * Rows found by code; `target` must be given, whereas omitted rewards read as an empty list.
 */
import { int, json, langText, rewardList } from '#client/config/columns';
import { Table } from '#client/config/Table';

export class ActivityTaskLO extends Table('code', {
  code: int,
  activity: int,
  subType: int,
  target: json<number[]>(),
  rewards: rewardList,
  desc: langText,
  jumpModule: int,
}) {}
