/*
 * Texts looked up by id and translated while their row is read.
 */
import { int, langText } from '#client/config/columns';
import { Table } from '#client/config/Table';

export class BroadcastLO extends Table('id', {
  id: int,
  /** `SystemMessageShow_Common_Enum` */
  show: int,
  text: langText,
}) {}
