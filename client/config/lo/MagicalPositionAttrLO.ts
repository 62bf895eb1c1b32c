/*
 * Attributes of a position level by level, with the number of magicals it takes. A position comes
 * back for each level, so the table has no key column.
 */
import { int, json } from '#client/config/columns';
import type { AttrPair } from '#client/config/lo/shapes';
import { ListTable } from '#client/config/Table';

export class MagicalPositionAttrLO extends ListTable({
  pos: int,
  level: int,
  attr: json<AttrPair[]>(),
  /** Magicals to feed. */
  entityCost: int,
}) {}
