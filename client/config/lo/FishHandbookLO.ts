/*
 * Hand book entries for fish, with the attributes they reward. The name and picture of the chapter
 * stand in the row itself, so entries of one chapter repeat them.
 */
import { int, json, langText, string } from '#client/config/columns';
import type { AttrPair } from '#client/config/lo/shapes';
import { Table } from '#client/config/Table';

export class FishHandbookLO extends Table('code', {
  code: int,
  name: langText,
  chapterId: int,
  chapterName: langText,
  chapterPic: string,
  rewardAttr: json<AttrPair[]>(),
  fishCfg: json<number[]>(),
}) {}
