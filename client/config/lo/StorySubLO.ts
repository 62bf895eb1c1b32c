/*
 * Declares the table of story lines, keyed by id; scale alone is a number column, not an int.
 */
import { int, langText, number, string } from '#client/config/columns';
import { Table } from '#client/config/Table';

export class StorySubLO extends Table('id', {
  id: int,
  npcName: langText,
  content: langText,
  flipX: int,
  npcUrl: string,
  quality: int,
  scale: number,
  voice: string,
}) {}
