import { int, json } from '#client/config/columns';
import type { AttrPair } from '#client/config/lo/shapes';
import { Table } from '#client/config/Table';

export class HeroHaloLO extends Table('id', {
  id: int,
  /** Heroes of one race in a team. */
  num: int,
  attr: json<AttrPair[]>(),
}) {}
