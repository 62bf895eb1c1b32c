/*
 * Experience and `mLimit` of a guild, looked up by its level.
 */
import { int } from '#client/config/columns';
import { Table } from '#client/config/Table';

export class GuildLevelUpgradeLO extends Table('level', {
  level: int,
  exp: int,
  mLimit: int,
}) {}
