/*
 * Attributes and costs of a toy's level, which depend on its colour. Colour 4 at level 25 has id
 * 4025, so levels must stay below 1000 to keep ids unique.
 */
import { int, json } from '#client/config/columns';
import type { AttrPair } from '#client/config/lo/shapes';
import type { RewardTriple } from '#client/config/RewardList';
import { Table } from '#client/config/Table';

export class HeroArtifactUpgradeLO extends Table('id', {
  /** Colour × 1000 + level. */
  id: int,
  color: int,
  level: int,
  attr: json<AttrPair[]>(),
  /** To reach this level. */
  costs: json<RewardTriple[]>(),
}) {}
