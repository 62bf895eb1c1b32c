import { int, intList, json, rewardList } from '#client/config/columns';
import type { AttrPair } from '#client/config/lo/shapes';
import { Table } from '#client/config/Table';

/** A row for each step, by the level that it leads to. */
export class HeroTransformLO extends Table('level', {
  level: int,
  /** Stage 1 to 5; the last step of a stage is its break-through. */
  section: int,
  costs: rewardList,
  /** So many of the hero's own chips it takes, too. */
  chips: int,
  /** Seconds. */
  time: int,
  /** All steps so far. */
  attr: json<AttrPair[]>(),
  /** Skills to choose from at a break-through. */
  buffs: intList,
}) {}
