/*
 * Rows are looked up by id, not by `moduleId`; `rewards` and `timeConfig` come out as unparsed
 * text.
 */
import { int, langText, string } from '#client/config/columns';
import { Table } from '#client/config/Table';

export class EntranceTimeLO extends Table('id', {
  id: int,
  moduleId: int,
  imgBg: string,
  rewards: string,
  /** JSON [[opening time, closing time, weekdays], …] */
  timeConfig: string,
  timeGaoLiang: string,
  desc: langText,
}) {}
