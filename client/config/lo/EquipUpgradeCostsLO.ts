import { int, json } from '#client/config/columns';
import type { AttrPair } from '#client/config/lo/shapes';
import type { RewardTriple } from '#client/config/RewardList';
import { Table } from '#client/config/Table';

export class EquipUpgradeCostsLO extends Table('id', {
  /** Slot × 1000 + level. */
  id: int,
  code: int,
  level: int,
  /** At this level. */
  attr: json<AttrPair[]>(),
  /** To reach this level. */
  cost: json<RewardTriple[]>(),
}) {}
