import { int, json } from '#client/config/columns';
import type { AttrPair } from '#client/config/lo/shapes';
import { Table } from '#client/config/Table';

/** Ten-thousandths. */
export class CreepFactorLO extends Table('id', {
  id: int,
  atk: int,
  life: int,
  defence: int,
  speed: int,
  /** What it has besides. */
  attr: json<AttrPair[]>(),
}) {}
