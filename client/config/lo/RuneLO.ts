import { int, langText, string } from '#client/config/columns';
import { Table } from '#client/config/Table';

/** Texts hold JSON. */
export class RuneLO extends Table('code', {
  code: int,
  type: int,
  level: int,
  attr: string,
  chipReward: string,
  icon: string,
  name: langText,
  color: int,
}) {}
