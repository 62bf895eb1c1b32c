import { int, langText, string } from '#client/config/columns';
import { Table } from '#client/config/Table';

/** Rows 1 to 4 list toy codes, later ones [item, count, high count]; texts hold JSON. */
export class HeroArtifactExplainLO extends Table('code', {
  code: int,
  icon: string,
  name: langText,
}) {}
