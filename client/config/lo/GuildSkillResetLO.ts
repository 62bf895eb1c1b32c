/*
 * What a reset of the guild skills costs, by how many times it is done.
 */
import { int, rewardList } from '#client/config/columns';
import { Table } from '#client/config/Table';

export class GuildSkillResetLO extends Table('times', {
  times: int,
  costs: rewardList,
}) {}
