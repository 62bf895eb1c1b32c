/*
 * Chapters of the campaign with texts and pictures; the sections in `HangUpLO` name theirs in
 * `chapterID`.
 */
import { int, langText, string } from '#client/config/columns';
import { Table } from '#client/config/Table';

export class HangUpChapterLO extends Table('id', {
  id: int,
  background: string,
  img: string,
  name: langText,
  desc: langText,
}) {}
