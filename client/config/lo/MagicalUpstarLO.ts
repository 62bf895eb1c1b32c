import { int, json } from '#client/config/columns';
import type { AttrPair } from '#client/config/lo/shapes';
import { ListTable } from '#client/config/Table';

/** An entry level by level. */
export class MagicalUpstarLO extends ListTable({
  id: int,
  level: int,
  skill: int,
  attr: json<AttrPair[]>(),
}) {}
