import { int, json } from '#client/config/columns';
import type { AttrPair } from '#client/config/lo/shapes';
import type { RewardTriple } from '#client/config/RewardList';
import { Table } from '#client/config/Table';

/** Step n replaces the skill of position n. */
export class HeroAwakeLO extends Table('id', {
  /** Family × 10 + step. */
  id: int,
  subType: int,
  awakeLevel: int,
  cost: json<RewardTriple[]>(),
  /** All steps so far. */
  attr: json<AttrPair[]>(),
  normalSkill: int,
  actSkill: int,
  posSkill1: int,
  posSkill2: int,
  posSkill3: int,
}) {}
