/*
 * Attributes and experience by colour and level: colour 5 at level 12 has id 5012. `exp` leads on
 * from the row's level, not up to it.
 */
import { int, json } from '#client/config/columns';
import type { AttrPair } from '#client/config/lo/shapes';
import { Table } from '#client/config/Table';

export class MagicalUpgradeLO extends Table('id', {
  /** Colour × 1000 + level. */
  id: int,
  color: int,
  level: int,
  /** To the next level. */
  exp: int,
  attr: json<AttrPair[]>(),
}) {}
