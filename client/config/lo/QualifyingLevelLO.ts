/*
 * Qualifying levels with name, icon and score; stage and star are stored, not worked out from the
 * level.
 */
import { int, langText, string } from '#client/config/columns';
import { Table } from '#client/config/Table';

export class QualifyingLevelLO extends Table('level', {
  level: int,
  name: langText,
  stage: int,
  star: int,
  icon: string,
  score: int,
}) {}
