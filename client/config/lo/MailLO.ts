/*
 * Theme and content of mails, both translated, looked up by `key`.
 */
import { int, langText } from '#client/config/columns';
import { Table } from '#client/config/Table';

export class MailLO extends Table('key', {
  key: int,
  theme: langText,
  content: langText,
}) {}
