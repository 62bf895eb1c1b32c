import { int, langText } from '#client/config/columns';
import { Table } from '#client/config/Table';

/** What the server's error codes mean to the player. */
export class ErrorCodeLO extends Table('code', {
  code: int,
  /** Above 0: the text is shown. */
  showServerMsg: int,
  errorStr: langText,
}) {}
