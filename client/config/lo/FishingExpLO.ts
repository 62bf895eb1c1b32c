/*
 * Fishing levels with their experience and attributes. `attr` comes as typed pairs, but `taskList`
 * and `nextUnlockTask` are plain text.
 */
import { int, json, langText, string } from '#client/config/columns';
import type { AttrPair } from '#client/config/lo/shapes';
import { Table } from '#client/config/Table';

export class FishingExpLO extends Table('level', {
  level: int,
  name: langText,
  exp: int,
  attr: json<AttrPair[]>(),
  taskList: string,
  nextUnlockTask: string,
}) {}
