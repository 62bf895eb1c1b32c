/*
 * Experience by level for the magical artifact, one row to a level.
 */
import { int } from '#client/config/columns';
import { Table } from '#client/config/Table';

export class MagicalArtifactUpgradeLO extends Table('level', {
  level: int,
  exp: int,
}) {}
