/*
 * Notices by id, with a translated title and content.
 */
import { int, langText } from '#client/config/columns';
import { Table } from '#client/config/Table';

export class NNoticeLO extends Table('id', {
  id: int,
  title: langText,
  content: langText,
}) {}
