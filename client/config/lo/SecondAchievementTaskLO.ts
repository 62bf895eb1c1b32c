import { int } from '#client/config/columns';
import { Table } from '#client/config/Table';

/** The chains of the achievements. */
export class SecondAchievementTaskLO extends Table('code', {
  code: int,
  group: int,
  nextCode: int,
}) {}
