import { int, string } from '#client/config/columns';
import { ListTable } from '#client/config/Table';

/** Texts hold JSON. */
export class RuneSuitLO extends ListTable({
  level: int,
  /** [[rune type, count], …] */
  suit: string,
  /** `SkillBaseLO` codes */
  skill: string,
}) {}
