/*
 * Declares one row for each level, keyed by it, with attribute pairs and the costs of going on.
 */
import { int, json, rewardList } from '#client/config/columns';
import type { AttrPair } from '#client/config/lo/shapes';
import { Table } from '#client/config/Table';

export class SummonerUpGradeLO extends Table('level', {
  level: int,
  attr: json<AttrPair[]>(),
  /** To the next level. */
  costs: rewardList,
}) {}
