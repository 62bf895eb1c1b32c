import { int, json, langText, string } from '#client/config/columns';
import type { AttrPair } from '#client/config/lo/shapes';
import { Table } from '#client/config/Table';

export class CanyonBuffPoolLO extends Table('id', {
  id: int,
  name: langText,
  desc: langText,
  icon: string,
  color: int,
  attr: json<AttrPair[]>(),
  weight: int,
}) {}
